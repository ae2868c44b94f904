/*
 * Copies a rectangle into a list given or freshly made.
 */
import { copyValues } from './copyValues';
import type { PSRect } from './values';

export const copy = (source: Readonly<PSRect>, target: PSRect = [0, 0, 0, 0]): PSRect => copyValues(source, target);
