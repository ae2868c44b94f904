import { ItemSrcLongUI } from '../../common/source/ItemSrcLongUI';

/** Where the item can be got that raises the star of a xiantong. */
export class XiantongStarItemSourceUI extends ItemSrcLongUI {
  override readonly pskinName = 'xiantongStarItemSourceUISkin';
}
