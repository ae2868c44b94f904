import { kit, type KitPart } from '../../sandbox/pictures/kit';

/** The eight days. */
export const parts: Record<string, KitPart> = {
  '198barimubiao_anniu01': kit.tab_on!,
  '198barimubiao_anniu02': kit.parchment!,
};
