/*
 * Shows one book that may be spent and turns its tick into an entry in the selection kept by
 * XianTongMiJiMgr. A new tick first has to pass whyNot; a book of lower quality is then taken at
 * once, a better one after the player has agreed. Each accepted change goes through setChosen,
 * which alters the shared selection before it sends the local message, so listeners read the new
 * state.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import type { BagItem } from '../../../common/item/records';
import { openPanel } from '../../../common/openPanel';
import { confirm } from '../../../common/tip/confirm';
import * as UIUtil from '../../../common/UIUtil';
import { LocalMsg_XIANTONG_MijiUpgradeSelChange } from '../../../ids/localMessages';
import { Panel_XiantongMijiTipUI } from '../../../ids/panels';
import { Ev_Change } from '../../../platform/events';
import type { CheckBox, Image, Label } from '../../../platform/ui/controls';
import { XianTongBagMgr } from '../XianTongBagMgr';
import { XianTongMiJiMgr } from '../XianTongMiJiMgr';
import { bookName } from './books';
import { XiantongMijiCfg } from './XiantongMijiCfg';

export interface MijiMaterial {
  item: BagItem;
  /**
   * Read when the row is drawn; setChosen changes the selection in the manager, not this flag.
   */
  sel: boolean;
  /** The book that would take it in, and for how many it has places. */
  bookUId: number;
  places: number;
}

/** A book that can be spent on raising another one. */
export class MijiUpgradeItem_IR extends PanelRow<MijiMaterial> {
  /** From this quality on the player is asked. */
  static readonly ONEKEY_UPGRADE_EX_QUALITY = 4;
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare lvLabel: Label;
  declare nameLabel: Label;
  declare expLabel: Label;
  declare selBtn: CheckBox;

  protected override onUIComplete(): void {
    this.bindTap(this.iconImg, () => openPanel(Panel_XiantongMijiTipUI, { bookUId: this.data.item.id }), false);
    this.selBtn.on(Ev_Change, () => this.choose());
  }
  override dataChanged(): void {
    const { item, sel } = this.data;
    UIUtil.initXiantongMijiItem(this, item.itemId, item.lv);
    this.nameLabel.text = bookName(item);
    this.nameLabel.textColor = UIUtil.getQualityColorDCBG(item.quality);
    this.expLabel.htmlText = SN.GS('xiantong_provide_exp_tip').replace('EXP', String(XiantongMijiCfg.ins().getProvideExp(item.id)));
    this.selBtn.selected = sel;
  }

  private choose(): void {
    const { data } = this;
    if (!this.selBtn.selected) return setChosen(data, false);
    const refusal = whyNot(data);
    // Quality 3 goes in without a question, quality 4 and above go on to ask.
    if (!refusal && data.item.quality < MijiUpgradeItem_IR.ONEKEY_UPGRADE_EX_QUALITY) return setChosen(data, true);
    // The box has already ticked itself by now, so the tick is taken back until the book is really
    // chosen.
    this.selBtn.selected = false;
    if (refusal) SN.AMTK(refusal);
    else this.ask(data);
  }
  /** By the time of the answer the row may show another book; the panel draws the ticks. */
  private ask(data: MijiMaterial): void {
    const { itemId, lv, quality } = data.item;
    const name = UIUtil.fontTag(UIUtil.getQualityColorLCBGStr(quality), `${XiantongMijiCfg.ins().getMijiName(itemId)}+${lv}`);
    const confirmFunc = (): void => {
      // Tested again, because the selection may have grown while the question was open and the
      // last place may be taken.
      if (!whyNot(data)) setChosen(data, true);
    };
    confirm({ msg: SN.GS('xiantong_miji_upgrade_tip').replace('NAME', () => name), confirmFunc });
  }
}

/** The key of what speaks against one more book. */
function whyNot({ bookUId, places }: MijiMaterial): string {
  const cfg = XiantongMijiCfg.ins();
  const mgr = XianTongMiJiMgr.ins();
  // A book that is not in the bag counts as level 0 here.
  if ((XianTongBagMgr.ins().getLv(bookUId) ?? 0) >= cfg.getMaxLv()) return 'xiantong_miji_max_lv';
  // Counts what is already selected, not the book in question: with 300 in the book, 200 selected
  // and a limit of 500 the next one is refused, while at 499 one more is let in even if it goes
  // beyond the limit.
  if (cfg.getTotalExp(bookUId) + mgr.getSelExp() >= cfg.getTotalExp(bookUId, true)) return 'xianotng_miji_select_max_tip';
  return mgr.getSelCount() >= places ? 'xiantong_miji_places_full' : '';
}
function setChosen({ item }: MijiMaterial, sel: boolean): void {
  if (sel) XianTongMiJiMgr.ins().addUpgradeSelId(item.id);
  else XianTongMiJiMgr.ins().delUpgradeSelId(item.id);
  SN.DLM(LocalMsg_XIANTONG_MijiUpgradeSelChange);
}
