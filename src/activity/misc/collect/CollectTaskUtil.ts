/*
 * Offers drawing helpers for the picture's cells: the image of a piece, and a reward cell whose
 * icon turns grey while its piece is not lit.
 */
import { initRewardItem21 } from '../../../common/item/uiItemCell';
import type { ItemCellLike } from '../../../common/item/records';
import { setGrey } from '../../../common/uiTouch';
import { puzzleImg } from './puzzleImg';

export class CollectTaskUtil {
  static readonly getPuzzleImg = puzzleImg;

  /** Shows a reward, grey while the player lacks it. */
  static initRewardItem21(cell: ItemCellLike, reward: number | readonly number[], lit: boolean): void {
    initRewardItem21(cell, reward);
    setGrey(cell.iconImg, !lit);
  }
}
