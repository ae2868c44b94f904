import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { TianmingCfg } from '../../growth/tianming/tianming/TianmingCfg';

const qishou = (): number[] => TianmingCfg.ins().getQishouIds();
export const reg_tianmingUI_subQishouUI = (): DotRow[] => [
  ...qishou().map((id) => comp(DotUtil.genTianmingDotType(id, 4), 'reg_tianming_qishou_up', id)),
  comp(1250, [dot('Dot_tianmingUI_qishouHunhuoUI_upgrade')]),
  comp(1249, 'reg_subQishouUI_shoulingUI'),
];
export const reg_tianming_qishou_up = (id: number): DotRow[] => [
  dot('Dot_tianmingUI_subQishouUI_upgrade', DotUtil.genTianmingDotType(id, 6), id),
  dot('Dot_tianmingUI_subQishouUI_upstage', DotUtil.genTianmingDotType(id, 7), id),
  dot('Dot_tianmingUI_subQishouUI_active', DotUtil.genTianmingDotType(id, 5), id),
];
export const reg_subQishouUI_shoulingUI = (): DotRow[] =>
  qishou().map((id) => dot('Dot_tianmingUI_qishouShoulingUI_upgrade', DotUtil.genTianmingDotType(id, 8), id));
