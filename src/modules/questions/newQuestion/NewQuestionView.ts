import type { PageParams } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { carriedText, type PendingQuestion } from '@/shared/utils/pendingQuestion';
import { NewAskAVetQuestionComponent } from '@/shared/views/newAskAVetQuestionComponent/NewAskAVetQuestionComponent';
import questionForm from '@/shared/views/newAskAVetQuestionComponent/questionForm.html?template';
import page from './newQuestion.html?template';
import './newQuestion.scss';

/** The page on which owners write a question to the experts. */
export class NewQuestionView extends NewAskAVetQuestionComponent {
  override renderPage(params: PageParams): this {
    const form = questionForm({
      name: 'Ask an expert',
      placeholder: `${t('askanexpert.placeholder')} *`,
      specialtyName: 'Ask an expert option',
      firstOption: `${t('askanexpert.option')} *`,
      button: t('askanexpert.button'),
    });
    this.open().$content.html(page({ source: params.utm_source, form }));
    super.renderPage(params);
    return this.announce();
  }

  /** Without a pending question, fills in the text of a question that was refused or of a consultation that wasn't paid. */
  protected override restoreData(params: PageParams): PendingQuestion {
    const restored = super.restoreData(params);
    const carriedOver = carriedText();
    if (restored.question || !carriedOver) return restored;
    this.write(carriedOver);
    this.attachPictures();
    return { ...restored, question: carriedOver };
  }
}
