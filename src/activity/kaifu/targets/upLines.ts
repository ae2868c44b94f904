import { SN } from '../../../boot/SN';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { AuxMgr } from '../../../growth/aux1/AuxMgr';
import * as Activity from '../../../ids/activities';
import { RoleMgr } from '../../../role/RoleMgr';
import { act, type ActivityHandle } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { AllUpgradeCfg } from './AllUpgradeCfg';
import { goToLineOf } from '../growthRoutes';
import { PersonUpCfg } from './PersonUpCfg';
import { PersonUpMgr } from './PersonUpMgr';

const LINES = 8;
/** The activities of the growth lines, of which one has its turn at a time. */
const turns = (first: number): ActivityHandle => act(first, ...Array.from({ length: LINES - 1 }, (_, i) => first + 1 + i));
const cfg = (): PersonUpCfg => PersonUpCfg.ins();

/** The player's stage in a growth line. */
export const stageOf = (auxType: number): number => (AuxMgr.ins().has(auxType) ? AuxMgr.ins().getMgr(auxType).getLv() : 0);

/** Rewards for the stages that the player reaches. */
export const personUp: GoalLine = activityLine(turns(Activity.Activity_KaifuPersonUpMount), {
  ids: () => cfg().getPersonUpIds(KaifuActivityMgr.ins().getPersonUpId()),
  have: (id) => stageOf(cfg().getPersonType(id)),
  need: (id) => cfg().getPersonLevel(id),
  reward: (id) => cfg().getPersonReward(id),
  text: (id) => cfg().getPersonDescStr(id),
  below: (id) => goToLineOf(cfg().getPersonActivityId(id)),
  weights: { taken: 100000 },
});

/** Stages that enough players of the server reach, whatever the player's own. */
export const allUp: GoalLine = activityLine(turns(Activity.Activity_KaifuAllUpMount), {
  ids: () => cfg().getAllUpIds(KaifuActivityMgr.ins().getAllUpId()),
  have: (id) => PersonUpMgr.ins().getAllRechargeCount(cfg().getAllLevel(id)),
  need: (id) => cfg().getAllCount(id),
  reward: (id) => cfg().getAllReward(id),
  text: (id) => cfg().getAllDescStr(id),
  below: (id) => goToLineOf(cfg().getAllActivityId(id)),
  weights: { taken: 100000 },
});

/** Rewards for the levels of the role. */
export const allUpgrade: GoalLine = activityLine(act(Activity.Activity_KaifuAllUpgrade), {
  ids: () => AllUpgradeCfg.ins().getAllIds(),
  have: () => RoleMgr.ins().getLv(),
  need: (id) => AllUpgradeCfg.ins().getLv(id),
  reward: (id) => AllUpgradeCfg.ins().getReward(id),
  text: (id) => (AllUpgradeCfg.ins().getLv(id) ?? 0) + SN.GS('ji'),
  weights: { taken: 100000 },
});
