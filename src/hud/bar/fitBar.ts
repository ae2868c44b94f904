import { UILayerParam } from '../../boot/UILayerParam';
import { fitScreen, move, scale } from '../fit';
import type { BarParts } from './BarParts';

/** Bands go over the whole width and share what is more of it; the rest stays in the middle or at the lower edge. */
export function fitBar(bar: BarParts): void {
  fitScreen(
    (more) => widen(bar, more),
    (more) => move('y', more, bar.bottomSysGrp, bar.expGrp),
  );
}

function widen(bar: BarParts, more: number): void {
  const { LOGIC_WIDTH, DEF_LOGIC_WIDTH, LOGIC_WIDTH_LT_DEF } = UILayerParam;
  const bands = [bar.moneyGrp, bar.moneyGrpBgImg, bar.bottomSysGrp, bar.bottomSysGrpBgImg, bar.expGrp, bar.expBar, bar.expLabel];
  for (const band of bands) band.width = LOGIC_WIDTH;
  const third = more / 3;
  for (const part of [bar.coinGrp, bar.coinBgImg, bar.goldGrp, bar.goldBgImg, bar.goldbindGrp, bar.goldbindBgImg]) part.width += third;
  move('x', third, bar.goldGrp, bar.coinAddImg, bar.goldAddImg);
  move('x', 2 * third, bar.goldbindGrp);
  if (LOGIC_WIDTH_LT_DEF) scale(LOGIC_WIDTH / DEF_LOGIC_WIDTH, bar.bottomSysCenterGrp);
  else move('x', more / 2, bar.bottomSysCenterGrp);
}
