/*
 * Shows the daily share gift and reports the share that unlocks it. A tap on the share button
 * hands reportShare to shareThen, and a local share-complete message sends the same report. The
 * state is read anew from MarketingActivityMgr at each redraw, so the panel keeps no copy of it.
 */
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { ScaleMode_Wider, UILayerParam } from '../../boot/UILayerParam';
import type { ClaimState } from '../../common/claim/GoalLine';
import type { RewardList } from '../../common/item/records';
import { addParticleToGrp } from '../../common/uiEffect';
import { LocalMsg_ShareComplete } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import type { Button, Group } from '../../platform/ui/controls';
import { MarketingActivityCfg } from './MarketingActivityCfg';
import { MarketingActivityMgr } from './MarketingActivityMgr';
import { giftState, MarketingGiftUI } from './MarketingGiftUI';
import { shareThen } from './shareThen';

const FINGER_Y = -30;
/**
 * Uses nothing of the panel, so a share that ends after the panel has closed can still be
 * reported.
 */
const reportShare = (): void => NetMsgHdlr.ins().requestMsg(Net.NetMsg_ACTIVITY_Share, undefined);

/** The gift for sharing the game today. */
export class DailyShareUI extends MarketingGiftUI {
  readonly pskinName = 'dailyShareUISkin';
  /** A finger that points at the host's own menu. */
  declare fingerGrp: Group;
  declare shareBtn: Button;
  protected override readonly redrawsOn = [Net.NetMsg_ACTIVITY_onShareGiftInfoNty, Net.NetMsg_ACTIVITY_Share];
  protected override get reward(): RewardList {
    return MarketingActivityCfg.ins().getShareReward(1);
  }
  protected override get state(): ClaimState {
    return giftState(MarketingActivityMgr.ins().isShare(), MarketingActivityMgr.ins().isDrawShareGift());
  }
  protected override get todo(): Button {
    return this.shareBtn;
  }
  protected override claim(): void {
    // Unlike the favourites gift, this claim doesn't close the panel; the gift info push redraws
    // it as taken.
    this.requestOnce(Net.NetMsg_ACTIVITY_GetShareGift, undefined);
  }

  protected override initCommon(): void {
    super.initCommon();
    addParticleToGrp(this.fingerGrp, 'UI_133', 0, FINGER_Y);
    this.placeFinger();
    this.addDotImg(this.drawBtn);
    this.bindTap(this.shareBtn, () => shareThen(reportShare));
  }
  /** The menu stays in the corner of the screen, wherever the game's own edge is. */
  private placeFinger(): void {
    const { ADAPT_SCREEN, SCALE_MODE, LOGIC_WIDTH, DEF_LOGIC_WIDTH, DEF_PANEL_HEIGHT } = UILayerParam;
    // The skin's own position stands unless the screen is adapted in the wider mode.
    if (!ADAPT_SCREEN || SCALE_MODE !== ScaleMode_Wider) return;
    // Half of the difference is moved, one axis at a time. With a default width of 750 and a panel
    // height of 1000, a logic width of 600 lifts the finger by 1000 * 0.2 / 2 = 100, while 850
    // moves it right by 50.
    if (LOGIC_WIDTH < DEF_LOGIC_WIDTH) this.fingerGrp.y -= (DEF_PANEL_HEIGHT * (1 - LOGIC_WIDTH / DEF_LOGIC_WIDTH)) / 2;
    else this.fingerGrp.x += (LOGIC_WIDTH - DEF_LOGIC_WIDTH) / 2;
  }
  protected override refresh(): void {
    super.refresh();
    this.switchDotImg(this.drawBtn, this.state === 'ready');
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_ShareComplete, reportShare);
  }
}
