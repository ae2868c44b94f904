/*
 * Draws one kind of talisman in a list that the tempering and sealing pages can share. The entry
 * holds only the kind, the choice and the page; what is worn and whether a badge is lit are looked
 * up at each draw. An empty look is laid down first and then covered by the worn talisman, if
 * there is one.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { show } from '../../../common/item/cellParts';
import { setGrey } from '../../../common/uiTouch';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';
import { XiuchanMgr } from '../xiuchan/XiuchanMgr';
import { XiuchanUtil } from '../xiuchan/XiuchanUtil';
import { EMPTY } from './FuzhouSlotCell';
import { Dot_Qiangzhou, Dot_Zhouyin, Tab_Qiangzhou } from './tabs';
import { XiuchanFuzhouBagMgr } from './XiuchanFuzhouBagMgr';

export interface FuzhouTypeEntry {
  /** The kind of talisman. */
  id: number;
  /**
   * Fixed when the entry is built, so moving the choice takes new entries.
   */
  sel: boolean;
  /** The page that the list is on. */
  tabType: number;
}

/** A kind of talisman whose worn one can be tempered or sealed. */
export class XiuchanFuzhouItem05_IR extends ItemRenderer<FuzhouTypeEntry> {
  declare iconImg: Image;
  declare baseImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare focusImg: Image;
  declare dotImg: Image;

  static toScrollerItemData(id: number, sel: boolean, tabType: number): FuzhouTypeEntry {
    return { id, sel, tabType };
  }
  override dataChanged(): void {
    const { id, sel, tabType } = this.data;
    const equipId = XiuchanMgr.ins().getFuzhouEquipIdByType(id);
    this.iconImg.source = XiuchanCfg.ins().getFuzhouIconUrlByType(id);
    // The empty base and frame come first because `initFuzhouItem` is skipped when nothing is
    // worn. Without them a reused row would keep the frame of its last talisman.
    this.baseImg.source = EMPTY.base;
    this.bgImg.source = EMPTY.frame;
    const itemId = XiuchanFuzhouBagMgr.ins().getItemId(equipId);
    if (itemId) XiuchanUtil.initFuzhouItem(this, itemId, false);
    // With no worn talisman the id is falsy, and the icon of the kind stays but turns grey.
    setGrey(this.iconImg, !equipId);
    show(sel, this.focusImg);
    show(false, this.nameLabel);
    // The page picks the badge: 632 asks for badge 7 of this kind, and any other page for badge 8.
    show(DotUtil.isXiuchanDotActive(tabType === Tab_Qiangzhou ? Dot_Qiangzhou : Dot_Zhouyin, id), this.dotImg);
  }
}
