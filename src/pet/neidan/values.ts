/** The lowest quality whose ordinary neidans have stages. */
export const ORANGE_QUALITY = 5;
/** The colour of values that a neidan adds. */
export const GAIN_COLOUR = '089a01';
/** The colour of a slot that the pet is too young for. */
export const CLOSED_COLOUR = 0x6a3705;
/** Milliseconds after a change until the strip of pets is drawn anew. */
export const SETTLED = 500;
