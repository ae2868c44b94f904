import { AuxDotTypeMgr } from '../../app/dot/AuxDotTypeMgr';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { TiannvUtil } from '../../growth/aux1/tiannv/TiannvUtil';
import * as Aux from '../../ids/auxTypes';

const tiannvKinds: readonly number[] = [Aux.AuxType_tiannv, Aux.AuxType_xianqi, Aux.AuxType_huanian, Aux.AuxType_lingqi];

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
  if (tiannvKinds.includes(auxType)) {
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
