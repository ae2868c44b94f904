import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { ShenqiCfg } from '../../growth/god/shenqi/ShenqiCfg';

export const reg_shenqiUI_subShenqiUI = (): DotRow[] =>
  ShenqiCfg.ins()
    .getShenqiIds()
    .map((id) => comp(DotUtil.genShenqiDotType(id, 0), 'reg_shenqi', id));
export const reg_shenqi = (id: number): DotRow[] => [
  dot('Dot_shenqiUI_up', DotUtil.genShenqiDotType(id, 1), id),
  dot('Dot_shenqiUI_active', DotUtil.genShenqiDotType(id, 2), id),
  comp(DotUtil.genShenqiDotType(id, 3), 'reg_shenqi_yuanhun_comp', id),
  comp(DotUtil.genShenqiDotType(id, 6), 'reg_shenqi_shenyuan_comp', id),
  dot('Dot_shenqiUI_awake', DotUtil.genShenqiDotType(id, 9), id),
  dot('Dot_shenqiUI_jiling', DotUtil.genShenqiDotType(id, 10), id),
];
export const reg_shenqi_yuanhun_comp = (id: number): DotRow[] => [
  dot('Dot_shenqiUI_yuanhun_up', DotUtil.genShenqiDotType(id, 4), id),
  dot('Dot_shenqiUI_yuanhun_skillComp', DotUtil.genShenqiDotType(id, 5), id),
];
export const reg_shenqi_shenyuan_comp = (id: number): DotRow[] => [
  dot('Dot_shenqiUI_shenyuan_shenyuanBtn', DotUtil.genShenqiDotType(id, 7), id),
  dot('Dot_shenqiUI_shenyuan_lianshenBtn', DotUtil.genShenqiDotType(id, 8), id),
];
