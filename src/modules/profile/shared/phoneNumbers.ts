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

const shown = (entry?: PhoneNumber) => ({ number: entry?.number ?? '', isMobile: entry?.is_mobile ?? true });
