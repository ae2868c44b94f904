import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { TianmingCfg } from '../../growth/tianming/tianming/TianmingCfg';

export const reg_tianmingZhenshenUI = (): DotRow[] =>
  TianmingCfg.ins()
    .getZhenshenIds()
    .map((id) =>
      comp(DotUtil.genTianmingDotType(id, 1), [
        dot('Dot_tianmingZhenshenUI_active', DotUtil.genTianmingDotType(id, 2), id),
        dot('Dot_tianmingZhenshenUI_upgrade', DotUtil.genTianmingDotType(id, 3), id),
      ]),
    );
