import { itemLike } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';

/** A gift that is still closed, and what comes out of it. */
export const parts: Record<string, KitPart> = {
  qixing_closed: { size: [80, 80], draw: itemLike('chest', 12) },
  qixing_open: { size: [80, 80], draw: itemLike('lotus', 45) },
};
export const words = { qixing_yuanlibao: '元礼包', qixing_dali: '七星大礼' };
