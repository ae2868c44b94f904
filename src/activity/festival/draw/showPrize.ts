import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { setRewardAuxItem } from '../../../common/item/uiAuxCell';
import { removeSparkle, sparkle } from '../../base/treasure/TreasureUtil';
import type { BoardPrize } from './drawBoard';

/** The size at which the lights have their own. */
const CELL = 84;

/** A place without a prize is hidden. */
export function showPrize(cell: ItemCell, prize: BoardPrize | undefined): void {
  show(!!prize, cell);
  removeSparkle(cell);
  if (!prize) return;
  const { id, cnt, effect, name } = prize;
  setRewardAuxItem(cell, [id, cnt]);
  if (name) cell.cntLabel.text = name;
  show(false, cell.nameLabel);
  if (effect) sparkle(cell, effect, cell.width / CELL);
}
