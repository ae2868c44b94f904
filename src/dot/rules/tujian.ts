import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';

const albumTypes = [1, 2, 3, 4, 5, 11, 12, 13, 14, 15];
export const reg_tujianUI = (): DotRow[] => [
  ...albumTypes.flatMap((type) => [
    dot('Dot_tujian_active', DotUtil.genTujianDotType(type, 0), type),
    dot('Dot_tujian_upstar', DotUtil.genTujianDotType(type, 1), type),
    dot('Dot_tujian_decompose', DotUtil.genTujianDotType(type, 2), type),
  ]),
  dot('Dot_tujianCardUI_tujianRewardBtn'),
  dot('Dot_tujianCardUI_jibanBtn'),
];
