import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_faxiang, AuxType_tianxian, AuxType_xingjun, AuxType_yijieshenmo } from '../../ids/auxTypes';

const members = (auxType: number): number[] => Aux2Mgr.ins().getCfg(auxType).getAllBaseCnfIds();

/** The armour of one member of xiantong, xingjun or tianxian. */
export const reg_armourUI = (auxType: number, typeId: number): DotRow[] =>
  ['reg_armourUI_equip', 'reg_armourUI_star', 'reg_armourUI_cuilian', 'reg_armourUI_gem'].map((builder, i) =>
    comp(DotUtil.genArmourDotType(auxType, typeId, i + 1), builder, auxType, typeId),
  );

/** Stage, star, cuilian and the gems; the last kind is the badge for composing them. */
export const reg_armourUI_equip = (auxType: number, typeId: number): DotRow[] => [
  dot('Dot_armour_upstage', DotUtil.genArmourDotType(auxType, typeId, 5), auxType, typeId),
];
export const reg_armourUI_star = (auxType: number, typeId: number): DotRow[] => [
  dot('Dot_armour_upstar', DotUtil.genArmourDotType(auxType, typeId, 6), auxType, typeId),
];
export const reg_armourUI_cuilian = (auxType: number, typeId: number): DotRow[] => [
  dot('Dot_armour_cuilian', DotUtil.genArmourDotType(auxType, typeId, 7), auxType, typeId),
];

export const reg_xingjunUI = [
  comp(1222, 'reg_xingjunUI_xingjunBtn'),
  comp(1223, 'reg_xingjunUI_upstarBtn'),
  comp(1224, 'reg_xingjunUI_shenbingBtn'),
  dot('Dot_aux2_fulingBtn', 1227, AuxType_xingjun),
];
export const reg_xingjunUI_xingjunBtn = (): DotRow[] => [
  ...members(AuxType_xingjun).flatMap((id) => [
    comp(DotUtil.genXingjunDotType(id, 1), 'reg_xingjun_up', id),
    dot('Dot_xingjun_upstage', DotUtil.genXingjunDotType(id, 3), AuxType_xingjun, id),
  ]),
  dot('Dot_aux2_pillBtn', 1226, AuxType_xingjun),
  dot('Dot_aux2_composebtn', 1225, AuxType_xingjun),
];
export const reg_xingjun_up = (id: number): DotRow[] => [
  dot('Dot_xingjun_up', DotUtil.genXingjunDotType(id, 5), AuxType_xingjun, id),
  dot('Dot_aux2_active', DotUtil.genXingjunDotType(id, 6), AuxType_xingjun, id),
  comp(DotUtil.genXingjunDotType(id, 7), 'reg_armourUI', AuxType_xingjun, id),
];
export const reg_xingjunUI_upstarBtn = (): DotRow[] =>
  members(AuxType_xingjun).map((id) => dot('Dot_xingjun_upstar', DotUtil.genXingjunDotType(id, 2), AuxType_xingjun, id));
/** The shenbing of each, and the fuling that hangs on it. */
export const reg_xingjunUI_shenbingBtn = (): DotRow[] =>
  members(AuxType_xingjun).flatMap((id) => [
    dot('Dot_xingjun_shenbing', DotUtil.genXingjunDotType(id, 4), AuxType_xingjun, id),
    comp(DotUtil.genXingjunDotType(id, 8), [
      dot('Dot_xingjun_fuling_active', DotUtil.genXingjunDotType(id, 9), AuxType_xingjun, id),
      dot('Dot_xingjun_fuling_xilian', DotUtil.genXingjunDotType(id, 10), AuxType_xingjun, id),
    ]),
  ]);

export const reg_tianxianUI_tianxianBtn = (): DotRow[] => [
  ...members(AuxType_tianxian).map((id) => comp(DotUtil.genTianxianDotType(id, 1), 'reg_tianxian_up', id)),
  dot('Dot_aux2_pillBtn', 1233, AuxType_tianxian),
  dot('Dot_aux2_composebtn', 1232, AuxType_tianxian),
  dot('Dot_tianxian_xianyuanBtn'),
];
export const reg_tianxian_up = (id: number): DotRow[] => [
  dot('Dot_tianxian_up', DotUtil.genTianxianDotType(id, 6), AuxType_tianxian, id),
  dot('Dot_aux2_active', DotUtil.genTianxianDotType(id, 5), AuxType_tianxian, id),
  comp(DotUtil.genTianxianDotType(id, 9), 'reg_armourUI', AuxType_tianxian, id),
];
export const reg_tianxianUI_xianweiBtn = (): DotRow[] =>
  members(AuxType_tianxian).map((id) => dot('Dot_tianxian_upstar', DotUtil.genTianxianDotType(id, 2), AuxType_tianxian, id));
export const reg_tianxianUI_tianziBtn = (): DotRow[] =>
  members(AuxType_tianxian).map((id) => dot('Dot_tianxian_upstage', DotUtil.genTianxianDotType(id, 3), AuxType_tianxian, id));
export const reg_tianxianUI_huahunBtn = (): DotRow[] =>
  members(AuxType_tianxian).map((id) =>
    comp(DotUtil.genTianxianDotType(id, 4), [
      dot('Dot_tianxian_huahun', DotUtil.genTianxianDotType(id, 7), AuxType_tianxian, id),
      dot('Dot_tianxian_huahun_upgrade', DotUtil.genTianxianDotType(id, 8), AuxType_tianxian, id),
      dot('Dot_tianxian_huahun_upstage', DotUtil.genTianxianDotType(id, 10), AuxType_tianxian, id),
    ]),
  );

export const reg_yijieshenmoUI = (): DotRow[] => [
  ...members(AuxType_yijieshenmo).flatMap((id) => [
    comp(DotUtil.genYijieshenmoDotType(id, 1), 'reg_yijieshenmo_up', id),
    comp(DotUtil.genYijieshenmoDotType(id, 2), [dot('Dot_yijieshenmo_skill_up', DotUtil.genYijieshenmoDotType(id, 6), AuxType_yijieshenmo, id)]),
    comp(DotUtil.genYijieshenmoDotType(id, 7), 'reg_yijieshenmo_yinghun_dots', id),
  ]),
  dot('Dot_aux2_pillBtn', 1239, AuxType_yijieshenmo),
];
export const reg_yijieshenmo_up = (id: number): DotRow[] => [
  dot('Dot_yijieshenmo_up', DotUtil.genYijieshenmoDotType(id, 4), AuxType_yijieshenmo, id),
  dot('Dot_aux2_active', DotUtil.genYijieshenmoDotType(id, 3), AuxType_yijieshenmo, id),
  dot('Dot_yijieshenmo_break', DotUtil.genYijieshenmoDotType(id, 5), AuxType_yijieshenmo, id),
];
export const reg_yijieshenmo_yinghun_dots = (id: number): DotRow[] => [
  ...Aux2Mgr.ins()
    .getCfg(AuxType_yijieshenmo)
    .getAllYingHunIds()
    .map((soul) => dot('Dot_yijieshenmo_yinghun_up', DotUtil.genYijieshenmoDotType(id, 8, soul), AuxType_yijieshenmo, id, soul)),
  comp(DotUtil.genYijieshenmoDotType(id, 9), 'reg_yijieshenmo_tactics_up_dots', id),
];

/** The four tabs of the faxiang panel: level, star, stage and books. */
const faxiang = (rule: string, kind: number) => (): DotRow[] =>
  members(AuxType_faxiang).map((id) => dot(rule, DotUtil.genFaxiangDotType(id, kind), id));
export const reg_changeProfessionUI_faxiangUI_upgrade = faxiang('Dot_faxiang_upgrade', 0);
export const reg_changeProfessionUI_faxiangUI_upstar = faxiang('Dot_faxiang_upstar', 1);
export const reg_changeProfessionUI_faxiangUI_upstage = faxiang('Dot_faxiang_upstage', 2);
export const reg_changeProfessionUI_faxiangUI_upskill = faxiang('Dot_faxiang_upskill', 3);
