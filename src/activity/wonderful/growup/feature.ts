/*
 * Registers an empty feature that adds nothing of its own.
 */
import type { Feature } from '../../../app/Feature';

export const growUp = {} satisfies Feature;
