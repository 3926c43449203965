import { config } from '@/config';
import { withoutSecrets } from '@/lib/addresses';
import type { Model } from '@/lib/framework';
import { UserManager } from '@/util/UserManager';

interface Keyword {
  keyword: string;
}

let userId: string | undefined;

/** Sends a hit to the analytics service. Whatever becomes of it, the caller goes on. */
function send(type: 'pageview' | 'event', fields: object): void {
  if (!config.toggleConfig.NATIVE_GA) return;
  const hit = { type, ...fields, userId };
  const headers = { 'Content-Type': 'application/json' };
  fetch(config.urls.analytics, {
    method: 'POST',
    headers,
    body: JSON.stringify(hit),
    keepalive: true,
  }).catch(() => undefined);
}

/** Reports page views and events. */
export const AnalyticsManager = {
  init(): void {
    AnalyticsManager.setUserId();
  },

  setUserId(): void {
    const id = UserManager.getUser()?.id;
    if (id) userId = String(id);
  },

  changePage(page?: string, _properties?: object): void {
    if (page) send('pageview', { page: withoutSecrets(page) });
  },

  event(category: string, action: string, label?: string, value?: number): void {
    send('event', { category, action, label, value });
  },

  /** A second page view with what the content on screen is about. */
  trackCategorySubcategoryKeywords(content: Model): void {
    const category = content.get('category');
    const keywords: Keyword[] = content.get('keywords') ?? [];
    send('pageview', {
      dimension2: category?.parent?.name ?? category?.name ?? null,
      dimension3: category?.parent ? category.name : null,
      dimension4: keywords.map(({ keyword }) => keyword.trim().replace(' ', '-')).join(' '),
    });
  },
};
