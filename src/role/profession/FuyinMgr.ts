import { PbUtil } from '../../boot/PbUtil';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagMgr } from '../../common/item/BagMgr';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { RoleMgr } from '../RoleMgr';
import type { SkillUp } from '../skill/SkillMgr';
import { FuyinCfg } from './FuyinCfg';

/** A step of an upgrade of several runes: one rune rises by a level. */
interface Step {
  id: number;
  lv: number;
  cost: number;
}

/** The levels of the role's runes. */
export class FuyinMgr {
  static ins = singleState(() => new FuyinMgr());
  private levels = new Map<number, number>();

  clear(): void {
    this.levels = new Map();
  }
  updateFuyinsData(fuyins: readonly Messages['CommonKV1'][]): void {
    this.levels = PbUtil.KvArray2Map(fuyins);
  }

  /** A rune that was never raised has level 1 as soon as it is unlocked. */
  getSkillLv(id: number): number {
    const unlocked = RoleMgr.ins().getLv() >= FuyinCfg.ins().getSkillUnlockLv(id);
    return this.levels.get(id) || (unlocked ? 1 : 0);
  }
  /** All runes in the order of their ids as texts: 10 stands before 9. */
  getAllFuyinList(): number[] {
    return FuyinCfg.ins().getAllSkillIds().map(String).toSorted().map(Number);
  }
  getActSkillList(): number[] {
    return this.getAllFuyinList().filter((id) => this.getSkillLv(id) > 0);
  }
  getActFuyinDatas(): { skill_id: number; skill_lv: number }[] {
    return this.getActSkillList().map((id) => ({ skill_id: id, skill_lv: this.getSkillLv(id) }));
  }
  /** The lowest level of an active rune; 999 without any. */
  getMinActFuyinLv(): number {
    return Math.min(999, ...this.getActSkillList().map((id) => this.getSkillLv(id)));
  }

  getUpItemId = (): number => GlobalUtil.ins().getValue('fuyin_upgrade_itemId');
  getUpItemCount = (): number => BagMgr.ins().getItemCountByItemId(this.getUpItemId());

  isCanUp(id: number): boolean {
    const lv = this.getSkillLv(id);
    const cost = FuyinCfg.ins().getSkillUpCost(id, lv);
    return lv < maxLv() && cost !== undefined && cost <= this.getUpItemCount();
  }
  isAllSkillMaxLv(): boolean {
    return this.getActSkillList().every((id) => this.getSkillLv(id) >= maxLv());
  }
  /** The steps that the held items pay for, one level after the other, the lowest runes first; ends with the first step that is too dear. */
  getUpAllSkillData(): SkillUp[] {
    const planned = new Map<number, number>();
    let left = this.getUpItemCount();
    for (const { id, lv, cost } of this.stepsToTop()) {
      left -= cost;
      if (left < 0) break;
      planned.set(id, lv + 1);
    }
    return [...planned].map(([id, lv]) => ({ id, uplv: lv - this.getSkillLv(id) })).toSorted((a, b) => a.id - b.id);
  }
  /** Items that bring every rune as far as the role's level lets it rise. */
  getUpAllSkillCost(): number {
    return [...this.stepsToTop()].reduce((sum, { cost }) => sum + cost, 0);
  }

  private *stepsToTop(): Generator<Step> {
    const runes = this.getActFuyinDatas();
    for (let lv = this.getMinActFuyinLv(); lv < maxLv(); lv++) {
      for (const { skill_id: id, skill_lv } of runes) {
        const cost = FuyinCfg.ins().getSkillUpCost(id, lv);
        if (skill_lv <= lv && cost !== undefined) yield { id, lv, cost };
      }
    }
  }
}

/** The top level of runes: that of the role. */
const maxLv = (): number => Math.min(RoleMgr.ins().getLv(), FuyinCfg.ins().getFuyinUpCostCnt());
