/*
 * Registers nothing: the feature is an empty object, without panels, handlers or tabs.
 */
import type { Feature } from '../../../app/Feature';

export const festivalRedPacket = {} satisfies Feature;
