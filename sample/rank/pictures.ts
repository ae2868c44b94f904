import { kit, type KitPart } from '../../sandbox/pictures/kit';

/** The ground of the first place. */
export const parts: Record<string, KitPart> = { '72mingcidi1': kit.parchment! };
export const words = { zhanliqiansan01: '战力第一', zhanliqiansan02: '战力第二', zhanliqiansan03: '战力第三' };
