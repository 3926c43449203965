import { CoeHomePageView } from './CoeHomePageView';

export default () => new CoeHomePageView();
