import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { FiveLineBookTypeList } from '../../growth/fly/book/FiveLineBookTypeList';

export const reg_shenqiUI_subWxts = (): DotRow[] => [
  ...FiveLineBookTypeList.flatMap((type) => [
    dot('Dot_wxtsUI_dress_draw', DotUtil.getWxtsDotType(type, 1), type),
    dot('Dot_wxtsUI_upgrade_draw', DotUtil.getWxtsDotType(type, 2), type),
    dot('Dot_wxtsUI_upstar_draw', DotUtil.getWxtsDotType(type, 3), type),
  ]),
  comp(1463, [dot('Dot_subFiveLineBookMainUI_syntheticBtn')]),
];
