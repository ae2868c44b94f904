/*
 * Draws one achievement as a list row and sends what its buttons ask for. On refresh the entry's
 * type and id fetch the text, target and reward from AchievementCfg, while count, share and state
 * come from AchievementMgr and achievementState. Taps change nothing in the row itself: they send
 * a request or jump elsewhere, and the row looks different only once the manager holds new state
 * and refresh runs again.
 */
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import type { RewardList } from '../../common/item/records';
import { RewardItemUtil } from '../../common/item/RewardItemUtil';
import { ActRewardItem } from '../../common/lists/ActRewardItem';
import { GREEN_COLOR1, RED_COLOR1 } from '../../common/uiColors';
import { NetMsg_ACTIVITY_AfterAchievementShare, NetMsg_ACTIVITY_AwardAchievement } from '../../ids/netMessages';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { shareThen } from '../../shop/marketing/shareThen';
import { AchievementCfg } from './AchievementCfg';
import { AchievementMgr } from './AchievementMgr';
import { isReached, stateOf } from './achievementState';

/** Where the draw button stands: alone, or beside the share button. */
const ALONE_X = 298;
const BESIDE_X = 189;
/** What a share multiplies the reward by. */
const SHARED = 3;
/**
 * Numbers from here up are written in units of this size with a suffix, so 15000 becomes 1.5 and
 * the suffix.
 */
const WAN = 10000;

export interface AchievementEntry {
  type: number;
  id: number;
}

/** An achievement with its progress. Who shares it before he draws gets three times as much. */
export class AchievementItem_IR extends ActRewardItem<AchievementEntry> {
  declare descLabel: Label;
  declare progressLabel: Label;
  declare hasDrawImg: Image;
  declare shareBtn: Button;
  declare goBtn: Button;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.shareBtn, () => this.share());
    this.bindTap(this.goBtn, () => this.go());
  }
  protected override refresh(): void {
    const { type, id } = this.data;
    this.descLabel.text = AchievementCfg.ins().getAchievementDesc(type, id);
    this.refreshProgress(type, id);
    this.refreshButtons(type, id);
    this.rewardDatas = rewardOf(type, id);
    RewardItemUtil.initRewardItem(this.rewardDatas, this.rewardItemList);
  }
  private refreshProgress(type: number, id: number): void {
    const reached = isReached(type, id);
    const target = targetText(AchievementCfg.ins().getAchievementFinishCnt(type, id));
    // A reached goal shows the target on both sides and hides any surplus: 19999 of 15000 reads
    // (1.5万/1.5万). This also suits rankings, where place 1 for a target of 10 reads (10/10)
    // instead of (1/10).
    this.progressLabel.text = `(${reached ? target : progressText(AchievementMgr.ins().getAchievementCount(id))}/${target})`;
    this.progressLabel.textColor = reached ? GREEN_COLOR1 : RED_COLOR1;
  }
  private refreshButtons(type: number, id: number): void {
    const state = stateOf(type, id);
    const shared = AchievementMgr.ins().hasAchievementShare(id);
    // The state has one value at a time, so just one of the jump button, the drawn mark and the
    // draw button is visible.
    this.goBtn.visible = state === 'locked';
    this.hasDrawImg.visible = state === 'taken';
    this.drawBtn.visible = state === 'ready';
    this.drawBtn.x = shared ? ALONE_X : BESIDE_X;
    this.shareBtn.visible = state === 'ready' && !shared;
  }

  protected override onDrawBtnTab(): void {
    const { id } = this.data;
    this.requestOnce(NetMsg_ACTIVITY_AwardAchievement, { id, isTriple: AchievementMgr.ins().hasAchievementShare(id) });
  }
  private share(): void {
    // The id is taken at the tap because the callback runs later, when this row may already show
    // another achievement.
    const { id } = this.data;
    shareThen(() => {
      if (!AchievementMgr.ins().hasAchievementShare(id)) requestOnce(NetMsg_ACTIVITY_AfterAchievementShare, { id }); // the dialog can be opened twice
    });
  }
  private go(): void {
    SysFuncSkipUtil.skipBySource(AchievementCfg.ins().getAchievementSkipId(this.data.type));
  }
}

const targetText = (target: number): string => (target >= WAN ? target / WAN + SN.GS('wan') : String(target));
/**
 * Progress is rounded down where the target keeps its fraction, so 19999 of 20000 reads 1万 of 2万
 * and does not look finished.
 */
const progressText = (count: number): string => (count >= WAN ? Math.floor(count / WAN) + SN.GS('wan') : String(Math.floor(count)));
/** The reward as it is multiplied; what makes a look the player's own comes once all the same. */
function rewardOf(type: number, id: number): RewardList {
  const reward = AchievementCfg.ins().getAchievementReward(type, id);
  if (!AchievementMgr.ins().hasAchievementShare(id)) return reward;
  // A new list is built, which leaves the configured reward as it was for the next reader. With
  // [3205, 1] a look and [1001, 5] an ordinary item, the counts become 1 and 15.
  return reward.map(([itemId, count]) => [itemId, BagCfg.ins().getAuxActItemFirstType(itemId) ? count : count * SHARED] as const);
}
