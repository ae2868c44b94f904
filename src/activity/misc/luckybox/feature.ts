/*
 * Registers an empty feature: no panels, handlers or tabs.
 */
import type { Feature } from '../../../app/Feature';

export const luckyBox = {} satisfies Feature;
