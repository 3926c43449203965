import { config } from '@/config';
import { View } from '@/lib/framework';
import { safeLink } from '@/lib/links';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import insurance from '../question/bannersPartial.html?template';
import promotion from './questionPromotion.html?template';

/** A promotion that suits the question, such as a product, or the banner of the partner insurer. */
export class QuestionPromotionView extends View {
  override preinitialize(): void {
    this.events = {
      'click .module__productRecommendation': () =>
        AnalyticsManager.event('promotion', 'click', String(this.model.id)),
    };
  }

  override render(): this {
    const isInsurance = this.model.get('header') === 'COVENDA';
    if (!isInsurance) AnalyticsManager.event('promotion', 'render', String(this.model.id));
    AnalyticsManager.event('petInsuranceQuotes', 'render', 'questionSentPage');
    this.$el.html(
      isInsurance ? insurance({ config }) : promotion({ ...this.model.for_template(), safeLink }),
    );
    return this;
  }
}
