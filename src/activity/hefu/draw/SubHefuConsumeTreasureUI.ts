/*
 * Shows on an activity page how many draws a player's spending has earned, and lets the player use
 * them. Each refresh reads the draws and the spent gold from the manager and the next threshold
 * from the table, so the page holds no copy that could go stale. A server message about the wheel
 * asks the playback to redraw, and a tap on the button passes through `drawOnce` to the base class
 * or ends in a tip. The activity id picks the description, the badge and the thresholds, which
 * lets one page serve several activities.
 */
import { SN } from '../../../boot/SN';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { fontTag } from '../../../common/uiRichText';
import { DrawCost_Chance } from '../../../ids/drawCosts';
import { NetMsg_ACTIVITY_onConsumeTreasureNty } from '../../../ids/netMessages';
import type { Button, Label, ProgressBar } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { act } from '../../base/act';
import { TreaBaseUI } from '../../base/draw/TreaBaseUI';
import { TreasureUtil } from '../../base/treasure/TreasureUtil';
import { HefuConsumeTreasureCfg } from './HefuConsumeTreasureCfg';
import { HefuConsumeTreasureMgr } from './HefuConsumeTreasureMgr';

const PRICE_COLOR = '059801';
/**
 * One tap turns this many times when that many draws are in hand: 9 draws turn the wheel once, 10
 * or 25 turn it ten times.
 */
const MANY = 10;
/** Scale of the light on precious prizes. */
const LIGHT = 1.1;

/** A wheel that turns for those who spend gold. */
export class SubHefuConsumeTreasureUI extends TreaBaseUI {
  declare timeTickLabel: Label;
  declare treasureBtn: Button;
  declare countLabel: Label;
  declare descLabel: Label;
  /** The gold that was spent; only skins with room for it have it. */
  declare consumeLabel?: Label;
  /** How far it is to the next draw. */
  declare progressBar?: ProgressBar;
  declare progressLabel?: Label;

  protected override readonly lightScale = (): number => LIGHT;

  private get spent(): number {
    return HefuConsumeTreasureMgr.ins().getGold();
  }
  /**
   * The threshold above the gold spent: 500 spent leads to 1000. Past the last threshold it stays
   * there, so `spent >= goal` comes to mean that no draw is left to earn, and `drawOnce` relies on
   * that.
   */
  private get goal(): number {
    return HefuConsumeTreasureCfg.ins().getNextGold(this.activityId, this.spent);
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.treasureBtn, () => this.drawOnce());
    this.countdown(
      this.timeTickLabel,
      () => act(this.activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  protected override refresh(): void {
    const { activityId, spent } = this;
    this.countLabel.text = String(HefuConsumeTreasureMgr.ins().getCount());
    if (this.consumeLabel) this.consumeLabel.text = String(spent);
    const price = fontTag(PRICE_COLOR, HefuConsumeTreasureCfg.ins().getGold(activityId));
    // The price goes in through a function, because a plain replacement string would have its
    // dollar signs read as patterns.
    this.descLabel.htmlText = SN.GS(TreasureUtil.getBottomTipStrByActivityId(activityId)).replace('PARAM1', () => price);
    this.refreshProgress();
  }
  private refreshProgress(): void {
    const { progressBar, progressLabel, goal } = this;
    // Spending can pass the last threshold, so the value is capped: 12000 spent against a goal of
    // 10000 reads 10000 / 10000.
    const value = Math.min(this.spent, goal);
    if (progressBar) withProps(progressBar, { maximum: goal, value });
    // The bar's own text would double the progress label. Both the bar and its label can be absent
    // from a skin.
    if (progressBar?.labelDisplay) progressBar.labelDisplay.visible = false;
    if (progressLabel) progressLabel.text = `${value} / ${goal}${SN.GS('gold')}`;
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_ACTIVITY_onConsumeTreasureNty, () => this.playback.redraw());
  }
  protected override regDots(): void {
    this.regDot(TreasureUtil.getDotTypeByActivityId(this.activityId), this.treasureBtn);
  }

  private drawOnce(): void {
    const count = HefuConsumeTreasureMgr.ins().getCount();
    // Without a draw in hand nothing is sent. The tip then tells two cases apart: 400 spent of 500
    // means spend more, while 10000 of a last threshold of 10000 means that all draws have been
    // given out.
    if (count > 0) this.treasure(DrawCost_Chance, count >= MANY ? MANY : 1);
    else SN.AMTK(this.spent >= this.goal ? 'hefu_consume_treasure_full_rech' : 'hefu_consume_treasure_not_enough');
  }
}
