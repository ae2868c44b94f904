import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { ShengqiCfg } from '../../growth/tianming/shengqi/ShengqiCfg';
import { SyzygyCfg } from '../../growth/tianming/syzygy/SyzygyCfg';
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
