import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { FlyHuashenCfg } from '../../growth/fly/huashen/FlyHuashenCfg';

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
