/*
 * An empty entry, checked against Feature, that adds nothing itself.
 */
import type { Feature } from '../../../app/Feature';

export const fiveElements = {} satisfies Feature;
