import { HomePageView } from './HomePageView';

export default () => new HomePageView();
