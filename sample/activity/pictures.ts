/*
 * Draws the strip's two pictures with the kit's tabs, off and on, at one size, and names four
 * activities in Chinese.
 */
import { kit, type KitPart } from '../../sandbox/pictures/kit';

const SIZE = [130, 60] as const;
/** The strip of the activity show. */
export const parts: Record<string, KitPart> = {
  '60anniu040': { size: [...SIZE], draw: (pen, w, h) => kit.tab_off!.draw(pen, w, h) },
  '60anniu041': { size: [...SIZE], draw: (pen, w, h) => kit.tab_on!.draw(pen, w, h) },
};
export const words = { dengluyouli: '登录有礼', shouchonghaoli: '首充好礼', shenzhuangzhuanpan: '神装转盘', chongzhifanli: '充值返利' };
