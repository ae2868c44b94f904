import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { AuxType_xingjun } from '../../ids/auxTypes';
import { members } from '../members';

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
