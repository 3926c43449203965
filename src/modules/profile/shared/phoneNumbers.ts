interface PhoneNumber {
  number: string;
  is_primary: boolean;
  is_mobile: boolean;
}

/** Returns the primary and the secondary phone number of a profile, as the profile form shows them. */
export function setPhoneNumbers(list?: PhoneNumber[] | null) {
  const [first, second] = list && list.length <= 2 ? list : [];
  const isSwapped = first && !first.is_primary;
  return { primary: shown(isSwapped ? second : first), secondary: shown(isSwapped ? first : second) };
}

const shown = (entry?: PhoneNumber) => ({
  number: formatPhone(entry?.number ?? ''),
  isMobile: entry?.is_mobile ?? true,
});

const american = /^(?:\+?1)?(\d{3})(\d{3})(\d{4})$/;

/** Returns a number from the United States in the form "(503) 555-0142", and any other number unchanged. */
export const formatPhone = (number: string): string =>
  american.test(unformatPhone(number)) ? unformatPhone(number).replace(american, '($1) $2-$3') : number;

export const unformatPhone = (number: string): string => number.replace(/[\s().-]/g, '');
