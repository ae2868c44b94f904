import { UILayerParam } from '../../../boot/UILayerParam';
import type { BarParts } from './BarParts';

const WIDER = 1;
const TALLER = 2;

/** Bands go over the whole width and share what is more of it; the rest stays in the middle or at the lower edge. */
export function fitBar(bar: BarParts): void {
  const { ADAPT_SCREEN, SCALE_MODE, LOGIC_HEIGHT, DEF_LOGIC_HEIGHT } = UILayerParam;
  if (!ADAPT_SCREEN) return;
  if (SCALE_MODE === WIDER) widen(bar);
  if (SCALE_MODE === TALLER) for (const group of [bar.bottomSysGrp, bar.expGrp]) group.y += LOGIC_HEIGHT - DEF_LOGIC_HEIGHT;
}

function widen(bar: BarParts): void {
  const { LOGIC_WIDTH, DEF_LOGIC_WIDTH, LOGIC_WIDTH_LT_DEF } = UILayerParam;
  const more = LOGIC_WIDTH - DEF_LOGIC_WIDTH;
  const bands = [bar.moneyGrp, bar.moneyGrpBgImg, bar.bottomSysGrp, bar.bottomSysGrpBgImg, bar.expGrp, bar.expBar, bar.expLabel];
  for (const band of bands) band.width = LOGIC_WIDTH;
  const third = more / 3;
  for (const part of [bar.coinGrp, bar.coinBgImg, bar.goldGrp, bar.goldBgImg, bar.goldbindGrp, bar.goldbindBgImg]) part.width += third;
  for (const part of [bar.goldGrp, bar.coinAddImg, bar.goldAddImg]) part.x += third;
  bar.goldbindGrp.x += 2 * third;
  const { bottomSysCenterGrp: buttons } = bar;
  if (LOGIC_WIDTH_LT_DEF) buttons.scaleX = buttons.scaleY = LOGIC_WIDTH / DEF_LOGIC_WIDTH;
  else buttons.x += more / 2;
}
