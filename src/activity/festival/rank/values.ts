/** What an own value is, on parchment. */
export const VALUE_COLOR = 'A73204';
