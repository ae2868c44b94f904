/*
 * Shows the daily reward for the role's current office level and requests it, either on a tap or
 * when the countdown runs out. Both ways end in draw, which sends the request and closes the
 * panel.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { rewardStrip } from '../../common/item/rewardStrip';
import { NetMsg_LILIAN_GuanzhiRewardDraw } from '../../ids/netMessages';
import type { Button, Label, Scroller } from '../../platform/ui/controls';
import { LilianGuanzhiCfg } from './LilianGuanzhiCfg';
import { LilianGuanzhiMgr } from './LilianGuanzhiMgr';

/** Seconds until the pay is drawn by itself. */
const DRAWS_AFTER = 5;
const HINT_GAP = 4;

/** The pay of the day. */
export class LilianGuanzhiRewardUI extends PanelUILayer {
  readonly pskinName = 'lilianGuanzhiRewardUISkin';
  declare nameLabel: Label;
  declare hintLabel: Label;
  declare tickLabel: Label;
  declare rewardScroller: Scroller;
  declare drawBtn: Button;
  private secondsLeft = DRAWS_AFTER;

  protected override initCommon(): void {
    const office = LilianGuanzhiMgr.ins();
    this.nameLabel.text = LilianGuanzhiCfg.ins().getNameByGuanzhiId(office.getGuanzhi());
    // Has to come after the name is set, because textWidth depends on that text.
    this.hintLabel.x = this.nameLabel.x + this.nameLabel.textWidth + HINT_GAP;
    // The pay goes by level, whereas the name above goes by office id; they are read from
    // different tables.
    const reward = LilianGuanzhiCfg.ins().getDailyReward(office.getLevel());
    rewardStrip(this.rewardScroller, reward, { irsn: 'reward_item01', gap: 10, centre: [5, 92, 10] });
    this.bindTap(this.drawBtn, () => this.draw());
    this.showTick();
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // With dt at 1 the label goes from (5) down to (0), and the next tick makes it -1 and draws.
    this.secondsLeft -= dt;
    if (this.secondsLeft < 0) this.draw();
    else this.showTick();
  }
  private showTick(): void {
    this.tickLabel.text = `(${Math.floor(this.secondsLeft)})`;
  }
  private draw(): void {
    NetMsgHdlr.ins().requestMsg(NetMsg_LILIAN_GuanzhiRewardDraw, undefined);
    this.close();
  }
}
