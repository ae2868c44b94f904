import { PbUtil } from '../../boot/PbUtil';
import { type AttrPair, fcOfMerged, totalOf } from '../../common/growth/fcSums';
import type { EquipGrowthCfg } from './EquipGrowthCfg';
import { EquipmentTypeList } from './slots';

/** How far the slots are in one way of strengthening. */
export class EquipGrowth {
  private lvs: ReadonlyMap<number, number> = new Map();
  masterLv = 0;

  constructor(readonly cfg: EquipGrowthCfg) {}

  set(lvs: readonly { ck: number; cv: number }[], masterLv: number): void {
    this.lvs = PbUtil.KvArray2Map(lvs);
    this.masterLv = masterLv;
  }
  getLv(slot: number): number {
    return this.lvs.get(slot) ?? 0;
  }
  /** The level that all slots have reached. */
  getOverallLv(): number {
    return Math.min(...EquipmentTypeList.map((slot) => this.getLv(slot)));
  }
  /** The first slot that has only the overall level. */
  getLowestSlot(): number {
    const lowest = this.getOverallLv();
    return EquipmentTypeList.find((slot) => this.getLv(slot) === lowest)!;
  }

  /** Slots from `start` on that the budget raises by one level each. The first that is too dear, or at its last level, ends the run. */
  getAffordableRun(start: number, budget: number): number[] {
    const run: number[] = [];
    for (const slot of EquipmentTypeList.slice(start - 1)) {
      const lv = this.getLv(slot);
      budget -= this.cfg.getCost(slot, lv);
      if (lv >= this.cfg.maxLv || budget < 0) break;
      run.push(slot);
    }
    return run;
  }

  getFc(): number {
    return EquipmentTypeList.reduce((sum, slot) => sum + fcOfMerged(this.attrsOf(slot)), 0);
  }
  getAttrVal(attrType: number): number {
    return EquipmentTypeList.reduce((sum, slot) => sum + totalOf(this.attrsOf(slot), attrType), 0);
  }
  /** The overall level of the next master level; at the highest one its own. */
  getMasterGoal(): number {
    return this.cfg.getMasterActiveLv(this.masterLv + 1);
  }
  getMasterFc(): number {
    return this.getMasterFcByLv(this.masterLv);
  }
  /** The capacity of a master level; above the highest one, that of the highest. */
  getMasterFcByLv(lv: number): number {
    return lv > 0 ? fcOfMerged(this.cfg.getMasterAttrs(Math.min(lv, this.cfg.maxMasterLv))) : 0;
  }
  getMasterAttrVal(attrType: number): number {
    return this.masterLv ? totalOf(this.cfg.getMasterAttrs(this.masterLv), attrType) : 0;
  }

  private attrsOf(slot: number): AttrPair[] {
    return this.cfg.getAttrs(slot, this.getLv(slot));
  }
}
