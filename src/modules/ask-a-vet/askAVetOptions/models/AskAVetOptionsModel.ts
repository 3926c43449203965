import { AskAnExpertConfig } from '@/shared/models/AskAnExpertConfig';

/** The price that the page shows, in dollars. Brindlo's own API decides which amount is charged. */
export interface PriceData {
  oldPrice: number | null;
  price: number;
  message: string | null;
  fbNeeded?: boolean;
  available?: boolean;
}

export interface PriceEntry {
  /** The key of the text, for `t`. */
  title: string;
  value: number;
  priceData: PriceData;
}

/** The plans that an owner chooses from, with their prices. */
export class AskAVetOptionsModel extends AskAnExpertConfig {
  getPricingInfo(): Record<'question' | 'consultation', PriceEntry[]> {
    const { QUESTION_TYPE_NORMAL, QUESTION_TYPE_URGENT, CONSULTATION_TYPE_TEXT } = AskAnExpertConfig;
    const key = 'askanexpert-options.type';
    return {
      question: [
        {
          title: `${key}.question.options.1.label`,
          value: QUESTION_TYPE_NORMAL,
          priceData: { oldPrice: null, price: 0, message: null, fbNeeded: false },
        },
        {
          title: `${key}.question.options.3.label`,
          value: QUESTION_TYPE_URGENT,
          priceData: { oldPrice: null, price: 5, message: null, fbNeeded: false },
        },
      ],
      consultation: [
        {
          title: `${key}.consultation.options.1`,
          value: CONSULTATION_TYPE_TEXT,
          priceData: { oldPrice: null, price: 20, message: null, available: true },
        },
      ],
    };
  }
}
