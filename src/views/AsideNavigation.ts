import $ from 'jquery';
import { View } from '@/lib/framework';
import { goToPart, scrollPageTo } from '@/lib/scrolling';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { EventsManager } from '@/util/EventsManager';

/** The distance between the header and a section after scrolling to the section, in pixels. */
const ROOM = 10;
/** In pixels from the top of the window. The current section is the last one that begins above this line. */
const READING_LINE = 80;

/**
 * Makes the table of contents work: its links scroll to the sections of the page, and the current section is marked.
 */
export class AsideNavigation extends View {
  private release?: () => void;

  override initialize(): void {
    this.navigation();
  }

  /** Connects the page with the table of contents in the aside. Call it again when the aside has a new table. */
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
    // This event means that the aside is emptied for the next page.
    this.listenTo(EventsManager, 'removeFilters', this.release);
  }

  /**
   * Handles a click in the table of contents for narrow windows, which is inside the page and closes after the click.
   */
  mobileNavigation(event: JQuery.TriggeredEvent): void {
    const link = $(event.currentTarget).closest('li').find<HTMLAnchorElement>('a')[0];
    if (!link) return;
    const table = $(link).closest('.module__tableOfContents');
    mark(table.find('li a'), link);
    table.removeClass('active');
    goTo(event, link);
  }

  /** Scrolls to the section that the "#" part of the address names. */
  goToSection(hash: string): void {
    // Waits until the page, which has just been created, is on screen.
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
  // In the phone app, the "#" part of the address is the address of the page itself.
  if (!DeviceDetectionManager.isNativeApp()) history.replaceState(history.state, '', hash);
  goToPart(section, ROOM);
}
