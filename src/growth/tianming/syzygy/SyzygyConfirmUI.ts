/*
 * Puts a question about spending an item to the player and passes the answer to the functions in
 * the panel's data. `toConfirmData` builds that data with defaults, and `initCommon` binds the two
 * buttons and hides whatever the data leaves out.
 */
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { SOURCES_OF_GROWTH_ITEMS } from '../../../common/source/sources';
import { type Answers, QuestionPanel } from '../../../common/tip/QuestionPanel';
import { getTitleStr } from '../../../common/uiFormat';
import { Panel_ItemSource } from '../../../ids/panels';
import type { Button, CheckBox, Label } from '../../../platform/ui/controls';

interface ConfirmData extends Answers {
  /** The question, as markup. */
  msg: string;
  /** The word of the title. */
  title: string;
  /** The item that the step takes; the panel has a link to more of it. */
  itemId?: number | null;
  itemSrcType: number;
}

/** Asks before a step that takes an item. */
export class SyzygyConfirmUI extends QuestionPanel<ConfirmData> {
  readonly pskinName = 'syzygyConfirmUISkin';
  declare bgComp: BgComp;
  declare titleLabel: Label;
  declare msgLabel: Label;
  declare itemNameLabel: Label;
  declare srcLabel: Label;
  declare cancelBtn: Button;
  declare confirmBtn: Button;
  declare noTipCheck: CheckBox;

  /**
   * Only the message is required. The defaults leave the title and item out and offer no box for
   * skipping later questions, so callers that want these must set them here or on the result.
   */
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

  protected get answerBtns(): readonly Button[] {
    return [this.confirmBtn, this.cancelBtn];
  }
  protected showQuestion(): void {
    this.msgLabel.htmlText = this.data.msg;
  }
  protected override initCommon(): void {
    const { title, itemId, itemSrcType, noTipFunc } = this.data;
    this.bindFrame(this.bgComp);
    // The callback is picked out of the data when the player answers, so binding the button does
    // not fix which function will run.
    this.bindTap(this.cancelBtn, () => this.answer(({ cancelFunc }) => cancelFunc));
    this.bindTap(this.confirmBtn, () => this.confirm());
    this.showQuestion();
    // An empty title leaves the label as the skin has it.
    if (title) this.titleLabel.text = getTitleStr(title);
    // The box appears only if someone takes its value; without `noTipFunc` a tick would have no
    // effect.
    show(!!noTipFunc, this.noTipCheck);
    this.noTipCheck.label = SN.GS('cur_login_no_pop');
    show(!!itemId, this.itemNameLabel, this.srcLabel);
    // An id of 0 counts as no item, just like null. The name and the link are hidden by then, so
    // there is nothing to fill or bind.
    if (!itemId) return;
    this.itemNameLabel.text = BagCfg.ins().getItemName(itemId);
    this.bindLink(this.srcLabel, () => openPanel(Panel_ItemSource, { itemId, itemSrcType }));
  }
}
