import type { Feature } from '../../../app/Feature';

export const flyUpFight = {} satisfies Feature;
