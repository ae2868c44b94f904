import * as Aux from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import { single } from '../../platform/single';

/** The badge places of one aux panel. */
export interface AuxDotType {
  sub_aux_ui_up_btn: number;
  sub_aux_ui_pill_btn: number;
  sub_aux_ui_equip_btn: number;
  sub_aux_ui_skin_btn: number;
  sub_aux_ui_upreward_btn: number;
  sub_aux_ui_skill_comp1: number;
  sub_aux_ui_skill_comp2: number;
  sub_aux_ui_skill_comp3: number;
  sub_aux_ui_skill_comp4: number;
  sub_aux_ui_upstar_btn: number;
  sub_aux_ui_break_btn: number;
  sub_aux_ui_awake_btn: number;
}

const from = (base: number): AuxDotType => ({
  sub_aux_ui_up_btn: base,
  sub_aux_ui_pill_btn: base + 1,
  sub_aux_ui_equip_btn: base + 2,
  sub_aux_ui_skill_comp1: base + 3,
  sub_aux_ui_skill_comp2: base + 4,
  sub_aux_ui_skill_comp3: base + 5,
  sub_aux_ui_skill_comp4: base + 6,
  sub_aux_ui_skin_btn: base + 7,
  sub_aux_ui_upreward_btn: base + 8,
  sub_aux_ui_upstar_btn: base + 9,
  sub_aux_ui_break_btn: base + 10,
  sub_aux_ui_awake_btn: base + 11,
});

/** The first badge of each aux type; the numbers of its other eleven follow. */
const bases: readonly (readonly [auxType: number, base: number])[] = [
  [Aux.AuxType_mount, Badge.MountUp],
  [Aux.AuxType_wing, Badge.WingUp],
  [Aux.AuxType_tongling, Badge.TonglingUp],
  [Aux.AuxType_shouhun, Badge.ShouhunUp],
  [Aux.AuxType_fazhen, Badge.FazhenUp],
  [Aux.AuxType_xianwei, Badge.XianweiUp],
  [Aux.AuxType_shenbing, Badge.ShenbingUp],
  [Aux.AuxType_jingling, Badge.JinglingUp],
  [Aux.AuxType_tiannv, Badge.TiannvUp],
  [Aux.AuxType_xianqi, Badge.XianqiUp],
  [Aux.AuxType_huanian, Badge.HuanianUp],
  [Aux.AuxType_lingqi, Badge.LingqiUp],
];

/** The badges of the aux panels, which are alike. */
export class AuxDotTypeMgr {
  static ins = single(() => new AuxDotTypeMgr());
  private readonly _aux_dottypes = new Map(bases.map(([auxType, base]) => [auxType, from(base)]));

  regAuxDotType(auxType: number, types: AuxDotType): void {
    this._aux_dottypes.set(auxType, types);
  }
  getAuxDotType(auxType: number): AuxDotType | undefined {
    return this._aux_dottypes.get(auxType);
  }
}
