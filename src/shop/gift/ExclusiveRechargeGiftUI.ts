import { act } from '../../activity/base/act';
import { leaveWith } from '../../activity/base/leaveWith';
import type { BgComp } from '../../boot/ui/BgComp';
import type { ClaimState } from '../../common/claim/GoalLine';
import { showcase } from '../../common/model/showcase';
import { toCountDownTimeStr_Long } from '../../common/timeTexts';
import { Activity_KaifuExclusiveRechargeGift } from '../../ids/activities';
import { NetMsg_KAIFUACTIVITY_KaifuActivityGet } from '../../ids/netMessages';
import { type Group, type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { type TierEntry, TiersUI } from '../firstRecharge/TiersUI';
import { RechargeCfg } from '../recharge/RechargeCfg';
import { exclusiveRecharge } from './dayGifts';
import { ExclusiveGiftItem_IR, type ExclusiveReward } from './ExclusiveGiftItem_IR';
import { ExclusiveRechargeGiftCfg } from './ExclusiveRechargeGiftCfg';

const activity = act(Activity_KaifuExclusiveRechargeGift);
const isReady = (id: number): boolean => exclusiveRecharge.state(id) === 'ready';

class ExclusiveTier_IR extends ItemRenderer<TierEntry> {
  declare tabImg: Image;
  declare nameLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    this.tabImg.source = sel ? '60anniu051' : '60anniu050';
    this.nameLabel.text = RechargeCfg.ins().getName(id);
    this.dotImg.visible = isReady(id);
  }
}

/** Gifts for those who buy certain products, one after the other. */
export class ExclusiveRechargeGiftUI extends TiersUI<ExclusiveReward> {
  readonly pskinName = 'exclusiveRechargeGiftUISkin';
  declare bgComp: BgComp;
  declare showImg: Image;
  declare mcGrp: Group;
  declare timeTickLabel: Label;
  protected readonly look = {
    tiers: { ir: ExclusiveTier_IR, irsn: 'exclusiveGift_titleitem', gap: 4 },
    rewards: { ir: ExclusiveGiftItem_IR, irsn: 'exclusiveGift_item', columns: 5 },
  };
  protected override readonly redrawsOn = [NetMsg_KAIFUACTIVITY_KaifuActivityGet];

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    leaveWith(this, activity);
  }
  protected override refresh(): void {
    super.refresh();
    this.countdown(this.timeTickLabel, activity.endTime, toCountDownTimeStr_Long);
  }
  protected claim(id: number): void {
    const row = { activityId: activity.id, cfgId: id };
    this.requestOnce(NetMsg_KAIFUACTIVITY_KaifuActivityGet, row);
  }
  protected tierIds(): number[] {
    return [...exclusiveRecharge.ids()];
  }
  protected stateOf(id: number): ClaimState {
    return exclusiveRecharge.state(id);
  }
  protected isLit(id: number): boolean {
    return isReady(id);
  }
  protected rewardsOf(rechargeId: number): ExclusiveReward[] {
    return exclusiveRecharge.reward(rechargeId).map((reward, index) => ({ rechargeId, index, reward }));
  }
  protected showTier(id: number): void {
    const cfg = ExclusiveRechargeGiftCfg.ins();
    showcase({ image: this.showImg, model: this.mcGrp }, { image: cfg.getShowImageUrl(id), model: cfg.getModel(id) }, { y: cfg.getYOffset(id) });
  }
}
