import { UILayerParam } from '../../../boot/UILayerParam';
import { move, scale, TALLER, WIDER } from '../fit';
import type { TownParts } from './TownParts';

/** The picture grows with the screen; the lower buttons go with its edge. */
export function fitTown(town: TownParts): void {
  if (!UILayerParam.ADAPT_SCREEN) return;
  if (UILayerParam.SCALE_MODE === WIDER) widen(town);
  if (UILayerParam.SCALE_MODE === TALLER) heighten(town);
}

function widen({ townGrp, townBgGrp, blackBgImg, bottomSysGrp }: TownParts): void {
  const { LOGIC_WIDTH, DEF_LOGIC_WIDTH, LOGIC_SCALE, LOGIC_WIDTH_LT_DEF, MAX_LOGIC_WIDTH } = UILayerParam;
  scale(LOGIC_WIDTH / DEF_LOGIC_WIDTH, townGrp, townBgGrp);
  scale(LOGIC_SCALE, blackBgImg);
  move('x', (LOGIC_WIDTH - DEF_LOGIC_WIDTH) / 2, bottomSysGrp);
  if (!LOGIC_WIDTH_LT_DEF) move('y', LOGIC_WIDTH >= MAX_LOGIC_WIDTH ? 80 : 30, townGrp, townBgGrp);
}

function heighten({ townGrp, townBgGrp, bottomSysGrp, topSysGrp, leftSysGrp }: TownParts): void {
  const { LOGIC_HEIGHT, DEF_LOGIC_HEIGHT, LOGIC_HEIGHT_LT_DEF, SCREEN_OFFSET_Y } = UILayerParam;
  const more = LOGIC_HEIGHT - DEF_LOGIC_HEIGHT;
  move('y', more, bottomSysGrp);
  move('y', LOGIC_HEIGHT_LT_DEF ? more : (more + SCREEN_OFFSET_Y) / 2, townGrp, townBgGrp);
  if (LOGIC_HEIGHT_LT_DEF) scale(LOGIC_HEIGHT / DEF_LOGIC_HEIGHT, topSysGrp, leftSysGrp);
}
