import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import { RoleMgr } from '../../role/RoleMgr';
import { RechargeVipCfg } from '../../shop/recharge/RechargeVipCfg';
import { VipPrivilegeCfg } from '../../shop/recharge/VipPrivilegeCfg';
import { unlockedAndNext } from '../unlockedAndNext';

const BOSSES = 'jindiboss_guanqia';
const BUFFS = 'jindiboss_buff_cost';
const OWNERS = 'jindiboss_owner_cost';
/** How often a role may buy one more ownership. */
export const Privilege_JindiBossOwner = 25;

/** The bosses of the forbidden land. */
export class JindiBossCfg extends TableCfg {
  static ins = single(() => new JindiBossCfg());

  getMonsterId = (bossId: number): number => this.col(BOSSES, bossId, 'monster_id', 0);
  getMonsterLv = (bossId: number): number => this.col(BOSSES, bossId, 'boss_lv', 0);
  getMonsterName = (bossId: number): string => this.col(BOSSES, bossId, 'boss_name', '');
  getMonsterQuality = (bossId: number): number => this.col(BOSSES, bossId, 'quality', 0);
  /** Seconds. */
  getMonsterReviveTime = (bossId: number): number => this.col(BOSSES, bossId, 'revive_time', 0);
  getDisplayReward = (bossId: number): RewardList => this.col<RewardList>(BOSSES, bossId, 'display_reward', []);
  /** The bosses that the role can reach, and the next one. */
  getBossIds(onlyUnlocked = false): number[] {
    const ids = this.ids(BOSSES);
    if (!onlyUnlocked) return unlockedAndNext(ids, this.getMonsterLv);
    return ids.filter((id) => this.getMonsterLv(id) <= RoleMgr.ins().getLv());
  }

  getBuffMaxBuyCount = (): number => this.ids(BUFFS).at(-1) ?? 0;
  /** Gold for the n-th purchase; beyond the last one its price stays. */
  getBuffBuyCost = (n: number): number | undefined => this.col(BUFFS, Math.min(n, this.getBuffMaxBuyCount()), 'cost');
  getOwnerMaxBuyCount = (): number => VipPrivilegeCfg.ins().getPrivilegeParam(Privilege_JindiBossOwner, RechargeVipCfg.ins().getMaxVip());
  getOwnerBuyCost = (n: number): number | undefined => this.col(OWNERS, Math.min(n, this.getOwnerMaxBuyCount()), 'cost');
}
