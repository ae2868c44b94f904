/*
 * Shows the recharge tiers with the rewards and headline item of the selected one. TiersUI
 * supplies the strip of tiers, and this class fills in its hooks: the ids, state, dot, rewards and
 * claim of a tier. State comes from FirstRechargeMgr and texts and images from FirstRechargeCfg,
 * while showTier draws the rest of the page. The claim's reply and the server's push both cause a
 * redraw.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { SN } from '../../boot/SN';
import type { ClaimState } from '../../common/claim/GoalLine';
import { BagCfg } from '../../common/item/BagCfg';
import { RewardAuxItem_IR_Particle, type RewardEffectEntry } from '../../common/item/rewardCells';
import { showcase } from '../../common/model/showcase';
import { wearing } from '../../common/model/wearing';
import { setImageAndAnchor } from '../../common/uiLayout';
import { scrollToRight } from '../../common/uiScroll';
import { NetMsg_KAIFU_KaifuFirstRechargeRwd, NetMsg_KAIFUACTIVITY_onKaifuFirstRechargeNty } from '../../ids/netMessages';
import type { Group, Image, Label } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { RoleMgr } from '../../role/RoleMgr';
import { RechargeMgr } from '../recharge/RechargeMgr';
import { FirstRechargeCfg } from './FirstRechargeCfg';
import { FirstRechargeItem_IR } from './FirstRechargeItem_IR';
import { FirstRechargeMgr } from './FirstRechargeMgr';
import { headlineName, headlineOf, WEAPON_TIER } from './headline';
import { TiersUI } from './TiersUI';

/** The clip of the weapon for each base profession. */
const WEAPONS = ['shenbing_7213l', 'shenbing_7310l', 'shenbing_7410l', 'shenbing_7505l'];
/**
 * Tiers 2 to 8, both ends included, have their figure built with the large option.
 */
const isLarge = (id: number): boolean => id >= 2 && id <= 8;
/**
 * The id of the tier whose figure is flipped left to right.
 */
const MIRRORED = 6;
/** The fifth tier is still seen beside the first ones. */
const LAST_NEAR = 4;
const EFFECT_SCALE = 0.85;

/** Rewards for all that the role has recharged. */
export class SubFirstRechargeUI extends TiersUI {
  readonly pskinName = 'subFirstRechargeUISkin';
  declare rmbLabel: Label;
  declare fcComp: FcCell;
  declare worthLabel: Label;
  declare titleImg: Image;
  declare descImg: Image;
  declare nameLabel: Label;
  declare mcGrp: Group;
  protected readonly look = {
    tiers: { ir: FirstRechargeItem_IR, irsn: 'firstRecharge_item', gap: 0 },
    rewards: { ir: RewardAuxItem_IR_Particle, irsn: 'reward_auxitem04', columns: 6 },
  };
  protected override readonly redrawsOn = [NetMsg_KAIFU_KaifuFirstRechargeRwd, NetMsg_KAIFUACTIVITY_onKaifuFirstRechargeNty];

  protected override initCommon(): void {
    // The base set-up comes first, before the strip is filled and the scroller moved.
    super.initCommon();
    const ids = this.tierIds();
    // Opens on the first tier not yet taken. When all are taken findIndex gives -1, which Math.max
    // turns into 0, the first tier.
    const first = Math.max(
      ids.findIndex((id) => !FirstRechargeMgr.ins().isInFirstRechargeGift(id)),
      0,
    );
    this.strip.show(ids, ids[first]);
    // The index counts from 0: with five tiers taken, first is 5 and the strip scrolls right; with
    // four taken it is 4 and the strip stays.
    if (first > LAST_NEAR) scrollToRight(this.tierScroller);
  }
  protected claim(id: number): void {
    this.requestOnce(NetMsg_KAIFU_KaifuFirstRechargeRwd, { id });
  }
  protected tierIds(): number[] {
    return FirstRechargeCfg.ins().getAllId();
  }
  protected stateOf(id: number): ClaimState {
    return FirstRechargeMgr.ins().stateOf(id);
  }
  protected isLit(id: number): boolean {
    return DotUtil.isFirstRechargeDotActive(id);
  }
  protected rewardsOf(id: number): RewardEffectEntry[] {
    const effects = FirstRechargeCfg.ins().getRewardEffect(id);
    const rewards = FirstRechargeCfg.ins().getReward(id);
    // Effects are matched to rewards by index, and a reward beyond the end of the effect list gets
    // 0, no effect.
    return rewards.map((data, i) => ({ data, reward_effect: effects[i] ?? 0, reward_effect_scale: EFFECT_SCALE }));
  }

  protected showTier(id: number): void {
    const cfg = FirstRechargeCfg.ins();
    this.rmbLabel.text = SN.GS('kaifu_hasRecharge') + RechargeMgr.ins().getAccumRechargeRmb() + SN.GS('yuan');
    this.fcComp.fcLabel.text = String(cfg.getFcValue(id));
    this.worthLabel.text = cfg.getPriceDesc(id);
    setImageAndAnchor(this.titleImg, cfg.getTitleImgUrl(id), 0.5, 0.5);
    setImageAndAnchor(this.descImg, cfg.getDescImgUrl(id), 0.5, 0.5);
    this.nameLabel.text = headlineName(id);
    // The tier's id is passed along with the item, because the weapon, size, offset and mirroring
    // depend on the tier.
    this.showHeadline(id, headlineOf(id));
  }
  private showHeadline(id: number, itemId: number): void {
    const { mcGrp } = this;
    // Moves the content up by half the group's height: a height of 400 gives -200. Figures don't
    // use this and take their offset from the table.
    const middle = { y: -mcGrp.height / 2 };
    // The weapon tier is tested first, since its clip depends on the role's profession and not on
    // the item. Professions count from 1 and the list from 0, so profession 3 takes the entry at
    // index 2.
    if (id === WEAPON_TIER) showcase(mcGrp, { model: WEAPONS[RoleMgr.ins().getOldProfession() - 1] }, middle);
    else if (BagCfg.ins().isAuxActItem(itemId))
      showcase(
        mcGrp,
        { figure: wearing(itemId, { large: isLarge(id) }) },
        { y: FirstRechargeCfg.ins().getYOffset(id), ...(id === MIRRORED && { scale: -1, scaleY: 1 }) },
      );
    else showcase(mcGrp, { image: BagCfg.ins().getItemIconUrl(itemId) }, middle);
  }
}
