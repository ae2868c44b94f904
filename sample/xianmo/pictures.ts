import { icon } from '../../sandbox/pictures/hudIcons';
import type { KitPart } from '../../sandbox/pictures/kit';

/** The banners of the two camps. */
export const parts: Record<string, KitPart> = { xianmo_camp1: icon('blue', 'cloud', 90), xianmo_camp2: icon('red', 'fire', 90) };
