/*
 * Offers a reward for following the account and lays a scannable code over the game while the
 * reward is still locked. Each refresh derives the claim state from the manager and shows or hides
 * the code to match. A slow poll asks whether the player follows by now, and its answer leads back
 * into a refresh. The code is drawn outside the panel's own controls, so leaving the panel has to
 * take it down explicitly.
 */
import { PlatformUtil } from '../../boot/PlatformUtil';
import type { ClaimState } from '../../common/claim/GoalLine';
import type { RewardList } from '../../common/item/records';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import { Resources } from '../../platform/res/Resources';
import type { Group } from '../../platform/ui/controls';
import { MarketingActivityCfg } from './MarketingActivityCfg';
import { MarketingActivityMgr } from './MarketingActivityMgr';
import { giftState, MarketingGiftUI } from './MarketingGiftUI';

/** Seconds from one look at whether the player follows to the next. */
const LOOK_EVERY = 10;
/** The side of the code, and how far it lies from the middle of the game. */
const CODE = [138, 138, 3, 90] as const;

/** The gift for following the game's account, whose code the page shows over the game. */
export class AttendGiftUI extends MarketingGiftUI {
  readonly pskinName = 'attendGiftUISkin';
  /** The frame around the code. */
  declare codeGrp?: Group;
  protected override readonly redrawsOn = [Net.NetMsg_ACTIVITY_onFollowGiftInfoNty];
  private readonly code = PlatformUtil.makeQRCode();
  private isCodeShown = false;
  /**
   * Starting at 0 makes the first tick look at once. With ticks of 1 the value then runs from 10
   * down to 0, so the next look comes on the tenth tick after.
   */
  private nextLook = 0;

  protected override get reward(): RewardList {
    return MarketingActivityCfg.ins().getAttendReward(1);
  }
  protected override get state(): ClaimState {
    return giftState(MarketingActivityMgr.ins().isFollow(), MarketingActivityMgr.ins().isDrawFollowGift());
  }
  protected override get todo(): Group | undefined {
    return this.codeGrp;
  }
  protected override claim(): void {
    this.claimAndClose(Net.NetMsg_ACTIVITY_GetFollowGift, undefined);
  }

  protected override refresh(): void {
    super.refresh();
    // Runs after the base refresh so that it has the last word: without a code to show, the frame
    // would stand empty.
    if (this.codeGrp && !PlatformUtil.getQRCode()) this.codeGrp.visible = false;
    this.showCode(this.state === 'locked');
  }
  private showCode(on: boolean): void {
    const name = PlatformUtil.getQRCode();
    // Repeated refreshes stop here, so the code isn't laid down again each time. Showing also
    // needs a code name and an open panel; hiding needs neither, which lets the exit below work on
    // a closed panel.
    if (on === this.isCodeShown || (on && (!name || this.closed))) return;
    this.isCodeShown = on;
    if (on) this.code?.showCode(Resources.ins().published(`${PlatformUtil.getResourceRoot()}resource/qrcode/${name}.png`), ...CODE);
    else this.code?.hideCode();
  }
  override onExit(): void {
    super.onExit();
    this.showCode(false);
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.nextLook -= dt;
    if (this.nextLook > 0) return;
    this.nextLook = LOOK_EVERY;
    const mgr = MarketingActivityMgr.ins();
    // Polling ends once the player follows or has drawn the gift. The answer may arrive after the
    // panel has closed, hence the check before refreshing.
    if (!mgr.isFollow() && !mgr.isDrawFollowGift()) mgr.getAttentData(() => !this.closed && this.refresh());
  }
  protected override regDots(): void {
    this.regDot(Badge.AttendGiftDraw, this.drawBtn);
  }
}
