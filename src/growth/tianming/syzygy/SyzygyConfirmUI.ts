import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { SOURCES_OF_GROWTH_ITEMS } from '../../../common/source/sources';
import { getTitleStr } from '../../../common/uiFormat';
import { underline } from '../../../common/uiTouch';
import { Panel_ItemSource } from '../../../ids/panels';
import type { Button, CheckBox, Label } from '../../../platform/ui/controls';

interface ConfirmData {
  /** Markup. */
  msg: string;
  thisObject?: unknown;
  confirmFunc?: (() => void) | null;
  cancelFunc?: (() => void) | null;
  /** A word of the titles. */
  title: string;
  /** What the step takes, with the way to more of it. */
  itemId?: number | null;
  itemSrcType: number;
  /** Gets the state of the check box. */
  noTipFunc?: ((ticked: boolean) => void) | null;
}

/** Asks before a step that takes an item. It closes before it calls back. */
export class SyzygyConfirmUI extends PanelUILayer<ConfirmData> {
  readonly pskinName = 'syzygyConfirmUISkin';
  declare bgComp: BgComp;
  declare titleLabel: Label;
  declare msgLabel: Label;
  declare itemNameLabel: Label;
  declare srcLabel: Label;
  declare noTipCheck: CheckBox;
  declare cancelBtn: Button;
  declare confirmBtn: Button;

  static toConfirmData(
    msg: string,
    thisObject?: unknown,
    confirmFunc?: ConfirmData['confirmFunc'],
    cancelFunc?: ConfirmData['cancelFunc'],
    title = '',
    itemId: ConfirmData['itemId'] = null,
    itemSrcType = SOURCES_OF_GROWTH_ITEMS,
    noTipFunc: ConfirmData['noTipFunc'] = null,
  ): ConfirmData {
    return { msg, thisObject, confirmFunc, cancelFunc, title, itemId, itemSrcType, noTipFunc };
  }

  protected override initCommon(): void {
    const { msg, title, itemId, itemSrcType, noTipFunc } = this.data;
    this.bindFrame(this.bgComp);
    this.bindTap(this.cancelBtn, () => this.answer(this.data.cancelFunc));
    this.bindTap(this.confirmBtn, () => this.confirm());
    this.msgLabel.htmlText = msg;
    if (title) this.titleLabel.text = getTitleStr(title);
    show(!!noTipFunc, this.noTipCheck);
    this.noTipCheck.label = SN.GS('cur_login_no_pop');
    show(!!itemId, this.itemNameLabel, this.srcLabel);
    if (!itemId) return;
    this.itemNameLabel.text = BagCfg.ins().getItemName(itemId);
    underline(this.srcLabel);
    this.bindTap(this.srcLabel, () => openPanel(Panel_ItemSource, { itemId, itemSrcType }));
  }
  private confirm(): void {
    const { thisObject, noTipFunc, confirmFunc } = this.data;
    const ticked = this.noTipCheck.selected;
    this.answer(() => {
      noTipFunc?.call(thisObject, ticked);
      confirmFunc?.call(thisObject);
    });
  }
  private answer(then: (() => void) | null | undefined): void {
    this.close();
    then?.call(this.data.thisObject);
  }
}
