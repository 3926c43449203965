import { KibblewiseHomeView } from './KibblewiseHomeView';

export default () => new KibblewiseHomeView();
