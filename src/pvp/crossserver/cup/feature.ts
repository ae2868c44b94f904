/*
 * An empty record that registers nothing, checked against the Feature type.
 */
import type { Feature } from '../../../app/Feature';

export const cup = {} satisfies Feature;
