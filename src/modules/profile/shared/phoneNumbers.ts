interface PhoneNumber {
  number: string;
  is_primary: boolean;
  is_mobile: boolean;
}

/** The two phone numbers of the form, from those of the record. */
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

/** As people in the United States write it: "(503) 555-0142"; any other number as it is. */
export const formatPhone = (number: string): string =>
  american.test(unformatPhone(number)) ? unformatPhone(number).replace(american, '($1) $2-$3') : number;

export const unformatPhone = (number: string): string => number.replace(/[\s().-]/g, '');
