import type { ServiceType } from '@/util/PaymentManager';

/** Returns the order that the owner confirms in the wallet's window. */
export function walletOrder(type: ServiceType, sku: string, price: number): object {
  const usd = (value: string) => ({ value, currency_code: 'USD' });
  const amount = usd(String(price));
  const name = `Brindlo - ${type[0]!.toUpperCase()}${type.slice(1)}`;
  const breakdown = { item_total: amount, tax_total: usd('0.00') };
  return {
    intent: 'AUTHORIZE',
    application_context: { user_action: 'PAY_NOW', payment_method: { payer_selected: 'PAYPAL' } },
    purchase_units: [
      {
        description: name,
        amount: { ...amount, breakdown },
        items: [{ name, unit_amount: amount, tax: usd('0.00'), quantity: 1, sku }],
      },
    ],
  };
}
