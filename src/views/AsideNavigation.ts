import $ from 'jquery';
import { View } from '@/lib/framework';
import { goToPart, scrollPageTo } from '@/lib/scrolling';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { EventsManager } from '@/util/EventsManager';

/** Air between the header and the section that an entry leads to. */
const ROOM = 10;
/** A section counts as read from here on, measured from the top of the window. */
const READING_LINE = 80;

/** Leads readers through the sections of the page on screen, by its table of contents. */
export class AsideNavigation extends View {
  private release?: () => void;

  override initialize(): void {
    this.navigation();
  }

  /** Takes over the table of contents that stands in the aside now. */
  navigation(): void {
    this.release?.();
    const table = $('#page-container .aside-navigation');
    const entries = table
      .find<HTMLAnchorElement>('li a')
      .toArray()
      .map((link) => ({ link, section: findSection(link.hash) }));
    const links = $(entries.map(({ link }) => link));
    const markSection = () => {
      const isReached = (section?: HTMLElement) =>
        !!section && section.getBoundingClientRect().top <= READING_LINE;
      const current = entries.findLast(({ section }) => isReached(section)) ?? entries[0];
      if (current) mark(links, current.link);
    };
    links.on('click', (event) => goTo(event, event.currentTarget));
    $(window).on('scroll', markSection);

    const forget = this.onRemove(() => this.release?.());
    this.release = () => {
      links.off('click');
      $(window).off('scroll', markSection);
      this.stopListening(EventsManager);
      forget();
      this.release = undefined;
    };
    // The aside is emptied for the next page.
    this.listenTo(EventsManager, 'removeFilters', this.release);
  }

  /** Follows an entry of the page's own table of contents, which narrow windows have, and closes the table. */
  mobileNavigation(event: JQuery.TriggeredEvent): void {
    const link = $(event.currentTarget).closest('li').find<HTMLAnchorElement>('a')[0];
    if (!link) return;
    const table = $(link).closest('.module__tableOfContents');
    mark(table.find('li a'), link);
    table.removeClass('active');
    goTo(event, link);
  }

  /** Shows the section that the address names. */
  goToSection(hash: string): void {
    // The page that has just been made comes on screen first.
    this.later(0, () => {
      const section = findSection(hash);
      if (section) scrollPageTo(section, ROOM);
    });
  }
}

function findSection(hash: string): HTMLElement | undefined {
  const sections = $(activePageId).find('section[data-slug]').toArray();
  return sections.find((section) => `#${section.dataset['slug']}` === hash);
}

function mark(links: JQuery, current: HTMLElement): void {
  if (current.getAttribute('aria-current')) return;
  links.removeClass('active').removeAttr('aria-current');
  $(current).addClass('active').attr('aria-current', 'true');
}

function goTo(event: JQuery.TriggeredEvent, { hash }: HTMLAnchorElement): void {
  event.preventDefault();
  const section = findSection(hash);
  if (!section) return;
  // In the phone app the fragment is the page's own address.
  if (!DeviceDetectionManager.isNativeApp()) history.replaceState(history.state, '', hash);
  goToPart(section, ROOM);
}
