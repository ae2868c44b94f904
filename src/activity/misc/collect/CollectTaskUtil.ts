import { initRewardItem21 } from '../../../common/item/uiItemCell';
import type { ItemCellLike } from '../../../common/item/records';
import { setGrey } from '../../../common/uiTouch';

/** The numbers in the names of the pieces' pictures, lit and unlit. */
const pieces = [
  [16, 0],
  [17, 1],
  [18, 2],
  [19, 5],
  [20, 6],
  [21, 3],
  [22, 4],
  [24, 11],
  [27, 7],
  [26, 14],
  [25, 15],
  [23, 13],
  [28, 8],
  [29, 12],
  [30, 9],
  [31, 10],
] as const;

export class CollectTaskUtil {
  /** Of a position from 1 on; nothing is drawn outside of the picture. */
  static getPuzzleImg(position: number, lit: boolean): string {
    const piece = pieces[position - 1];
    return piece ? `137pingtu${piece[lit ? 0 : 1]}` : '';
  }
  /** What is still missing is grey. */
  static initRewardItem21(cell: ItemCellLike, reward: number | readonly number[], lit: boolean): void {
    initRewardItem21(cell, reward);
    setGrey(cell.iconImg, !lit);
  }
}
