/*
 * Registers the story as a feature that adds no entries.
 */
import type { Feature } from '../../app/Feature';

export const story = {} satisfies Feature;
