import { SN } from '../../../boot/SN';
import { RoleMgr } from '../../../role/RoleMgr';
import { GodEquipCfg } from './GodEquipCfg';
import { GodEquipUtil } from './GodEquipUtil';
import type { AttrPair } from '../../../common/growth/fcSums';

/** The name of a part's piece at a level. */
export const pieceName = (part: number, lv: number): string => GodEquipCfg.ins().getUpCostName(part, lv, RoleMgr.ins().getOldProfession());
export const stageText = (stage: number): string => stage + SN.GS('jie');
/** The two base attributes, in the order of the labels. */
export const baseAttrs = (part: number, lv: number): [AttrPair, AttrPair] => [
  [GodEquipCfg.ins().getAttrType1(part), GodEquipUtil.calcFinalBaseAttrVal1(part, lv)],
  [GodEquipCfg.ins().getAttrType2(part), GodEquipUtil.calcFinalBaseAttrVal2(part, lv)],
];
