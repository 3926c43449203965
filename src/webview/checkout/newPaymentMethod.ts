import $ from 'jquery';
import { commerce, send } from '@/lib/api';
import type { CardAddress } from '@/shared/utils/cardSession';
import { enterCard } from '../enterCard';

const steps =
  '<div class="wrap"><ol class="steps"><li>1</li><li aria-current="step">2. Payment method</li><li>3</li></ol></div>';

/** Saves a new card with its billing address in the wallet, and selects it as the payment method for this cart. */
export async function onCreate({ cart_id, ...address }: CardAddress & { cart_id: string }): Promise<void> {
  $('#page-container').html(steps);
  const wallet_card_id = await enterCard(address);
  const { billing_address, payment_method } = await send(commerce`/checkout/${cart_id}/payment/`, {
    wallet_card_id,
  });
  const { first_name, last_name, street1, street2, city, region_code, postal_code } = billing_address;
  const name = { first_name, last_name };
  const billed = { ...name, street1, street2, city, region_code, postal_code, country_code: 'US' };
  await send(commerce`/checkout/${cart_id}/billing-address/`, billed);
  await send(commerce`/checkout/${cart_id}/payment-method/`, payment_method);
}
