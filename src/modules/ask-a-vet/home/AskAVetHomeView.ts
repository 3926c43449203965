import $ from 'jquery';
import type { PageParams } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { sendSearch } from '@/shared/utils/openSearch';
import { NewAskAVetQuestionComponent } from '@/shared/views/newAskAVetQuestionComponent/NewAskAVetQuestionComponent';
import questionForm from '@/shared/views/newAskAVetQuestionComponent/questionForm.html?template';
import { onDemand } from '@/util/onDemand';
import { ExpertBiosView } from '@/views/ExpertBiosView';
import expertList from '@/views/expertList.html?template';
import page from './askAVetHome.html?template';
import content from './data/homeContent.json';
import './askAVetHome.scss';

/** The front page of a site without the shop. It begins with the question form. */
export class AskAVetHomeView extends NewAskAVetQuestionComponent {
  override preinitialize(): void {
    super.preinitialize();
    this.className = 'askAVetHome';
    this.events = {
      ...(this.events as Backbone.EventsHash),
      'click .popularQuestions__categories button': this.loadQuestions,
      'change .popularQuestions__select': this.loadQuestions,
      'submit .popularQuestions__search': sendSearch,
      'click #tip-modal': this.showTipModal,
    };
  }

  override renderPage(params: PageParams): this {
    const form = questionForm({
      name: t('landing.form.name'),
      placeholder: t('landing.form.textarea.placeholder'),
      specialtyName: t('landing.form.category.name'),
      firstOption: t('landing.form.category.firstoption'),
      button: t('landing.form.button'),
    });
    this.open().$content.html(page({ ...content, form, expertList }));
    // Phones aren't in `perRow`, because they show one expert at a time.
    this.own(new ExpertBiosView({ el: this.$('.experts'), perRow: { desktopDevice: 5, tabletDevice: 2 } }));
    super.renderPage(params);
    return this.announce();
  }

  loadQuestions(event: JQuery.TriggeredEvent): void {
    const control = $(event.currentTarget);
    const category = Number(control.data('category') ?? control.val());
    this.$('.popularQuestions__select').val(category);
    for (const element of this.$('.popularQuestions [data-category]')) {
      const isChosen = Number(element.dataset.category) === category;
      element.classList.toggle('active', isChosen);
      if (element.matches('button')) element.setAttribute('aria-pressed', String(isChosen));
    }
  }

  async showTipModal(event: JQuery.Event): Promise<void> {
    event.preventDefault();
    const { TipsModal } = await this.when(onDemand(() => import('./TipsModal')));
    new TipsModal().show();
  }
}
