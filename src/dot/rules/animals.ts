import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { TheKunCfg } from '../../growth/god/kun/TheKunCfg';

/** The event in which the same beasts awake. */
export const reg_animalsAwakeUI_subAnimalsAwakeUI = (): DotRow[] =>
  TheKunCfg.ins()
    .getKunIds()
    .map((id) => comp(DotUtil.genAnimalsAwakeDotType(id, 4), 'reg_animalsAwakeUI_subAnimalsAwakeUI_tab', id));
export const reg_animalsAwakeUI_subAnimalsAwakeUI_tab = (id: number): DotRow[] => [
  dot('Dot_AnimalsAwakeUI_subAnimalsAwakeUI_lottery', DotUtil.genAnimalsAwakeDotType(id, 1), id),
  dot('Dot_AnimalsAwakeUI_subAnimalsAwakeUI_awake', DotUtil.genAnimalsAwakeDotType(id, 2), id),
  dot('Dot_animalsAwakeUI_subAnimalsAwakeUI_draw', DotUtil.genAnimalsAwakeDotType(id, 3), id),
];
