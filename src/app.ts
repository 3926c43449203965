import Backbone from 'backbone';
import $ from 'jquery';
import { config } from '@/config';
import { phrases } from '@/lib/phrases';
import { Router } from '@/util/Router';

/** The start-up object: waits for the platform, loads the phrases and runs the ready steps. */
export const app = {
  init(): void {
    $(() => this.loadLanguage());
  },

  async loadLanguage(): Promise<void> {
    try {
      const address = `${assets_url}js/i18n/en-US/phrases.json?v=${config.constants.CLIENT_VERSION}`;
      phrases.extend(await $.getJSON(address));
    } catch {
      $('.loading').hideLoading();
      $('#start-failure').prop('hidden', false);
      return;
    }
    this.deviceReady();
  },

  deviceReady(): void {
    for (const step of readySteps) {
      try {
        step();
      } catch (error) {
        console.error(error);
      }
    }
  },
};

const readySteps = [
  function makeRouter() {
    globalThis.app = new Router();
  },
  function startHistory() {
    Backbone.history.start({ pushState: location.protocol !== 'file:' });
  },
];
