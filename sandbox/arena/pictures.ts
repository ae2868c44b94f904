import { icon } from '../pictures/hudIcons';
import type { KitPart } from '../pictures/kit';

/** Beside a fight that went as it should. */
export const parts: Record<string, KitPart> = { arena_cup: icon('plum', 'cup', 36) };
