import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { MagicCfg } from '../../growth/magic/magic/MagicCfg';
import { MagicPowerCfg } from '../../growth/magic/magic/MagicPowerCfg';
import { MagicPowerMgr } from '../../growth/magic/magic/MagicPowerMgr';
import { XiuchanCfg } from '../../growth/magic/xiuchan/XiuchanCfg';

export const reg_magicUI_subZhenfaUI = (): DotRow[] =>
  MagicCfg.ins()
    .getMagicZhenfaIds()
    .map((id) => dot('Dot_magicUI_subZhenfaUI_upgrade', DotUtil.genMagicDotType(id, 1), id));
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
/** A badge for each kage over those of its points, whose rule knows its own number. */
export const reg_magicUI_subPowerUI = (): DotRow[] => [
  dot('Dot_Magic_subPower_canUpgrade'),
  comp(
    1302,
    MagicPowerCfg.ins()
      .getKageIds()
      .map((kage) => comp(MagicPowerMgr.ins().getKageDotType(kage), pointDots(kage))),
  ),
];
const pointDots = (kage: number): DotRow[] =>
  MagicPowerCfg.ins()
    .getPointIds()
    .map((point) => dot('Dot_Magic_subPower_kagePointCanUpgrade', kage, point));

export const reg_mainTownUI_xiuchanUI_subXiuchanUI_tizhiUI = (): DotRow[] => {
  const tizhi = XiuchanCfg.ins().getAllTizhiIds();
  return [
    ...tizhi.map((id) => dot('Dot_xiuchanUI_subXiuchanUI_tizhiUI_active', DotUtil.genXiuchanDotType(4, 3, id), id)),
    ...tizhi.map((id) => dot('Dot_xiuchanUI_subXiuchanUI_tizhiUI_upgrade', DotUtil.genXiuchanDotType(4, 4, id), id)),
  ];
};

/** Each part adds its own badges. */
export const reg_magicDeviceUI_subStarUI = [
  dot('Dot_magicDeviceUI_subStarUI_buildBtn_draw'),
  dot('Dot_magicDeviceUI_subStarUI_buildUI_resolveUI_draw'),
];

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
