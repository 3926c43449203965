import { SanMarcosView } from './SanMarcosView';

export default () => new SanMarcosView();
