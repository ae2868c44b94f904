import { fcOfMerged } from '../../common/growth/fcSums';
import { sumOneAttr } from '../../common/growth/levelSums';
import { GREEN_COLOR1, RED_COLOR1 } from '../../common/uiColors';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import type { Label } from '../../platform/ui/controls';
import { selfUserInfo, type UserInfo } from '../../role/UserInfo';
import { MarryCfg } from './MarryCfg';
import { MarryMgr } from './MarryMgr';

/** The first kinds of marriage whose house gives defense, and attack. */
const DEFENSE_FROM = 2;
const ATK_FROM = 4;

export class MarryUtil {
  /** What the house gives of an attribute: all levels up to `lv`, and the steps made in them; `exp` is that of the last one. */
  static calcHouseTotalAttrVal(lv: number, attrType: number, exp: number): number {
    const cfg = MarryCfg.ins();
    return sumOneAttr(
      { from: 1, level: lv, exp, need: (level) => cfg.getHouseUpgradeExp(level), step: MarryCfg.UPGRADE_EXP, steps: 'whole' },
      (level) => cfg.getHousePerAttrValByType(level, attrType),
      (level) => cfg.getHouseAttrValByType(level, attrType),
    );
  }
  static calcHouseTotalHp = (lv: number, exp: number): number => MarryUtil.calcHouseTotalAttrVal(lv, AttrType_Hp, exp);
  static calcHouseTotalAtk = (lv: number, exp: number): number => MarryUtil.calcHouseTotalAttrVal(lv, AttrType_Atk, exp);
  static calcHouseTotalDefense = (lv: number, exp: number): number => MarryUtil.calcHouseTotalAttrVal(lv, AttrType_Defense, exp);

  static canActiveDefenseAttr = (kind: number): boolean => kind >= DEFENSE_FROM;
  static canActiveAtkAttr = (kind: number): boolean => kind >= ATK_FROM;

  /** The capacity of what the house gives under the best kind of marriage so far. */
  static calcHouseTotalFc(lv: number, exp: number): number {
    return MarryUtil.houseFc(MarryMgr.ins().getMaxMarryId(), lv, exp);
  }
  /** The capacity that the house gives for a kind of marriage. */
  static houseFc(kind: number, lv: number, exp: number): number {
    return fcOf(lv, exp, { hp: true, atk: MarryUtil.canActiveAtkAttr(kind), defense: MarryUtil.canActiveDefenseAttr(kind) });
  }
  /** The capacity that the house gains if the marriage is raised to this kind. */
  static calcDecorateUpFc(kind: number): number {
    const mgr = MarryMgr.ins();
    const now = mgr.getMarryId();
    const gains = {
      atk: now >= 1 && now < ATK_FROM && MarryUtil.canActiveAtkAttr(kind),
      defense: now === 1 && MarryUtil.canActiveDefenseAttr(kind),
    };
    return fcOf(mgr.getHouseLv(), mgr.getHouseExp(), { hp: false, ...gains });
  }

  /** Both partners in the order in which they stand. */
  static inPlaces(mate: UserInfo): readonly [left: UserInfo, right: UserInfo] {
    return MarryMgr.ins().getMarrySelfPos() === 1 ? [selfUserInfo(), mate] : [mate, selfUserInfo()];
  }
  /** How often the player may still marry, out of once. */
  static showRemainder(label: Label): void {
    const remainder = MarryMgr.ins().getMarryRemainder();
    label.text = `${remainder}/1`;
    label.textColor = remainder > 0 ? GREEN_COLOR1 : RED_COLOR1;
  }
}

function fcOf(lv: number, exp: number, counts: { hp: boolean; atk: boolean; defense: boolean }): number {
  return fcOfMerged([
    [AttrType_Hp, counts.hp ? MarryUtil.calcHouseTotalHp(lv, exp) : 0],
    [AttrType_Atk, counts.atk ? MarryUtil.calcHouseTotalAtk(lv, exp) : 0],
    [AttrType_Defense, counts.defense ? MarryUtil.calcHouseTotalDefense(lv, exp) : 0],
  ]);
}
