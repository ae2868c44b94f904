/*
 * Adds up health, attack and defence over the souls of the table and turns the three totals into
 * one capacity. A soul without an entry in XiulianMgr is counted at layer 0.
 */
import { fcOfEach } from '../../common/growth/fcSums';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import { soulTitleUrl } from './soulTitles';
import { XiulianCfg } from './XiulianCfg';
import { XiulianMgr } from './XiulianMgr';

export class XiulianUtil {
  static getSoulUrl = soulTitleUrl;

  /** The capacity of all souls. */
  static calFc(): number {
    const cfg = XiulianCfg.ins();
    const mgr = XiulianMgr.ins();
    // The getters arrive without their object, so they must remain arrow fields.
    const total = (of: (id: number, layer: number, exp: number) => number): number =>
      cfg.getAllIds().reduce((sum, id) => sum + of(id, mgr.getChong(id), mgr.getExp(id)), 0);
    return fcOfEach([
      [AttrType_Hp, total(cfg.getHp)],
      [AttrType_Atk, total(cfg.getAtk)],
      [AttrType_Defense, total(cfg.getDef)],
    ]);
  }
}
