/** In seconds. */
export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/**
 * Pads but never cuts: 5 gives 05, 125 stays 125.
 */
export const twoDigits = (n: number): string => String(n).padStart(2, '0');
