import { TarnexaView } from './TarnexaView';

export default () => new TarnexaView();
