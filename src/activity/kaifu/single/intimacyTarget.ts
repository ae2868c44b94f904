/*
 * Joins the reward table, the partners' summed intimacy and the claimed ids into the goal line
 * that IntimacyTargetUI lists.
 */
import type { GoalLine } from '../../../common/claim/GoalLine';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { Activity_KaifuIntimacyTarget } from '../../../ids/activities';
import { PartnerIntimacyMgr } from '../../../pet/partner/PartnerIntimacyMgr';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { IntimacyTargetCfg } from './IntimacyTargetCfg';
import { IntimacyTargetMgr } from './IntimacyTargetMgr';

/**
 * A function, so that the table's instance is fetched on use and not while the module loads.
 */
const cfg = (): IntimacyTargetCfg => IntimacyTargetCfg.ins();
const intimacy = (): number => PartnerIntimacyMgr.ins().getAllIntiMacy();

/** Levels of intimacy with all partners together. */
export const intimacyTarget: GoalLine = activityLine(act(Activity_KaifuIntimacyTarget), {
  ids: () => cfg().getAllIds(),
  have: intimacy,
  need: (id) => cfg().getLevel(id),
  // Claims are looked up in a manager of their own, which a separate push fills.
  taken: (id) => IntimacyTargetMgr.ins().isGotIntimacyTargetGift(id),
  reward: (id) => cfg().getReward(id),
  // A missing level is shown as 0 in the progress text, while need passes it on as undefined.
  text: (id) => cfg().getDescStr(id) + RewardItemUtil.getProgressText(intimacy(), cfg().getLevel(id) ?? 0),
  weights: { taken: 1000 },
});
