import { show, write } from '../../../common/item/cellParts';
import type { ItemRecord, ItemCellLike } from '../../../common/item/records';
import { initMinggeItem01, initMinggeItem02 } from '../../../common/item/uiMinggeCell';
import { type Button, Component, type Group, type Image, type Label } from '../../../platform/ui/controls';
import { minggeKind } from './MinggeBagMgr';
import { MinggeUtil } from './MinggeUtil';

/** What a cell or row has to show a mingge. */
export interface MinggeParts extends ItemCellLike {
  /** A plus in an empty part. */
  addImg?: Image;
  selImg?: Image;
  dotImg?: Image;
  starGrp?: Group;
  starLabel?: Label;
}

/** The place of one mingge on a panel. */
export class MinggeCell extends Component implements MinggeParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare cntLabel?: Label;
  declare addImg?: Image;
  declare selImg?: Image;
  declare dotImg?: Image;
  declare starGrp?: Group;
  declare starLabel?: Label;
  /** Chooses what a recipe takes, and marks what it asks for. */
  declare selBtn?: Button;
  declare requiredImg?: Image;
}

/** Draws a mingge with its level below it; without one the cell stays empty. */
export function showMingge(cell: MinggeParts, mingge?: ItemRecord): void {
  initMinggeItem02(cell);
  if (mingge) initMinggeItem01(cell, mingge.itemId, mingge.lv, minggeKind(mingge.itemId));
  show(!mingge, cell.addImg);
  write(cell.nameLabel, mingge ? `Lv.${mingge.lv}` : '');
  MinggeUtil.initGoldenMinggeStar(cell, mingge?.stage ?? 0);
}
