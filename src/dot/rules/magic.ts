import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { MagicCfg } from '../../growth/magic/magic/MagicCfg';
import { MagicPowerCfg } from '../../growth/magic/magic/MagicPowerCfg';
import { MagicPowerMgr } from '../../growth/magic/magic/MagicPowerMgr';

export const reg_magicUI_subZhenfaUI = (): DotRow[] =>
  MagicCfg.ins()
    .getMagicZhenfaIds()
    .map((id) => dot('Dot_magicUI_subZhenfaUI_upgrade', DotUtil.genMagicDotType(id, 1), id));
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
