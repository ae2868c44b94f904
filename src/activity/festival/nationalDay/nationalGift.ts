import { CommonGiftMgr } from '../../../shop/gift/CommonGiftMgr';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { NationalDayGiftCfg } from './NationalDayGiftCfg';

/** Today's pack and whether it is bought; nothing on a day without one. */
export function giftOfToday(activityId: number): { id: number; isBought: boolean } | undefined {
  const id = NationalDayGiftCfg.ins().getIdByServer_open_days(KaifuActivityMgr.ins().getOpenServerDays());
  return id === undefined ? undefined : { id, isBought: CommonGiftMgr.ins().isInCommonGift(activityId, id) };
}
