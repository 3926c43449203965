import type { Address } from '@/shared/models/AddressModel';
import { AddressManager } from '@/util/AddressManager';
import { UserManager } from '@/util/UserManager';

/** Returns the shipping address of the order. An address that another guest has entered on this device is ignored. */
export function orderAddress(): Address | undefined {
  const address = AddressManager.getShippingAddress();
  const isOwn = UserManager.hasUser() || address?.email === localStorage.getItem('guestUserEmail');
  return address && isOwn ? address : undefined;
}
