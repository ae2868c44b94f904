import { icon } from '../../sandbox/pictures/hudIcons';
import type { KitPart } from '../../sandbox/pictures/kit';

/** Beside a fight that went as it should. */
export const parts: Record<string, KitPart> = { arena_cup: icon('plum', 'cup', 36) };
