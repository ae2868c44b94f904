/*
 * Registers nothing: an empty object that is only checked against Feature.
 */
import type { Feature } from '../../../app/Feature';

export const redPacketRain = {} satisfies Feature;
