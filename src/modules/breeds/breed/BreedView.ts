import $ from 'jquery';
import { Brindlo } from '@/brindlo';
import { segment } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { withCommas } from '@/lib/utilities';
import type { Breed } from '@/models/breed';
import { BreedPartials } from '@/modules/breeds/shared/partials/BreedPartials';
import { GuideView } from '@/modules/content/GuideView';
import breedNavigation from '@/templates/breedNavigation.html?template';
import { AsideManager } from '@/util/AsideManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { LoggerManager } from '@/util/LoggerManager';
import page from './breed.html?template';
import { costsOf } from './costs';
import './breed.scss';

/** The page of a dog or cat breed. */
export class BreedView extends GuideView {
  declare model: Breed;

  override preinitialize(): void {
    super.preinitialize();
    this.className = 'breedDetail';
    this.events = {
      ...this.events,
      'click .e-toggle-group': this.toggleGroup,
      'click .e-toggle-characteristic': this.toggleCharacteristics,
      'click .e-toggle-detail': this.toggleCondition,
      'click .color-breed-link': this.showColor,
      'click .e-button-show-breed-mix': this.showMix,
      'click .e-vote-action': this.vote,
    };
  }

  override render(): this {
    const { record } = this;
    const { name, slug, breed_image, meta_title, meta_description, type } = record;
    const breedName = { breedName: name };
    const start = t('breeds.summary.group.title');
    const isVowel = Brindlo.startsWithVowel(name);
    const title = `${start} ${t(isVowel ? 'breeds.summary.group.with.vowel' : 'breeds.summary.group.without.vowel', breedName)}`;
    const shareName = `${start} ${t(isVowel ? 'breeds.summary.group.share.with.vowel' : 'breeds.summary.group.share.without.vowel', breedName)}`;
    this.writeHead(meta_title || `${name} ${t('breeds.title_fragment')}`, breed_image?.file);
    const costs = costsOf(record['cost_of_owning']);
    const content = { ...record, title, costs, isCat: type?.slug === 'cat', sections: BreedPartials };
    this.show(page(content), 'breed-page-widget', {
      name: shareName,
      type: 'breed-page',
      slug,
      picture: breed_image?.file,
      description: meta_description,
      path: `/breed/${segment(slug)}`,
      subject: t('share.mail.title', { title: shareName }),
    });
    AsideManager.renderBreedAside(record);
    this.waitForReader(costs);
    this.startNavigation(breedNavigation({ data: record }));
    return this;
  }

  /** Loads and draws the chart of the costs only when people scroll near it, because its code is large. */
  private waitForReader(costs: ReturnType<typeof costsOf>): void {
    const watch = ([place]: IntersectionObserverEntry[]) => {
      if (!place?.isIntersecting) return;
      observer.disconnect();
      this.drawCosts(costs);
    };
    const observer = new IntersectionObserver(watch, { rootMargin: '100%' });
    observer.observe(this.$('.pieChart')[0]!);
    this.onRemove(() => observer.disconnect());
  }

  /** Draws the pie chart. If its code can't be loaded, the legend still shows all costs. */
  private async drawCosts(costs: ReturnType<typeof costsOf>): Promise<void> {
    const canvas = this.$('.pieChart canvas')[0] as HTMLCanvasElement;
    const entries = this.$('.breedDetail__legend li');
    const markEntry = (place: number) => entries.removeClass('active').eq(place).addClass('active');
    try {
      const { drawPie } = await this.when(import('@/platform/charts'));
      const chart = drawPie(canvas, costs, {
        describe: ({ value }) => `$${withCommas(value)}`,
        ...(DeviceDetectionManager.isMobileDevice() && { onSelect: markEntry }),
      });
      this.onRemove(() => chart.destroy());
    } catch (error) {
      LoggerManager.send(error as Error);
    }
  }

  toggleGroup({ currentTarget }: JQuery.TriggeredEvent): void {
    const isOpen = $(currentTarget).toggleClass('active').hasClass('active');
    $(currentTarget).attr('aria-expanded', String(isOpen));
    this.$('.breedDetail__groupInfo').toggleClass('open', isOpen);
  }

  toggleCharacteristics({ currentTarget }: JQuery.TriggeredEvent): void {
    const isHidden = this.$('.breedDetail__characteristics').toggleClass('hideInfo').hasClass('hideInfo');
    $(currentTarget)
      .attr('aria-expanded', String(!isHidden))
      .text(t(isHidden ? 'breeds.characteristics.show.info' : 'breeds.characteristics.hide.info'));
  }

  toggleCondition({ currentTarget }: JQuery.TriggeredEvent): void {
    const isOpen = $(currentTarget).toggleClass('active').hasClass('active');
    $(currentTarget).attr('aria-expanded', String(isOpen)).closest('tr').next().toggleClass('open', isOpen);
  }

  showColor({ currentTarget }: JQuery.TriggeredEvent): void {
    this.$('.color-breed-link').removeClass('active').attr('aria-pressed', 'false');
    $(currentTarget).addClass('active').attr('aria-pressed', 'true');
    showPicture(this.$('.color-image-cover'), currentTarget.dataset.picture);
  }

  async showMix(): Promise<void> {
    const id = Number(this.$('.e-breed-mix').val());
    const mix = this.record['cross_breeds'].breed_mixes.find((one: Attributes) => one['id'] === id);
    await showPicture(this.$('.breedDetail__mix img'), mix.image[0]);
    this.$('.breedDetail__mix figcaption').text(mix.name);
  }

  async vote({ currentTarget }: JQuery.TriggeredEvent): Promise<void> {
    const button = $(currentTarget);
    const card = button.closest('[data-id]');
    if (button.hasClass('active') || card.attr('aria-busy') === 'true') return;
    card.attr('aria-busy', 'true');
    try {
      const vote = button.hasClass('yes') ? 1 : 0;
      const { meta, data } = await whileLoading(this.model.behaviorVote(card.attr('data-id')!, vote));
      if (meta.code !== 201) return;
      card.find('.e-vote-action').removeClass('active').attr('aria-pressed', 'false');
      button.addClass('active').attr('aria-pressed', 'true');
      card.find('.breedDetail__percentage').text(`${data.percentage}%`);
    } catch {
      // The button stays as it was, so that people can try again.
    } finally {
      card.removeAttr('aria-busy');
    }
  }
}

/** Changes the picture of an image element. Resolves when the picture has loaded or failed. */
const showPicture = (place: JQuery, address: string): Promise<void> => {
  const image = place[0] as HTMLImageElement;
  image.src = address;
  return whileLoading(image.decode().catch(() => {}));
};
