import { config } from '@/config';
import {
  FloatingPages,
  HasFooters,
  HasFreeShippingBannerPages,
  HasHeaders,
  Landings,
  NoAds,
} from '@/screens';

/** Parts of the educational centre that keep the side column. */
const centreWithAside =
  /\/educational-center\/(questions|articles|dog|cat|canigive|experts|breed\/|medications\/|conditions\/)/;

/** The layout classes of the document body, each with whether the page of this path has it. */
export function layoutClasses(path: string): Record<string, boolean> {
  const cleaned = path.replace(/\/\d+/g, '/').replace(/\/+/g, '/');
  const equals = (list: string[]) => list.includes(path) || list.includes(cleaned);
  const holds = (part: string) => path.includes(part);

  const centre =
    (holds('/educational-center/') && !centreWithAside.test(path)) ||
    holds('/educational-center/categories/');
  const onboarding = holds('hollenby-pet-wellness-plan/onboarding');
  const foodTool = holds('kibblewise') && !holds('kibblewise/results');
  return {
    fullPage: equals(Landings) || centre || foodTool || onboarding,
    hasHeader: equals(HasHeaders) || centre || onboarding,
    hasFooter: equals(HasFooters),
    floatingPage: equals(FloatingPages),
    hasSlimBanner: config.toggleConfig.FREE_SHIPPING_BANNER && HasFreeShippingBannerPages.some(holds),
    noAds: path === '/' || NoAds.some(holds),
  };
}
