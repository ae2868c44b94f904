/*
 * Exports an empty feature record, which brings no panels, handlers or icons.
 */
import type { Feature } from '../../../app/Feature';

export const starDia = {} satisfies Feature;
