import type { Feature } from '../../app/Feature';

export const guildSkill = {} satisfies Feature;
