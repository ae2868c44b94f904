import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { AuxType_tianxian } from '../../ids/auxTypes';
import { members } from '../members';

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
