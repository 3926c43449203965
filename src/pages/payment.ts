import type { PageModule } from '@/lib/PageView';
import { PaymentFormView } from '@/modules/consultations/payment/PaymentFormView';
import type { Coupon, ServiceType } from '@/util/PaymentManager';

export default {
  onCreate({ id, coupon }, pageName) {
    const type = pageName.split('/')[0] as ServiceType;
    return new PaymentFormView({ type, id: String(id), coupon: readCoupon(coupon) }).renderPage();
  },
} satisfies PageModule;

function readCoupon(text: unknown): Coupon | undefined {
  try {
    const coupon = JSON.parse(String(text));
    return coupon?.id ? coupon : undefined;
  } catch {
    return undefined;
  }
}
