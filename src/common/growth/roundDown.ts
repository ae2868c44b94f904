/** Less than any table's finest step, more than binary fractions lose. */
const SLACK = 1e-6;

/** The floor of what the decimal numbers of the tables give: 100 x 0.29 is 29, though the machine makes it 28.999999999999996. */
export const roundDown = (value: number): number => Math.floor(value + SLACK);
/** Likewise the ceiling: 100 x 1.1 is 110, not 111. */
export const roundUp = (value: number): number => Math.ceil(value - SLACK);
/** Halves go up. */
export const roundNearest = (value: number): number => roundDown(value + 0.5);
