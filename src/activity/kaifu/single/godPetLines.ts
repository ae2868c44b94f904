/*
 * Builds the two goal lines of the god pet, one for each activity id, from GodPetComingCfg and
 * GodPetComingMgr. They differ in table, gold total and the choice of rows.
 */
import { SN } from '../../../boot/SN';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { Activity_BgGodPetComing, Activity_KaifuGodPetComing } from '../../../ids/activities';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { GodPetComingCfg } from './GodPetComingCfg';
import { GodPetComingMgr } from './GodPetComingMgr';

const other = act(Activity_BgGodPetComing);
const weights = { taken: 100000 };

/**
 * No taken rule is given here or below, so activityLine settles by itself what was claimed.
 */
export const godPetOfOpening: GoalLine = activityLine(act(Activity_KaifuGodPetComing), {
  ids: () => GodPetComingCfg.ins().getIds(),
  have: () => GodPetComingMgr.ins().getGold(),
  need: (id) => GodPetComingCfg.ins().getGold(id),
  reward: (id) => GodPetComingCfg.ins().getReward(id),
  text: (id) => `${GodPetComingCfg.ins().getGold(id) ?? 0}${SN.GS('gold')}`,
  weights,
});
export const godPetOfList: GoalLine = activityLine(other, {
  // The plan is asked for at each call and not at import, so the rows follow the plan in force.
  ids: () => GodPetComingCfg.ins().getGodPetIds(other.plan()),
  have: () => GodPetComingMgr.ins().getGodPetGold(),
  need: (id) => GodPetComingCfg.ins().getGodPetGold(id),
  reward: (id) => GodPetComingCfg.ins().getGodPetReward(id),
  text: (id) => `${GodPetComingCfg.ins().getGodPetGold(id) ?? 0}${SN.GS('gold')}`,
  weights,
});
