/*
 * Draws single plunder attempts in two forms that share showAttempt. The component is built for
 * one attempt and fills itself once its parts are there, with a scroller for the items. The row
 * binds its taps once and fills itself again whenever it is given another attempt, using a fixed
 * number of cells.
 */
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { rewardStrip } from '../../../common/item/rewardStrip';
import * as UIUtil from '../../../common/UIUtil';
import type { Messages } from '../../../ids/messages';
import { Component, type Image, ItemRenderer, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';

export interface QuickFight {
  info: Messages['ChestFightCleanoutRes']['results'][number];
  /** Its number among the attempts, from 1. */
  infoIndex: number;
}
interface AttemptParts {
  statusImg: Image;
  failImg: Image;
  prizeComp: ItemCell;
  descLabel: Label;
}
/** How the attempt ended, and the fragment that was won. */
function showAttempt({ statusImg, failImg, prizeComp, descLabel }: AttemptParts, { info, infoIndex }: QuickFight): void {
  show(info.isSuc, statusImg, prizeComp);
  show(!info.isSuc, failImg);
  // Only the first NUM in the text is replaced, as the pattern is a plain string.
  descLabel.text = SN.GS('xiantong_miji_fight_get_reward').replace('NUM', String(infoIndex));
  // After a failure the prize cell is hidden and keeps what it held before, so it must not be
  // filled from fragmentId.
  if (info.isSuc) showItem(prizeComp, info.fragmentId, 1);
}
function showItem(cell: ItemCell, itemId: number, count: number): void {
  UIUtil.initRewardItem1(cell, itemId, count);
  // Comes after the filling, so that a name shown by it is hidden again.
  show(false, cell.nameLabel);
}

/** One attempt of a quick plunder, with all that it brought. */
export class XiantongMijiQuickFightGroupUI extends Component implements AttemptParts {
  static readonly GROUP_HEIGHT = 162;
  static readonly GROUP_SPACE = 6;
  /**
   * 162 + 6 = 168, the space to the next group included. The list of rows takes the same
   * GROUP_SPACE as its gap, so both forms stand equally far apart.
   */
  readonly groupHeight = XiantongMijiQuickFightGroupUI.GROUP_HEIGHT + XiantongMijiQuickFightGroupUI.GROUP_SPACE;
  declare statusImg: Image;
  declare failImg: Image;
  declare prizeComp: ItemCell;
  declare descLabel: Label;
  declare itemScroller: Scroller;

  constructor(private readonly attempt: QuickFight) {
    super();
  }
  override get skinName(): string {
    return 'xiantongMijiQuickFightGroupUISkin';
  }
  protected override onUIComplete(): void {
    // The attempt is fixed by the constructor, so the tap below may keep fragmentId; the row has
    // to read its data at the tap.
    const { fragmentId, itemList } = this.attempt.info;
    showAttempt(this, this.attempt);
    this.prizeComp.iconImg.aett(() => UIUtil.loadCommonItemTip(fragmentId));
    rewardStrip(
      this.itemScroller,
      itemList.map(({ itemId, count }) => [itemId, count]),
      { irsn: 'reward_item11', gap: 8 },
    );
  }
}

/** The same as a row, which has room for four items. */
export class XiantongMijiQuickFightItem1_IR extends ItemRenderer<QuickFight> implements AttemptParts {
  declare statusImg: Image;
  declare failImg: Image;
  declare prizeComp: ItemCell;
  declare descLabel: Label;
  declare itemCompList: Parts<ItemCell, 4>;

  protected override onUIComplete(): void {
    this.prizeComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.data.info.fragmentId));
    // The `!` holds because dataChanged hides a cell that has no item, which leaves nothing to
    // tap.
    this.itemCompList.forEach((cell, i) => cell.iconImg.aett(() => UIUtil.loadCommonItemTip(this.data.info.itemList[i]!.itemId)));
  }
  override dataChanged(): void {
    showAttempt(this, this.data);
    // With two items, the first two cells are filled and the other two hidden again, in case an
    // earlier attempt had used them. A fifth item would not appear.
    this.itemCompList.forEach((cell, i) => {
      const item = this.data.info.itemList[i];
      show(!!item, cell);
      if (item) showItem(cell, item.itemId, item.count);
    });
  }
}
