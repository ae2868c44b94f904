/*
 * Runs one task's row on the guild map, from its progress to its buttons. The stage is not stored
 * but worked out from GuildMapTaskMgr at each look: still running, done with the reward waiting,
 * or done and rewarded. The constructor binds the taps once, and refresh then shows the buttons
 * that fit the stage. Taps that cost gold go through a question first, and the request to the
 * server is sent from that question's confirmation.
 */
import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import type { ItemCell } from '../../common/item/ItemCell';
import { RewardItemUtil } from '../../common/item/RewardItemUtil';
import { askWhile, type Question } from '../../common/tip/confirm';
import { GuildMapTaskCfg, MapTask_Collect } from '../../guild/activity/GuildMapTaskCfg';
import { GuildMapTaskMgr } from '../../guild/activity/GuildMapTaskMgr';
import { AttrType_GoldBind } from '../../ids/attrTypes';
import * as Net from '../../ids/netMessages';
import { Privilege_GuildTaskReset } from '../../ids/privileges';
import { Ev_Change } from '../../platform/events';
import type { Button, CheckBox, Image, Label } from '../../platform/ui/controls';
import { payGold, type Sale, sellWhile } from '../../shop/pay';
import { VipUtil } from '../../shop/recharge/VipUtil';
import type { SpecialMapOverlay } from './SpecialMapOverlay';

const AUTO_COLOR = { on: 0x68ff68, off: 0xbdbdbd };

export interface GuildTaskParts {
  nameLabel: Label;
  rewards: readonly ItemCell[];
  resetBtn: Button;
  drawBtn: Button;
  oneKeyBtn: Button;
  costImg: Image;
  costLabel: Label;
  autoCheck: CheckBox;
  autoLabel: Label;
}

/** One task of the guild's map, with its buttons to complete it for gold, draw its reward and reset it. */
export class GuildTaskRow {
  /**
   * Binds the taps and fills the reward cells but draws neither progress nor buttons, so the owner
   * has to call refresh before the row shows the task's stage.
   */
  constructor(
    overlay: SpecialMapOverlay,
    private readonly kind: number,
    private readonly parts: GuildTaskParts,
  ) {
    const { rewards, resetBtn, drawBtn, oneKeyBtn, autoCheck } = parts;
    const award = GuildMapTaskCfg.ins().getAward(kind);
    RewardItemUtil.initRewardItem(award, rewards);
    rewards.forEach((cell, i) => {
      if (cell.nameLabel) cell.nameLabel.visible = false;
      overlay.bindTap(cell.iconImg, () => RewardItemUtil.showItemDetail(award, i));
    });
    // nextReset is handed over as a function, so the stage, the cost and the resets left are
    // worked out when askWhile calls it and not when the row is built. The same holds for
    // completion below.
    overlay.bindTap(resetBtn, () => askWhile(overlay, () => this.nextReset()));
    overlay.bindTap(oneKeyBtn, () => sellWhile(overlay, () => this.completion()));
    overlay.bindTap(drawBtn, () => requestOnce(Net.NetMsg_GUILD_GuildMapTaskAward, { type: kind }));
    // Set before the listener is added, so that this starting value cannot come back through
    // setAuto as if the player had chosen it.
    autoCheck.selected = GuildMapTaskMgr.ins().isAuto(kind);
    autoCheck.on(Ev_Change, () => {
      GuildMapTaskMgr.ins().setAuto(kind, autoCheck.selected);
      this.refresh();
    });
  }
  /**
   * Nothing is redrawn here; the row keeps its look until refresh is next called.
   */
  private _reqTaskReset(): void {
    requestOnce(Net.NetMsg_GUILD_GuildMapTaskReset, { type: this.kind });
  }
  private _reqTaskOneKeyComplete(): void {
    requestOnce(Net.NetMsg_GUILD_GuildMapTaskComplete, { type: this.kind });
  }
  private progress(): { count: number; resets: number; isAwarded: boolean } {
    const mgr = GuildMapTaskMgr.ins();
    // A kind other than MapTask_Collect is counted as the monster task, so a third kind would need
    // its own branch here and in the name that refresh chooses.
    if (this.kind === MapTask_Collect)
      return { count: mgr.getCollectionCount(), resets: mgr.getCollectionReset(), isAwarded: mgr.isCollectionAward() };
    return { count: mgr.getLittleMonsterCount(), resets: mgr.getLittleMonsterReset(), isAwarded: mgr.isLittleAward() };
  }

  /**
   * With a target of 10, a count of 9 still runs. A count of 10 has ended: the reward can be drawn
   * until isAwarded is true, and after that the reset is offered.
   */
  private get runs(): boolean {
    return this.progress().count < GuildMapTaskCfg.ins().getSchedule(this.kind);
  }
  /** Done and rewarded: it may be begun anew. */
  private get isOver(): boolean {
    return !this.runs && this.progress().isAwarded;
  }

  refresh(): void {
    const cfg = GuildMapTaskCfg.ins();
    const { nameLabel, resetBtn, drawBtn, oneKeyBtn, costImg, costLabel, autoCheck, autoLabel } = this.parts;
    const { count, isAwarded } = this.progress();
    const target = cfg.getSchedule(this.kind);
    const { runs, isOver } = this;
    nameLabel.text = `${SN.GS(this.kind === MapTask_Collect ? 'guild_task_collection' : 'guild_task_mon')}(${count}/${target})`;
    oneKeyBtn.visible = autoCheck.visible = autoLabel.visible = runs;
    resetBtn.visible = isOver;
    drawBtn.visible = !runs && !isAwarded;
    // Gold is asked for completing a running task or for resetting a finished one. While the
    // reward waits to be drawn there is nothing to pay, so picture and number are hidden, though
    // the lines below still fill them.
    costImg.visible = costLabel.visible = runs || isOver;
    // The picture follows the purse: a reset is paid from AttrType_GoldBind in nextReset, whereas
    // completion names no purse.
    costImg.source = runs ? '02yuanbao' : '02bangdingyuanbao';
    // A cost that is missing leaves the label empty instead of showing the word undefined; a cost
    // of 0 is still shown as 0.
    costLabel.text = String((runs ? cfg.getCompleteCost(this.kind) : cfg.getResetCost(this.kind)) ?? '');
    autoLabel.textColor = autoCheck.selected ? AUTO_COLOR.on : AUTO_COLOR.off;
  }

  private nextReset(): Question | void {
    // Gives no question unless the task is done and rewarded, so a reset that has gone through in
    // the meantime is not offered again.
    if (!this.isOver) return;
    const cfg = GuildMapTaskCfg.ins();
    const cost = cfg.getResetCost(this.kind);
    // Resets from the table plus those of the privilege, less those used: 1 + 2 - 3 leaves 0. The
    // question is still asked then, and the refusal comes on confirming.
    const left = cfg.getResetCount(this.kind) + VipUtil.getPrivilegeParam(Privilege_GuildTaskReset) - this.progress().resets;
    const msg = SN.GS('guild_task_reset_tip')
      .replace('COST', String(cost ?? ''))
      .replace('COUNT', String(left));
    const confirmFunc = (): void => {
      // `left` is the number worked out when the question was made. With none left no gold is
      // paid; the hint depends on whether getNewPrivilegeAddCount finds further resets to be
      // gained.
      if (left <= 0) SN.AMTK(VipUtil.getNewPrivilegeAddCount(Privilege_GuildTaskReset) > 0 ? 'vip_upgrade_add_buy_cnt' : 'vip_no_buy_cnt');
      else payGold(cost, () => this._reqTaskReset(), { purse: AttrType_GoldBind });
    };
    return { msg, confirmFunc };
  }
  /**
   * Hands the price and the request to sellWhile and pays nothing itself. A missing price is blank
   * in the question but is passed on as it is, so the sale sees that it is missing.
   */
  private completion(): Sale | void {
    if (!this.runs) return;
    const price = GuildMapTaskCfg.ins().getCompleteCost(this.kind);
    const ask = SN.GS('guild_task_onekeycomplete_tip').replace('COST', String(price ?? ''));
    return { ask, price, send: () => this._reqTaskOneKeyComplete() };
  }
}
