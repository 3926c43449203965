import $ from 'jquery';
import { linkAmpPage } from '@/lib/ampLink';
import { segment } from '@/lib/api';
import type { Question } from '@/models/question';
import { SeoManager } from '@/util/SeoManager';
import { editorialPhoto } from './photos';

/** Writes the title, the description and the picture for search engines and link previews into the document's head. */
export function describeQuestion(question: Question): void {
  const { meta_title, meta_description, answers, starred, canonical_url } = question.attributes;
  const picture = editorialPhoto(question.get('question_photos'))?.image;
  if (picture) SeoManager.setImage(picture.thumbnails?.normal || picture.file!);
  else SeoManager.setDefaultImage();
  SeoManager.setTitle(meta_title || question.get('question'));
  SeoManager.setDescription(meta_description || answers[0]?.answer);
  SeoManager.indexPage(starred === 1, true);
  const { origin, pathname } = location;
  SeoManager.setCanonicalUrl(canonical_url || `${origin}${pathname}?id=${segment(question.id)}`);
}

/**
 * Marks the document as a question with answers, for search engines. With an `id`, also adds the link to the page's AMP
 * version.
 */
export function enterQuestionHead(id?: number | string): void {
  leaveQuestionHead();
  $(document.documentElement).attr({ itemscope: '', itemtype: 'https://schema.org/QAPage' });
  if (id) linkAmpPage(`/amp/forum/questions/${segment(id)}`);
}

export function leaveQuestionHead(): void {
  $(document.documentElement).removeAttr('itemscope itemtype');
  linkAmpPage();
}
