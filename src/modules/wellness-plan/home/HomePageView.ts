import { LandingView } from '@/views/LandingView';
import logo from '../shared/logo.html?template';
import page from './home.html?template';
import content from './home.json';
import './home.scss';

/** The landing page of the wellness plan: what it is, what it pays for and what it costs. */
export class HomePageView extends LandingView {
  override preinitialize(): void {
    this.className = 'wellnessPlan';
    this.template = () => page({ ...content, logo });
    this.askAvetFloatWidget = false;
    this.navLinks = [
      { title: 'What is the Wellness Plan?', target: 'wellnessPlan__whatItIs', isActive: true },
      { title: 'What You Get', target: 'wellnessPlan__iconsTable' },
      { title: 'How it Works', target: 'wellnessPlan__howItWorks' },
      { title: 'FAQ', target: 'wellness__accordionQuestion' },
      { title: 'Need Help?', target: 'wellnessPlan__needHelp' },
    ];
  }
}
