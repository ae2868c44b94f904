import type { Feature } from '../../../app/Feature';

export const kaifuTargets = {} satisfies Feature;
