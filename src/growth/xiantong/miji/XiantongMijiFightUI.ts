/*
 * Shows the players who can be fought for one fragment, and lets the player ask for others once
 * the waiting time is over. Opening the panel sends a first request; the answer is stored in
 * `MijiFightMgr` by the message handler, and its message then causes `refresh` to build a group
 * for each opponent. The number of fights left is drawn separately, because it also changes when
 * the list does not.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { stackPrizeGroups } from '../../../common/lists/PrizeGroupUI';
import { toTimeHMS } from '../../../common/timeTexts';
import * as UIUtil from '../../../common/UIUtil';
import { FightType_MijiFight } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start, LocalMsg_MIJIFIGHT_CntRecover } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import type { Button, Label, Scroller } from '../../../platform/ui/controls';
import { MijiFightMgr } from './MijiFightMgr';
import { XiantongMijiFightGroupUI } from './XiantongMijiFightGroupUI';

/** The players from whom a fragment can be won. */
export class XiantongMijiFightUI extends PanelUILayer<{ itemId: number }> {
  readonly pskinName = 'xiantongMijiFightUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_XIANTONGMIJIFIGHT_onChestFightOpponentInfoNty];
  declare bgComp?: BgComp;
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare opponentScroller: Scroller;
  declare noneLabel?: Label;
  /** Until others can be asked for. */
  declare tickLabel: Label;
  declare refreshBtn: Button;

  protected override initCommon(): void {
    const { itemId } = this.data;
    this.bindFrame(this.bgComp);
    UIUtil.initRewardItem1(this.itemComp, itemId, 1);
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(itemId));
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    this.nameLabel.textColor = UIUtil.getQualityColorDCBG(BagCfg.ins().getItemQuality(itemId));
    // The name stands in the label of the panel, so the one inside the cell is hidden.
    show(false, this.itemComp.nameLabel);
    this.bindTap(this.refreshBtn, () => this.ask(true));
    // Passing false makes the request drop the stored opponents before it is sent, so those of
    // another fragment are not offered here. The refresh button passes true and keeps the present
    // ones until the answer comes.
    this.ask(false);
  }
  /** A fight names only the opponent, so the server learns here which fragment it is about. */
  private ask(isRefresh: boolean): void {
    // Here `chestId` carries the id of the fragment, whereas the merge request uses the same name
    // for the id of a book.
    this.requestOnce(Net.NetMsg_XIANTONGMIJIFIGHT_ChestFightRefresh, { chestId: this.data.itemId, isRefresh });
  }
  protected override regNetMsgHdlrs(): void {
    // Only the count is renewed; a full `refresh` would build all groups of opponents again.
    this.addNetMsgHdlr(Net.NetMsg_XIANTONGMIJIFIGHT_onChestFightInfoNty, () => this.refreshCount());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_MijiFight]));
    this.addLocalMsgListener(LocalMsg_MIJIFIGHT_CntRecover, () => this.refreshCount());
  }

  protected override refresh(): void {
    const opponents = MijiFightMgr.ins().getOpponentInfos();
    stackPrizeGroups(
      this.opponentScroller,
      (opponents ?? []).map((info) => new XiantongMijiFightGroupUI({ info, itemId: this.data.itemId })),
    );
    // Undefined means that no answer is stored yet, an empty list that nobody was found. Only the
    // latter shows the label, so it does not appear while the request is under way.
    show(opponents?.length === 0, this.noneLabel);
    this.refreshCount();
    this.countdown(
      this.tickLabel,
      () => MijiFightMgr.ins().getNextRefreshTime(),
      (left) => {
        // The text function also switches the button, which ties both to the same remaining time:
        // with 65 left the button is off and the time is shown, at 0 it is on.
        this.refreshBtn.enabled = left <= 0;
        return left > 0 ? toTimeHMS(left) : SN.GS('xiantong_miji_fight_can_refresh');
      },
    );
  }
  private refreshCount(): void {
    this.cntLabel.text = String(MijiFightMgr.ins().getCurrentAvaiableCount());
  }
}
