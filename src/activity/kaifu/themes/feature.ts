import type { Feature } from '../../../app/Feature';

export const kaifuThemes = {} satisfies Feature;
