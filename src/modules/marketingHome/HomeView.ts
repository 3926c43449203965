import type { PageParams } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import askAVet from '@/modules/ask-a-vet/home/data/homeContent.json';
import { sendSearch } from '@/shared/utils/openSearch';
import { NewAskAVetQuestionComponent } from '@/shared/views/newAskAVetQuestionComponent/NewAskAVetQuestionComponent';
import questionForm from '@/shared/views/newAskAVetQuestionComponent/questionForm.html?template';
import { FullScreenVideoManager } from '@/util/FullScreenVideoManager';
import { AskAVetFloatWidget } from '@/views/AskAVetFloatWidgetView';
import { ExpertBiosView } from '@/views/ExpertBiosView';
import expertList from '@/views/expertList.html?template';
import { videoCover } from '@/views/videoCover';
import content from './home.json';
import page from './homeTemplate.html?template';
import './home.scss';

/**
 * The front page while the shop is turned on. It presents services, products and articles, and has a question form.
 */
export class HomeView extends NewAskAVetQuestionComponent {
  askAVetFloatWidget!: AskAVetFloatWidget;

  override preinitialize(): void {
    super.preinitialize();
    this.className = 'marketingHome';
    this.events = {
      ...(this.events as Backbone.EventsHash),
      'click .e-play-video': FullScreenVideoManager.playVideo,
      'submit .marketingHome__search': sendSearch,
    };
  }

  override initialize(): void {
    super.initialize();
    this.askAVetFloatWidget = new AskAVetFloatWidget();
  }

  override renderPage(params: PageParams): this {
    const form = questionForm({
      name: t('landing.form.name'),
      placeholder: `${t('landing.form.textarea.placeholder')} *`,
      specialtyName: t('landing.form.category.name'),
      firstOption: `${t('landing.form.category.firstoption')} *`,
      button: 'Submit',
    });
    const experts = expertList({ experts: [...askAVet.experts, content.expert] });
    this.open().$content.html(page({ ...content, form, experts, videoCover }));
    this.own(new ExpertBiosView({ el: this.$('.experts'), perRow: { desktopDevice: 3, tabletDevice: 2 } }));
    super.renderPage(params);
    return this.announce();
  }

  override onPageCreate(): void {
    this.askAVetFloatWidget.render();
  }

  override onExit(): void {
    this.askAVetFloatWidget.empty();
  }
}
