/*
 * Shows the micro client's gift with a dressed-up figure and a grid of items. The download button
 * stays until the server's activity push says that the player has been in the client; then the
 * draw button takes its place. When the panel opens where canWeiduanRewardDraw holds, it reports
 * the activity itself, and the resulting push drives the redraw. Claiming closes the panel.
 */
import { PlatformUtil } from '../../boot/PlatformUtil';
import type { ClaimState } from '../../common/claim/GoalLine';
import type { RewardList } from '../../common/item/records';
import { McCompGrp } from '../../common/McCompGrp';
import { openPanel } from '../../common/openPanel';
import { addParticleToGrp } from '../../common/uiEffect';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { Look_Skin } from '../../growth/aux1/auxTypes';
import * as Aux from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import { Panel_WeiduanConfirmUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Group } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { RoleMgr } from '../../role/RoleMgr';
import { H5Activity_Weiduan } from './activities';
import { MarketingActivityCfg } from './MarketingActivityCfg';
import { MarketingActivityMgr } from './MarketingActivityMgr';
import { giftState, MarketingGiftUI } from './MarketingGiftUI';
import { WeiduanRewardItem_IR } from './WeiduanRewardItem_IR';

/**
 * Shared by the report and the claim, and the same type that isLoadWeiduan and isDrawWeiduanGift
 * look up.
 */
const type = H5Activity_Weiduan;
const GRID = { requestedColumnCount: 3, horizontalGap: 12, verticalGap: 12 };

/** The gift for playing in the micro client, a small app around the game. */
export class WeiduanRewardUI extends MarketingGiftUI {
  readonly pskinName = 'weiduanRewardUISkin';
  declare particleGrp: Group;
  declare mcGrp: Group;
  declare downloadBtn: Button;
  protected override readonly redrawsOn = [Net.NetMsg_H5ACTIVITY_onH5ActivityNty];
  protected override get reward(): RewardList {
    return MarketingActivityCfg.ins().getWeiduanReward(1);
  }
  protected override get state(): ClaimState {
    return giftState(MarketingActivityMgr.ins().isLoadWeiduan(), MarketingActivityMgr.ins().isDrawWeiduanGift());
  }
  protected override get todo(): Button {
    return this.downloadBtn;
  }
  protected override claim(): void {
    this.claimAndClose(Net.NetMsg_H5ACTIVITY_H5ActivityGet, { type });
  }

  protected override initCommon(): void {
    // Also calls the showReward below, so the grid is bound before the particles and the figure
    // are added.
    super.initCommon();
    addParticleToGrp(this.particleGrp, 'UI_146');
    // A tap doesn't count as done: it starts the download and opens the follow-up panel, while the
    // state remains 'locked'.
    this.bindTap(this.downloadBtn, () => {
      PlatformUtil.downloadApk();
      openPanel(Panel_WeiduanConfirmUI);
    });
    this.showFigure();
    // Only a report; the gift itself still has to be drawn with the button.
    if (PlatformUtil.canWeiduanRewardDraw()) this.requestMsg(Net.NetMsg_H5ACTIVITY_H5ActivityComplete, { type });
  }
  protected override showReward(): void {
    // A copy, so that the collection doesn't hold the config's own array. With three columns,
    // seven items fill rows of 3, 3 and 1.
    const dp = new ArrayCollection([...this.reward]);
    this.bindList(this.rewardScroller, { dp, ir: WeiduanRewardItem_IR, irsn: 'reward_item36', layout: new TileLayout(GRID) });
  }
  private showFigure(): void {
    const cfg = MarketingActivityCfg.ins();
    const figure = new McCompGrp(RoleMgr.ins().getProfession());
    const skins = {
      [Aux.AuxType_mount]: cfg.getWeiduanMount(1),
      [Aux.AuxType_wing]: cfg.getWeiduanWing(1),
      [Aux.AuxType_shenbing]: cfg.getWeiduanShenbing(1),
      [Aux.AuxType_fashion]: cfg.getWeiduanFashion(1),
    };
    // A skin of 0, the config's default, is passed on as 0 without calcCompSkinId; any other is
    // converted to the id of its look. Object.entries makes the slots strings, which address the
    // same keys once the object is rebuilt.
    const looks = Object.entries(skins).map(([slot, skin]) => [slot, skin && AuxUtil.calcCompSkinId(Look_Skin, skin)]);
    // The title goes in as the table gives it, without that conversion.
    figure.refresh({ ...Object.fromEntries(looks), [Aux.AuxType_title]: cfg.getWeiduanTitle(1) });
    figure.standIn(this.mcGrp);
  }
  protected override regDots(): void {
    this.regDot(Badge.WeiduanRewardDraw, this.drawBtn);
  }
}
