import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';

const HUNYU_SLOTS = [1, 2, 3, 4, 5, 6];
export const reg_roleUI_fmSystemUI_subHunyuUI = (): DotRow[] => [
  ...HUNYU_SLOTS.flatMap((slot) => [
    dot('Dot_fmSystemUI_hunyuUI_slot_upgrade_draw', DotUtil.genFmSystemDotType(slot, 4), slot),
    dot('Dot_fmSystemUI_hunyuUI_slot_dress_draw', DotUtil.genFmSystemDotType(slot, 3), slot),
  ]),
  comp(1422, [comp(1423, [dot('Dot_fmSystemUI_buildUI_draw')]), comp(1425, [dot('Dot_fmSystemUI_resolveUI_draw')])]),
];
