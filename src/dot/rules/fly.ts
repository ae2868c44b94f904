import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { FiveLineBookTypeList } from '../../growth/fly/book/FiveLineBookTypeList';
import { FlyHuashenCfg } from '../../growth/fly/huashen/FlyHuashenCfg';

const HUNYU_SLOTS = [1, 2, 3, 4, 5, 6];

export const reg_flyUI_subFlyHuashenUI = (): DotRow[] => [
  ...FlyHuashenCfg.ins()
    .getHuashenIds()
    .map((id) => comp(DotUtil.genHuashenDotType(id, 1), 'reg_huashen_comp', id)),
  dot('Dot_flyUI_subFlyHuashenUI_composeBtn'),
  dot('Dot_flyUI_subFlyHuashenUI_pillBtn'),
];
export const reg_huashen_comp = (id: number): DotRow[] => [
  dot('Dot_flyUI_subFlyHuashenUI_active', DotUtil.genHuashenDotType(id, 2), id),
  dot('Dot_flyUI_subFlyHuashenUI_up', DotUtil.genHuashenDotType(id, 3), id),
  dot('Dot_flyUI_subFlyHuashenUI_faqi', DotUtil.genHuashenDotType(id, 4), id),
];

export const reg_shenqiUI_subWxts = (): DotRow[] => [
  ...FiveLineBookTypeList.flatMap((type) => [
    dot('Dot_wxtsUI_dress_draw', DotUtil.getWxtsDotType(type, 1), type),
    dot('Dot_wxtsUI_upgrade_draw', DotUtil.getWxtsDotType(type, 2), type),
    dot('Dot_wxtsUI_upstar_draw', DotUtil.getWxtsDotType(type, 3), type),
  ]),
  comp(1463, [dot('Dot_subFiveLineBookMainUI_syntheticBtn')]),
];

export const reg_roleUI_fmSystemUI_subHunyuUI = (): DotRow[] => [
  ...HUNYU_SLOTS.flatMap((slot) => [
    dot('Dot_fmSystemUI_hunyuUI_slot_upgrade_draw', DotUtil.genFmSystemDotType(slot, 4), slot),
    dot('Dot_fmSystemUI_hunyuUI_slot_dress_draw', DotUtil.genFmSystemDotType(slot, 3), slot),
  ]),
  comp(1422, [comp(1423, [dot('Dot_fmSystemUI_buildUI_draw')]), comp(1425, [dot('Dot_fmSystemUI_resolveUI_draw')])]),
];
