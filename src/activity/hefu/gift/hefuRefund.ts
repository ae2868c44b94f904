import { type RefundState, refundState } from '../../../shop/gift/refund';
import { HefuActivityMgr } from '../HefuActivityMgr';
import { HefuZeroYuanGiftCfg } from './HefuZeroYuanGiftCfg';

/** How far the refund of a pack is, for the packs after a merge of servers. */
export const refundOf = (giftId: number): RefundState =>
  refundState(HefuActivityMgr.ins().getZeroYuanGiftInfos(giftId), HefuZeroYuanGiftCfg.ins().getDrawDays(giftId));
/** Gold is still to come back, now or on another day. */
export const isRefundOpen = (): boolean =>
  HefuActivityMgr.ins()
    .getZeroYuanGiftIds()
    .some((id) => HefuZeroYuanGiftCfg.ins().getGoldReward(id) > 0 && ['due', 'waiting'].includes(refundOf(id)));
