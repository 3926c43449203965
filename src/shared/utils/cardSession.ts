import { commerce, send } from '@/lib/api';

/**
 * A session on the card page of the e-commerce service. Customers enter their card there, so that our pages never get
 * the card number.
 */
export interface CardSession {
  SessionId: string;
  /** The address of the card page. */
  RequestURL: string;
}

/** The fields of an order's shipping address that a session needs. */
export interface CardAddress {
  state_province_region: string;
  zipcode?: string;
  zip_code?: string;
  street_address: string;
  city: string;
}

/**
 * The card page opens this empty page of our site when it has finished. The query of the address contains the result.
 */
export const returnPage = `${location.origin}/empty.html`;

/**
 * The address of the signed-in customer's saved cards. The addresses for a single card and for sessions begin with it.
 */
export const wallet = commerce`/payment/wallet/`;

/**
 * Opens a session in which a signed-in customer enters a card to save. A checkout passes the shipping address of its
 * order. The caller has to show an error if the request fails.
 */
export function openCardSession(address?: CardAddress) {
  return send<CardSession>(`${wallet}init-session/`, request(address), { quiet: true });
}

/** Opens a session for the checkout of a guest. Guests can't save cards, so the session itself is used to pay. */
export function openGuestCardSession(email: string, address: CardAddress) {
  const query = `?email=${encodeURIComponent(email)}`;
  return send<CardSession>(commerce`/payment/init-session/` + query, request(address), { quiet: true });
}

/** Saves the card that was entered in a session. Payments with the card need the `id` from the response. */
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
