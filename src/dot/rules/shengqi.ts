import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { ShengqiCfg } from '../../growth/tianming/shengqi/ShengqiCfg';

const shengqi = (): number[] => ShengqiCfg.ins().getShengqiIds();
export const reg_tianmingUI_subShengqiUI = (): DotRow[] => [
  comp(1252, [dot('Dot_tianmingUI_subShengqiUI_composeBtn'), dot('Dot_tianmingUI_subShengqiUI_decomposeBtn')]),
  ...shengqi().map((id) => comp(DotUtil.genShengqiDotType(id, 1), 'reg_shengqi_up', id)),
  comp(1254, 'reg_shengqiKeyinUI'),
  comp(1253, 'reg_shengqiLingzhuUI'),
];
export const reg_shengqi_up = (id: number): DotRow[] => [
  dot('Dot_tianmingUI_subShengqiUI_up', DotUtil.genShengqiDotType(id, 3), id),
  dot('Dot_tianmingUI_subShengqiUI_active', DotUtil.genShengqiDotType(id, 2), id),
  dot('Dot_tianmingUI_subShengqiUI_shenghe', DotUtil.genShengqiDotType(id, 4), id),
];
export const reg_shengqiKeyinUI = (): DotRow[] =>
  shengqi().map((id) =>
    comp(DotUtil.genShengqiDotType(id, 6), [
      dot('Dot_tianmingUI_shengqiKeyinUI_up', DotUtil.genShengqiDotType(id, 7), id),
      dot('Dot_tianmingUI_shengqiKeyinUI_xilian', DotUtil.genShengqiDotType(id, 8), id),
    ]),
  );
