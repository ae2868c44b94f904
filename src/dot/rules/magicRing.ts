import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { MagicCfg } from '../../growth/magic/magic/MagicCfg';

export const reg_magicUI_subRingUI = (): DotRow[] =>
  MagicCfg.ins()
    .getMagicRingIds()
    .map((id) => comp(DotUtil.genMagicDotType(id, 2), 'reg_magicUI_subRingUI_comp', id));
export const reg_magicUI_subRingUI_comp = (id: number): DotRow[] => [
  dot('Dot_magicUI_subRingUI_upgrade', DotUtil.genMagicDotType(id, 5), id),
  dot('Dot_magicUI_subRingUI_active', DotUtil.genMagicDotType(id, 4), id),
  dot('Dot_magicUI_subRingUI_upstage', DotUtil.genMagicDotType(id, 6), id),
  dot('Dot_magicUI_subRingUI_light', DotUtil.genMagicDotType(id, 7), id),
];
