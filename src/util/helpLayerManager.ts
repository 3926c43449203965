import $ from 'jquery';
import { enterDialog, leaveDialog } from '@/lib/dialogs';
import { catchFocus } from '@/navigation/pageFocus';
import expertProfile from '@/templates/helpLayers/helpLayerExpertProfile.html?template';
import './helpLayer.scss';

const FADE = 800;

/** Shows tips over a page, and stores which tips people have seen. */
export const HelpLayerManager = {
  getHelpLayers(): string[] {
    return JSON.parse(localStorage.getItem('helpLayers') ?? '[]');
  },

  save(names: string[]): void {
    localStorage.setItem('helpLayers', JSON.stringify(names));
  },

  /** Returns whether a new consultation has to show its tips. This is true only at the first call. */
  showThreadHelpLayer(): boolean {
    const seen = HelpLayerManager.getHelpLayers();
    if (seen.includes('thread')) return false;
    HelpLayerManager.save([...seen, 'thread']);
    return true;
  },

  showExpertHelpLayer(): void {
    HelpLayerManager.draw(expertProfile(), 'expert');
  },

  /** Covers the page with tips until the first press. The last button in the tips gets the focus. */
  draw(tips: string, name: string): void {
    const focusBefore = document.activeElement as HTMLElement | null;
    const layer = $('<div class="help-layer" role="dialog" aria-modal="true">').addClass(name).html(tips);
    layer.attr('aria-label', layer.find('h2').text());
    const dialog = { hide: () => layer.trigger('click') };
    layer.one('click', () => {
      leaveDialog(dialog);
      layer.fadeOut(FADE, () => {
        layer.remove();
        catchFocus();
      });
      focusBefore?.focus();
    });
    layer.on('keydown', (event) => {
      if (event.key === 'Escape') dialog.hide();
      // Tab must not leave the layer, and its button is the only control in it.
      if (event.key === 'Tab') event.preventDefault();
    });
    enterDialog(dialog);
    $('#helpLayer').empty().append(layer.hide());
    layer.fadeIn(FADE).find('button').last().trigger('focus');
  },
};
