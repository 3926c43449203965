const FULL_NUMBER = ['', 'one', 'two', 'three', 'four', 'five'];

/** Returns the number in words up to five, and in digits above. */
export const numberWord = (number = 0): string => FULL_NUMBER[number] ?? String(number);
