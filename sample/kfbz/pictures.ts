/**
 * Holds the words that belong to number 19001.
 */
export const words = { 19001: '三界霸主' };
