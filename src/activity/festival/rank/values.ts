/** The colour of the player's own value on parchment. */
export const VALUE_COLOR = 'A73204';
