const FULL_NUMBER = ['', 'one', 'two', 'three', 'four', 'five'];

/** Small numbers are written out. */
export const numberWord = (number = 0): string => FULL_NUMBER[number] ?? String(number);
