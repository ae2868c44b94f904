/*
 * Picks a pack's two pictures by its id. Ids count from 1, so pack 1 reads entry 0 and pack 6
 * entry 5.
 */
import { lettering } from '../../common/picture';

const rewards = ['144meishuzi4', '144meishuzi33', '144meishuzi6', '144meishuzi7', '144meishuzi8', '144meishuzi9'];
const slogans = ['144meishuzi10', '144meishuzi32', '144meishuzi12', '144meishuzi13', '144meishuzi14', '144meishuzi15'];

/** What the packs say about themselves. */
export class ZeroYuanGiftUtil {
  static getRewardImgUrl = (giftId: number): string => lettering(rewards[giftId - 1]);
  static getBiaoyu2ImgUrl = (giftId: number): string => lettering(slogans[giftId - 1]);
}
