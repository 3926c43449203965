import { View } from '@/lib/framework';
import { ShareManager } from '@/util/ShareManager';
import template from './shareContentComponent.html?template';

interface Options {
  el: HTMLElement | JQuery;
  name: string;
  /** The address to share. */
  url: string;
  /** The address of the picture for Pinterest. */
  picture: string;
  texts: { wasHelpfulSocialNetwork: string };
}

/** The buttons for sharing a tool on social networks. */
export class ShareContentComponent extends View {
  constructor({ el, name, url: link, picture, texts }: Options) {
    super({ el });
    this.$el.html(template({ title: texts.wasHelpfulSocialNetwork }));
    this.$('.e-twitter').on('click', () => ShareManager.twitter({ text: name, link }));
    this.$('.e-pinterest').on('click', () => ShareManager.pinterest({ name, link, picture }));
  }
}
