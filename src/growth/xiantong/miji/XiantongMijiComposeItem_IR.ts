/*
 * Draws one book in a strip of books to be composed, marked when it is selected and dotted when
 * something can be done for it.
 */
import { show } from '../../../common/item/cellParts';
import type { ItemParts } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';
import { DotUtil } from '../../../app/dot/DotUtil';
import { type Image, ItemRenderer } from '../../../platform/ui/controls';
import { Dot_ComposeAny, Dot_FightAny } from './dotKinds';

/**
 * Two dots with two ways in each make four kinds, and one active kind is enough, whichever way the
 * player came.
 */
const KINDS = [Dot_ComposeAny, Dot_FightAny].flatMap(({ xiantong, arena }) => [xiantong, arena]);
/** There is something to do for the book. */
export const isMijiLit = (mijiId: number): boolean => KINDS.some((kind) => DotUtil.isXiantongMijiDotActive(mijiId, kind));

/** A book that can be made of fragments. */
export class XiantongMijiComposeItem_IR extends ItemRenderer<{ id: number; sel: boolean }> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare selImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    UIUtil.initXiantongMijiItem(this, this.data.id);
    show(this.data.sel, this.selImg);
    show(isMijiLit(this.data.id), this.dotImg);
  }
}
