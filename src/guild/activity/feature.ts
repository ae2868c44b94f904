import type { Feature } from '../../app/Feature';

export const guildActivity = {} satisfies Feature;
