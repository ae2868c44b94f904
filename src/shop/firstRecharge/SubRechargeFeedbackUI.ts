/*
 * Fills the tier page with the recharge feedback. TiersUI drives it: it takes the ids from
 * tierIds, selects one, then asks stateOf and rewardsOf and finally calls showTier for the parts
 * that this page adds. Amounts, end time and claim states come from RechargeFeedbackMgr, while
 * pictures, models and rewards come from RechargeFeedbackCfg.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import type { ClaimState } from '../../common/claim/GoalLine';
import { RewardAuxItem_IR_Particle, type RewardEffectEntry } from '../../common/item/rewardCells';
import { showcase } from '../../common/model/showcase';
import { toCountDownTimeStr_Long } from '../../common/timeTexts';
import { addMcToGrp } from '../../common/uiEffect';
import { fontTag } from '../../common/uiRichText';
import { NetMsg_RECHARGE_onRechargeFeedbackNty, NetMsg_RECHARGE_RechargeFeedbackGet } from '../../ids/netMessages';
import type { Group, Image, Label } from '../../platform/ui/controls';
import { RechargeFeedbackCfg } from './RechargeFeedbackCfg';
import { rechargeFeedbackItem_IR } from './rechargeFeedbackItem_IR';
import { RechargeFeedbackMgr } from './RechargeFeedbackMgr';
import { TiersUI } from './TiersUI';

const AMOUNT_COLOUR = 'ffd86b';

/** Rewards for what is recharged while the feedback runs. */
export class SubRechargeFeedbackUI extends TiersUI {
  readonly pskinName = 'subRechargeFeedbackUISkin';
  declare bgComp?: BgComp;
  declare rmbLabel: Label;
  declare priceImg: Image;
  declare showImg: Image;
  declare mcGrp: Group;
  declare particleGrp: Group;
  declare effectGrp: Group;
  declare timeTickLabel: Label;
  /**
   * TiersUI reads this in initCommon to build the strip of tiers and the reward list, so it must
   * be set before then.
   */
  protected readonly look = {
    tiers: { ir: rechargeFeedbackItem_IR, irsn: 'rechargeFeedback_titleitem', gap: 4 },
    rewards: { ir: RewardAuxItem_IR_Particle, irsn: 'reward_auxitem06', columns: 3 },
  };
  /**
   * Changes of the recharged amount are not listed here, because TiersUI already redraws on its
   * own message for them.
   */
  protected override readonly redrawsOn = [NetMsg_RECHARGE_RechargeFeedbackGet, NetMsg_RECHARGE_onRechargeFeedbackNty];

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    addMcToGrp(this.effectGrp, 'UI_168');
  }
  protected override refresh(): void {
    super.refresh();
    // The end is passed as a function, not as a value, since another activity can take over the
    // feedback and bring its own end time.
    this.countdown(this.timeTickLabel, () => RechargeFeedbackMgr.ins().getEndTime(), toCountDownTimeStr_Long);
  }
  protected claim(id: number): void {
    this.requestOnce(NetMsg_RECHARGE_RechargeFeedbackGet, { id });
  }
  protected tierIds(): number[] {
    return RechargeFeedbackMgr.ins().getIds();
  }
  protected stateOf(id: number): ClaimState {
    return RechargeFeedbackMgr.ins().stateOf(id);
  }
  protected isLit(id: number): boolean {
    return DotUtil.isRechargeFeedbackDotActive(id);
  }
  /**
   * The particle cells take entries instead of bare rewards, so each reward is wrapped.
   */
  protected rewardsOf(id: number): RewardEffectEntry[] {
    return RechargeFeedbackCfg.ins()
      .getRewards(id)
      .map((data) => ({ data }));
  }

  /**
   * Runs on each refresh and each selection, so it sets everything that depends on the tier and
   * leaves nothing of the one shown before.
   */
  protected showTier(id: number): void {
    const cfg = RechargeFeedbackCfg.ins();
    const amount = RechargeFeedbackMgr.ins().getRechargeFeedbackRmb() + SN.GS('yuan');
    this.rmbLabel.htmlText = SN.GS('hasRecharge') + fontTag(AMOUNT_COLOUR, amount);
    this.priceImg.source = cfg.getPriceImg(id);
    const exhibit = { particle: cfg.getParticle(id), image: cfg.getShowImageUrl(id), model: cfg.getModel(id) };
    // The configured scale is in tenths: 10 gives 1, and 15 gives 1.5.
    const placing = { y: cfg.getYOffset(id), scale: cfg.getScale(id) / 10, mount: cfg.getModelFirstType(id) === 2 };
    // Offset, scale and mount are meant for an image or a model; a tier with a particle is shown
    // without them.
    showcase({ image: this.showImg, model: this.mcGrp, particle: this.particleGrp }, exhibit, exhibit.particle ? {} : placing);
  }
}
