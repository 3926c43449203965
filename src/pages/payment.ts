import type { PageParams } from '@/lib/PageView';
import { PaymentFormView } from '@/modules/consultations/payment/PaymentFormView';
import type { Coupon, ServiceType } from '@/util/PaymentManager';

export default ({ id, coupon }: PageParams, pageName: string) => {
  const type = pageName.split('/')[0] as ServiceType;
  return new PaymentFormView({ type, id: String(id), coupon: readCoupon(coupon) });
};

function readCoupon(text: unknown): Coupon | undefined {
  try {
    const coupon = JSON.parse(String(text));
    return coupon?.id ? coupon : undefined;
  } catch {
    return undefined;
  }
}
