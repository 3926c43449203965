import type { Address } from '@/shared/models/AddressModel';
import { AddressManager } from '@/util/AddressManager';
import { UserManager } from '@/util/UserManager';

/** Where the order goes. A guest who comes back finds their address; the next guest on this device doesn't. */
export function orderAddress(): Address | undefined {
  const address = AddressManager.getShippingAddress();
  const isOwn = UserManager.hasUser() || address?.email === localStorage.getItem('guestUserEmail');
  return address && isOwn ? address : undefined;
}
