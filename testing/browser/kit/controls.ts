import type { Examples } from '../kit';

/** The controls of the UI kit. */
export const controls: Examples = {};
