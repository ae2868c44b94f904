import type { RewardList } from '../../../common/item/records';
import { FirstRechargeCfg } from '../../../shop/firstRecharge/FirstRechargeCfg';
import { RechargeDirectlyCfg } from '../../../shop/gift/RechargeDirectlyCfg';
import { RechargeMgr } from '../../../shop/recharge/RechargeMgr';
import { UpRankCfg } from '../../kaifu/rank/UpRankCfg';
import { LoginGiftCfg } from '../../misc/gift/LoginGiftCfg';
import { LoginGiftMgr } from '../../misc/gift/LoginGiftMgr';
import { KaifuActivityMgr } from '../KaifuActivityMgr';
import { ActivityShowCfg } from './ActivityShowCfg';
import { Show_RechargeDirectly } from './entryIds';

/** The login gifts that are shown: the first until it is taken. */
const HEADLINES = [2, 7] as const;

/** Entries of the activity show whose rewards depend on the day and the player. */
export class ActivityShowUtil {
  /** The reward for the first place in the race that runs. */
  static getUpRankReward(): RewardList {
    const race = KaifuActivityMgr.ins().getUpRankId();
    const id = race ? UpRankCfg.ins().getId(race, 1) : undefined;
    return id === undefined ? [] : UpRankCfg.ins().getReward(id);
  }
  /** The row of today's gift for money; nothing on a day without one. */
  static getNYuanId = (): number | undefined => RechargeDirectlyCfg.ins().getId(LoginGiftMgr.ins().getCreateDays());
  static getNYuanReward(): RewardList {
    const id = ActivityShowUtil.getNYuanId();
    return id === undefined ? [] : RechargeDirectlyCfg.ins().getReward(id);
  }
  static getEightLoginReward(): RewardList {
    const [first, then] = HEADLINES;
    return LoginGiftCfg.ins().getReward(LoginGiftMgr.ins().isInLoginGift(first) ? then : first);
  }
  /** The first tier that the player's recharges do not exceed, else the last. */
  static getFirstRechargeId(): number {
    const cfg = FirstRechargeCfg.ins();
    const rmb = RechargeMgr.ins().getAccumRechargeRmb();
    const ids = cfg.getAllId();
    return ids.find((id) => (cfg.getMoney(id) ?? 0) >= rmb) ?? ids.at(-1) ?? 0;
  }
  static getFirstRechargeReward = (): RewardList => FirstRechargeCfg.ins().getReward(ActivityShowUtil.getFirstRechargeId());

  static getName(id: number): string {
    const name = ActivityShowCfg.ins().getName(id);
    const gift = id === Show_RechargeDirectly ? ActivityShowUtil.getNYuanId() : undefined;
    return gift === undefined ? name : name.replace('N', String(RechargeDirectlyCfg.ins().getMoney(gift)));
  }
}
