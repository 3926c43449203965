import { config } from '@/config';
import { TokenManager } from '@/tokenmanager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { MiscManager } from '@/util/MiscManager';

const landingPage = 'hollenby-pet-wellness-plan';
const { APP_URL } = config.constants;
const site = config.urls.NEW_WELLNESS_PLAN_URL;
const signInAddress = `${site}/autologin`;

/** Opens the wellness plan's own site in place of the app's pages about the plan. */
export const WellnessPlanManager = {
  shouldNavigateToNewWellnessPlan(pageName?: string): boolean {
    return WellnessPlanManager.isWellnessPlanRoute(pageName) && config.toggleConfig.NEW_WELLNESS_PLAN;
  },

  isWellnessPlanRoute: (pageName?: string): boolean => !!pageName?.includes(landingPage),

  navigateToWellnessPlan(pageName: string): void {
    const isSignedIn = TokenManager.tokenExists() && pageName !== landingPage;
    if (isSignedIn) WellnessPlanManager.navigateToAutologin();
    else WellnessPlanManager.navigateToNewWellnessLandingPage();
  },

  navigateToNewWellnessLandingPage(): void {
    if (DeviceDetectionManager.isNativeApp()) MiscManager.openExternalLink(site);
    else location.replace(site);
  },

  /**
   * Opens the site with the account signed in. A form sends the token, so that it isn't in the site's address. The
   * phone app opens our page `wellness.html`, which sends this form. Our server doesn't get the part after "#".
   */
  navigateToAutologin(): void {
    const token = TokenManager.getToken()!;
    if (DeviceDetectionManager.isNativeApp()) {
      MiscManager.openExternalLink(`${APP_URL}/wellness.html?url=${signInAddress}#token=${token}`);
      return;
    }
    const form = document.createElement('form');
    const field = document.createElement('input');
    Object.assign(form, { method: 'post', action: signInAddress, hidden: true });
    Object.assign(field, { name: 'token', value: token });
    form.append(field);
    document.body.append(form);
    // Restores the address of the page on screen. Otherwise, going back from the site would open the site again.
    history.replaceState(history.state, '', `/${app.actualPage?.fragment ?? ''}`);
    form.submit();
  },
};
