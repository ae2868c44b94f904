/*
 * Draws one bond as a list row: its bonuses, the cards it needs and whether it can be activated.
 * The row's data is just the bond id; texts come from TujianCfg and progress from TujianMgr
 * whenever the data changes. A tap on the button sends the activation request, and the row itself
 * changes no state.
 */
import { PanelRow } from '../../../app/PanelRow';
import { goal } from '../../../common/claim/GoalLine';
import { showClaim } from '../../../common/claim/showClaim';
import { show } from '../../../common/item/cellParts';
import { initTujianCardItem2 } from '../../../common/item/uiTujianCell';
import { setGrey } from '../../../common/uiTouch';
import { NetMsg_TUJIAN_TuJianJibanActive } from '../../../ids/netMessages';
import { type Button, Component, type Image, type Label, type Parts } from '../../../platform/ui/controls';
import { TujianCfg } from './TujianCfg';
import { TujianMgr } from './TujianMgr';

/** A small card. */
export class TujianSmallCell extends Component {
  declare baseImg: Image;
  declare bgImg: Image;
  declare iconImg: Image;
  declare nameLabel: Label;
}

/** A bond between cards. */
export class TujianJibanItem_IR extends PanelRow<number> {
  declare titleLabel: Label;
  declare hpLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare fcLabel: Label;
  declare activeBtn: Button;
  declare hasActiveImg: Image;
  declare dotImg: Image;
  declare cardItemList: Parts<TujianSmallCell, 4>;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // The id is read at the tap, not when the handler is bound, so the request fits the bond the
    // row shows at that moment.
    this.bindTap(this.activeBtn, () => this.requestOnce(NetMsg_TUJIAN_TuJianJibanActive, { id: this.data }));
  }
  override dataChanged(): void {
    const id = this.data;
    const cfg = TujianCfg.ins();
    const mgr = TujianMgr.ins();
    this.titleLabel.text = cfg.getJibanName(id);
    this.hpLabel.text = `+${cfg.getJibanHp(id)}`;
    this.atkLabel.text = `+${cfg.getJibanAtk(id)}`;
    this.defLabel.text = `+${cfg.getJibanDefense(id)}`;
    this.fcLabel.text = `+${cfg.getJibanFc(id)}`;
    // Treats the bond as a goal of 1 with progress 0 or 1. canJibanActive turns false again once
    // the bond is active, so the third argument is needed to tell an active bond from one that
    // still lacks cards.
    const state = goal(Number(mgr.canJibanActive(id)), 1, mgr.isJibanActive(id));
    showClaim({ draw: this.activeBtn, taken: this.hasActiveImg, dot: this.dotImg }, state);
    this.refreshCards();
  }
  private refreshCards(): void {
    const cards = TujianCfg.ins().getJibanTujianIds(this.data);
    // The skin has four cells. A bond of two cards fills the first two and hides the others; a
    // fifth card would have no cell.
    this.cardItemList.forEach((cell, i) => {
      show(i < cards.length, cell);
      if (cards[i] === undefined) return;
      initTujianCardItem2(cards[i], cell);
      // Set for active and inactive cards alike, so a cell drawn earlier for another card does not
      // keep its grey.
      setGrey(cell.iconImg, !TujianMgr.ins().isTujianActive(cards[i]));
    });
  }
}
