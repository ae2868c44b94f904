/*
 * Draws the fishery's two pictures: a blue fish icon and a red stamp of defeat.
 */
import { stamp } from '../boss/pictures';
import { icon } from '../../sandbox/pictures/hudIcons';
import type { KitPart } from '../../sandbox/pictures/kit';

export const parts: Record<string, KitPart> = { '160diaoyufangtu': icon('blue', 'fish', 100), '160shibai': stamp('失败', '#b43a2e') };
