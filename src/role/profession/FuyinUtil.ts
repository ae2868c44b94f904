/*
 * Sums health, attack and defence over the runes at their current levels and turns the three
 * totals into one capacity.
 */
import { fcOfEach } from '../../common/growth/fcSums';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import { FuyinCfg } from './FuyinCfg';
import { FuyinMgr } from './FuyinMgr';
import { soulTitleUrl } from './soulTitles';

export class FuyinUtil {
  static getSoulUrl = soulTitleUrl;

  /** The capacity of all runes of the role's race. */
  static calFc(): number {
    const cfg = FuyinCfg.ins();
    const total = (of: (id: number, lv: number) => number): number =>
      cfg.getAllSkillIds().reduce((sum, id) => sum + of(id, FuyinMgr.ins().getSkillLv(id)), 0);
    // The getters are handed over without their object, which works because FuyinCfg defines them
    // as arrow functions that keep their own this.
    return fcOfEach([
      [AttrType_Hp, total(cfg.getHp)],
      [AttrType_Atk, total(cfg.getAtk)],
      [AttrType_Defense, total(cfg.getDef)],
    ]);
  }
}
