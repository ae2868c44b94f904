import { SN } from '../../../boot/SN';
import { Activity_BgConsumeRank, Activity_KaifuConsumeRank } from '../../../ids/activities';
import { AttrType_GoldBind } from '../../../ids/attrTypes';
import { single } from '../../../platform/single';
import { RoleMgr } from '../../../role/RoleMgr';
import { act } from '../../base/act';
import { ConsumeRankShopCfg } from './ConsumeRankShopCfg';

const activity = act(Activity_BgConsumeRank, Activity_KaifuConsumeRank);

/** Points that come with each recharge, while one of two activities runs. */
export class ConsumeRankMgr {
  static ins = single(() => new ConsumeRankMgr());

  getScore = (): number => RoleMgr.ins().getHaoliPoints();
  getActivityId = (): number => activity.id;
  getPlanId = (): number => activity.plan() || 1;
  /** Server seconds, 0 while none runs. */
  getActivityEndTime = (): number => activity.endTime();
  isOpen = (): boolean => activity.isOpen();

  /** The price of goods in words: points, money, or both. */
  getCostStr(id: number): string {
    const cfg = ConsumeRankShopCfg.ins();
    const score = cfg.getCostScore(id);
    const price = cfg.getPrice(id);
    const money = SN.GS(cfg.getAttrType(id) === AttrType_GoldBind ? 'goldBind2' : 'gold');
    return [score > 0 && score + SN.GS('jifen'), price > 0 && price + money].filter(Boolean).join('+');
  }
}
