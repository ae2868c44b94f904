/*
 * Shows today's phrase, hidden until the player taps to see it, and claims its reward. The phrase
 * and the row id come from LoginTokenMgr, the reward from LoginTokenCfg, and whether it is taken
 * from ActivityMgr. Taps and server messages lead back to refresh, which works out the state anew:
 * hidden, revealed or claimed. The same panel serves the festival and the wonderful activities,
 * told apart by the activity id in its data.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { setGrey } from '../../../common/uiTouch';
import { Activity_FestivalLoginToken } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onHolidayGiftNty } from '../../../ids/netMessages';
import { keepStaticsOfRole } from '../../../platform/single';
import type { Button, Image, Label, Scroller } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { ActivityMgr } from '../../base/ActivityMgr';
import { LoginTokenCfg } from './LoginTokenCfg';
import { LoginTokenMgr } from './LoginTokenMgr';

/** The phrase of the day, and its reward. */
export class SubLoginTokenUI extends PanelUILayer<TabData | void> {
  /** The phrase is still hidden. */
  static isOnce = true;
  readonly pskinName = 'subLoginTokenUISkin';
  /** A claim, and what a new day changes: the phrase, and the list of what is taken. */
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onHolidayGiftNty];
  declare timeTickLabel: Label;
  declare tokenLabel: Label;
  declare seeBtn: Button;
  declare sendBtn: Button;
  declare gotImg: Image;
  declare rewardScroller: Scroller;
  /**
   * Without data, or with an id of 0, the page falls back to the festival's activity.
   */
  private readonly activity = act(this.data?.activityId || Activity_FestivalLoginToken);

  private get tokenId(): number {
    return LoginTokenMgr.ins().getTokenId(this.activity.plan());
  }
  /** The server empties the list when the next phrase can be said. */
  private get isGot(): boolean {
    return ActivityMgr.ins().getActivityIdList(this.activity.id).length > 0;
  }
  protected override initCommon(): void {
    this.bindTap(this.seeBtn, () => this.see());
    this.bindTap(this.sendBtn, () => this.send());
  }
  private see(): void {
    // The flag is on the class, so it outlives this panel and is shared by the tabs of both hubs.
    SubLoginTokenUI.isOnce = false;
    this.refresh();
  }
  private send(): void {
    const cfgId = this.tokenId;
    // Repeats the conditions of refresh, for a tap that comes after the claim or on a day without
    // a row.
    if (this.isGot || !cfgId) return;
    this.requestOnce(NetMsg_ACTIVITY_ActivityGet, { activityId: this.activity.id, cfgId }, () => SN.AMTK('n_send_success'), 'token');
  }

  protected override refresh(): void {
    const { isGot, tokenId } = this;
    // A claimed phrase is shown even while the flag is still set, for instance when the player
    // never tapped to see it here.
    const isHidden = !isGot && SubLoginTokenUI.isOnce;
    this.tokenLabel.text = LoginTokenMgr.ins().getTodayToken();
    show(isGot, this.gotImg);
    // With a row for today exactly one of the two buttons shows; with a tokenId of 0 neither does.
    show(isHidden && tokenId > 0, this.seeBtn);
    show(!isHidden, this.tokenLabel);
    show(!isHidden && tokenId > 0, this.sendBtn);
    setGrey(this.sendBtn, isGot);
    rewardStrip(this.rewardScroller, LoginTokenCfg.ins().getRewardById(tokenId), { irsn: 'reward_item19', gap: 10, centre: [5, 84, 10] });
    this.countdown(this.timeTickLabel, this.activity.endTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
  }
}
keepStaticsOfRole(SubLoginTokenUI);
