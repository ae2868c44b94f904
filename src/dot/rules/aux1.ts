import { AuxDotTypeMgr } from '../../app/dot/AuxDotTypeMgr';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { FuncMgr } from '../../app/FuncMgr';
import { anyReady } from '../../common/claim/GoalLine';
import { canRaise } from '../../common/growth/Line';
import { BagMgr } from '../../common/item/BagMgr';
import type { AuxBaseMgr } from '../../growth/aux1/AuxBaseMgr';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AUX_EQUIPMENT_PART_LIST, isOfTiannv } from '../../growth/aux1/auxTypes';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { awakeStep, canAwake, canUpgrade, skillLine } from '../../growth/aux1/lineSteps';
import { stageRewards } from '../../growth/aux1/stageRewards';
import { TiannvUtil } from '../../growth/aux1/tiannv/TiannvUtil';
import { skinLine } from '../../role/skin/SkinLine';
import * as Aux from '../../ids/auxTypes';
import * as Event from '../../ids/dotEvents';
import { Func_AuxAwake } from '../../ids/functions';

const funcOf = (auxType: number): number => AuxUtil.auxType2FuncId(auxType);
const lineOf = (auxType: number): AuxBaseMgr => AuxMgr.ins().getMgr(auxType);

export const Dot_subAuxUI_upBtn = rule((auxType: number) => ({
  func: funcOf(auxType),
  events: [Event.DotEvent_AuxUpgrade, Event.DotEvent_PlayerUpgrade, Event.DotEvent_CoinChange, Event.DotEvent_BagItemChange],
  test: () => canUpgrade(auxType),
}));
export const Dot_subAuxUI_pillBtn = rule((auxType: number) => {
  const pill = lineOf(auxType).getPillItemId();
  return { func: funcOf(auxType), items: [pill], test: () => BagMgr.ins().getItemCountByItemId(pill) > 0 };
});
export const Dot_subAuxUI_equipBtn = rule((auxType: number) => ({
  func: funcOf(auxType),
  events: [Event.DotEvent_AuxUpgrade, Event.DotEvent_EquipBagChange],
  own: [auxType],
  test: () => AUX_EQUIPMENT_PART_LIST.some((part) => lineOf(auxType).canEquipable(part)),
}));
export const Dot_subAuxUI_skinBtn = rule((auxType: number) => {
  const line = skinLine(auxType);
  const skins = line.cfg.getAllSkinCnfIds();
  return {
    func: funcOf(auxType),
    events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_AuxUpgrade],
    own: [auxType],
    items: skins.map((skinId) => line.cfg.getSkinItemId(skinId)),
    test: () => skins.some((skinId) => line.isLit(skinId)),
  };
});
export const Dot_subAuxUI_upRewardBtn = rule((auxType: number) => ({
  events: [Event.DotEvent_AuxUpgrade, Event.DotEvent_AuxUpgradeGift],
  test: () => anyReady(stageRewards(auxType)),
}));
export const Dot_subAuxUI_skillComp = rule((auxType: number, skillId: number) => ({
  events: [Event.DotEvent_AuxUpgrade, Event.DotEvent_AuxUpgradeSkill],
  items: [lineOf(auxType).getUpgradeSkillItemId()],
  own: [auxType, skillId],
  refuse: () => !FuncMgr.ins().isFuncOpen(funcOf(auxType)),
  test: () => canRaise(skillLine(auxType), skillId),
}));
export const Dot_AuxAwakeUI_upstarBtn = rule((auxType: number) => ({
  events: [
    Event.DotEvent_AuxAwakeBreak,
    Event.DotEvent_AuxAwakeUpgradeStar,
    Event.DotEvent_PlayerUpgrade,
    Event.DotEvent_BagItemChange,
    Event.DotEvent_AuxUpgrade,
  ],
  test: () => AuxUtil.isAwakeOpen(auxType) && !awakeStep(auxType).breaks && canAwake(auxType),
}));
export const Dot_AuxAwakeUI_breakBtn = rule((auxType: number) => ({
  func: Func_AuxAwake,
  events: [Event.DotEvent_AuxAwakeBreak, Event.DotEvent_AuxAwakeUpgradeStar, Event.DotEvent_PlayerUpgrade, Event.DotEvent_BagItemChange],
  test: () => awakeStep(auxType).breaks && canAwake(auxType),
}));

/** The panel that every line of the family has. */
export function reg_subAuxUI(auxType: number): DotRow[] {
  const types = AuxDotTypeMgr.ins().getAuxDotType(auxType);
  if (!types) return [];
  return [
    dot('Dot_subAuxUI_upBtn', types.sub_aux_ui_up_btn, auxType),
    comp(types.sub_aux_ui_awake_btn, 'reg_subAuxUI_AuxAwakeUI_dots', auxType),
    dot('Dot_subAuxUI_pillBtn', types.sub_aux_ui_pill_btn, auxType),
    ...skillDots(auxType, [types.sub_aux_ui_skill_comp1, types.sub_aux_ui_skill_comp2, types.sub_aux_ui_skill_comp3, types.sub_aux_ui_skill_comp4]),
    dot('Dot_subAuxUI_equipBtn', types.sub_aux_ui_equip_btn, auxType),
    dot('Dot_subAuxUI_skinBtn', types.sub_aux_ui_skin_btn, auxType),
    dot('Dot_subAuxUI_upRewardBtn', types.sub_aux_ui_upreward_btn, auxType),
  ];
}
/** The first four skills have a slot with a badge. */
function skillDots(auxType: number, slots: readonly number[]): DotRow[] {
  if (isOfTiannv(auxType)) {
    return TiannvUtil.getSkillIds(auxType)
      .slice(0, slots.length)
      .map((skillId, i) => dot('Dot_subAuxTiannvUI_skillComp', slots[i], skillId));
  }
  const skillIds = AuxMgr.ins().getMgr(auxType).getSkillIds().slice(0, slots.length);
  return skillIds.map((skillId, i) => dot('Dot_subAuxUI_skillComp', slots[i], auxType, skillId));
}
export function reg_subAuxUI_AuxAwakeUI_dots(auxType: number): DotRow[] {
  const types = AuxDotTypeMgr.ins().getAuxDotType(auxType)!;
  return [dot('Dot_AuxAwakeUI_upstarBtn', types.sub_aux_ui_upstar_btn, auxType), dot('Dot_AuxAwakeUI_breakBtn', types.sub_aux_ui_break_btn, auxType)];
}
export const reg_godUI_jingling = (): DotRow[] => reg_subAuxUI(Aux.AuxType_jingling);
export const reg_godUI_shenbing = (): DotRow[] => reg_subAuxUI(Aux.AuxType_shenbing);
