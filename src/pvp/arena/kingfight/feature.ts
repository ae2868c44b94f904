import type { Feature } from '../../../app/Feature';

export const kingFight = {} satisfies Feature;
