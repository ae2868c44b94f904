/*
 * Hands `fitScreen` one callback for extra width and one for extra height, which stretch or shift
 * the parts of the town.
 */
import { fitScreen, lowerBackdrop, move, shrinkIfLow, widenBackdrop } from '../fit';
import type { TownParts } from './TownParts';

/** The picture grows with the screen; the lower buttons go with its edge. */
export function fitTown({ townGrp, townBgGrp, blackBgImg, bottomSysGrp, topSysGrp, topSysScroller, topSysBgImg, leftSysGrp }: TownParts): void {
  const widen = (more: number): void => {
    for (const node of [topSysScroller, topSysBgImg]) if (node) node.width += more;
    widenBackdrop(blackBgImg, townGrp, townBgGrp);
    // Half of the extra width keeps the row centred: 100 more moves it by 50.
    move('x', more / 2, bottomSysGrp);
  };
  const heighten = (more: number): void => {
    move('y', more, bottomSysGrp);
    lowerBackdrop(more, townGrp, townBgGrp);
    shrinkIfLow(topSysScroller ?? topSysGrp, leftSysGrp);
  };
  fitScreen(widen, heighten);
}
