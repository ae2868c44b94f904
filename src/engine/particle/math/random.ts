import { outside } from '../../../platform/outside';

/** A whole number; each inner one comes twice as often as either end. */
export const randInRange = (min: number, max: number): number => min + Math.round(outside.random() * (max - min));
export const randInRangeFloat = (min: number, max: number): number => min + outside.random() * (max - min);
