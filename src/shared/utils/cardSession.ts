import { commerce, send } from '@/lib/api';

/** A visit to the e-commerce service's card page. No page of ours ever sees a card's number. */
export interface CardSession {
  SessionId: string;
  /** The card page's address. */
  RequestURL: string;
}

/** Where a checkout's order goes, as addresses are kept. */
export interface CardAddress {
  state_province_region: string;
  zipcode?: string;
  zip_code?: string;
  street_address: string;
  city: string;
}

/** The card page ends on this empty page of ours, whose query says how it went. */
export const returnPage = `${location.origin}/empty.html`;

/** The saved cards of whoever is signed in, and all that stands below them. */
export const wallet = commerce`/payment/wallet/`;

/** For the wallet of whoever is signed in; a checkout says where its order goes. The page tells when there is none. */
export function openCardSession(address?: CardAddress) {
  return send<CardSession>(`${wallet}init-session/`, request(address), { quiet: true });
}

/** For a guest's checkout, which pays with the session itself. */
export function openGuestCardSession(email: string, address: CardAddress) {
  const query = `?email=${encodeURIComponent(email)}`;
  return send<CardSession>(commerce`/payment/init-session/` + query, request(address), { quiet: true });
}

/** Puts the card that was entered in a session into the wallet; its `id` pays from then on. */
export function saveCard(SessionID: string) {
  return send<{ id: number }>(`${wallet}new-token/`, { SessionID }, { stale: [wallet] });
}

function request(address?: CardAddress): object {
  if (!address) return { ReturnURL: returnPage };
  const { state_province_region, zipcode, zip_code, street_address, city } = address;
  const CustomerShippingAddress = {
    StateProvince: state_province_region,
    PostalCode: zipcode || zip_code,
    AddressLine1: street_address,
    City: city,
  };
  return { ReturnURL: returnPage, CustomerShippingAddress };
}
