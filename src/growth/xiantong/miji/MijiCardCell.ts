import type { ItemCell } from '../../../common/item/ItemCell';
import { Component, type Image } from '../../../platform/ui/controls';

/** A card, face down at first. */
export class MijiCardCell extends Component {
  /** Its back. */
  declare topImg: Image;
  declare itemComp: ItemCell;
  declare selImg: Image;
}
