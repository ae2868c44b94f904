import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { SyzygyCfg } from '../../growth/tianming/syzygy/SyzygyCfg';

const beasts = (rule: string, kind: number) => (): DotRow[] =>
  SyzygyCfg.ins()
    .getBeastIds()
    .map((id) => dot(rule, DotUtil.genHetiDotType(id, kind), id));
export const reg_roleUI_subEquipUI_syzygyUI_mainBtn = (): DotRow[] => [
  ...beasts('Dot_syzygyUI_subMainUI_draw', 1)(),
  ...SyzygyCfg.ins()
    .getBeastIds()
    .flatMap((id) =>
      SyzygyCfg.ins()
        .getBeastSkinIdsById(id)
        .map((skin) => dot('Dot_syzygyUI_subMainUI_skinBtn_draw', DotUtil.genHetiDotType(id, 4, skin), id, skin)),
    ),
];
export const reg_roleUI_subEquipUI_syzygyUI_hufuBtn = beasts('Dot_syzygyUI_subHufuUI_draw', 2);
export const reg_roleUI_subEquipUI_syzygyUI_fabaoBtn = beasts('Dot_syzygyUI_subFabaoUI_draw', 3);
