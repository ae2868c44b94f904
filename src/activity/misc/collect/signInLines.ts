/*
 * Describes two sets of sign-in rewards as goal lines: one row for each number of days, and a
 * single row for the completed picture. Both read their state from the manager and their rewards
 * from the config, where SignIn_Day and SignIn_Final tell the two kinds apart.
 */
import { SN } from '../../../boot/SN';
import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { Activity_KaifuContinueSignIn } from '../../../ids/activities';
import { NetMsg_CONTINUESIGNIN_FinalRwd } from '../../../ids/netMessages';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { ContinueSignInCfg, SignIn_Day, SignIn_Final } from './ContinueSignInCfg';
import { ContinueSignInMgr } from './ContinueSignInMgr';

const cfg = (): ContinueSignInCfg => ContinueSignInCfg.ins();
const mgr = (): ContinueSignInMgr => ContinueSignInMgr.ins();

const dayText = (id: number): string =>
  SN.GS('active_days')
    .replace('PARAM1', String(cfg().getDay(id) ?? 0))
    .replace('PARAM2', String(cfg().getActive(id)));

/** Rewards for the days on which the player signed in. */
export const signInDays: GoalLine = activityLine(act(Activity_KaifuContinueSignIn), {
  ids: () => cfg().getAllIdsByPlan(),
  // All rows share this one count and differ in what they need: after 3 days, rows for 1 and 3
  // days are reached and one for 7 is not.
  have: () => mgr().getSignInDays(),
  need: (id) => cfg().getDay(id),
  taken: (id) => mgr().isInGotIds(id),
  reward: (id) => cfg().getReward(id, SignIn_Day),
  text: (id) => dayText(id) + RewardItemUtil.getProgressText(mgr().getSignInDays(), cfg().getDay(id) ?? 0),
  weights: { taken: 1000 },
});
/**
 * Turns yes or no into 1 or 0, so that the picture fits a goal of 1 and its text can show
 * progress.
 */
const isWhole = (): number => Number(mgr().isGetAllPintu());
/** The reward for the whole picture, a single row. */
export const signInPicture: GoalLine = {
  // A final id of 0 or undefined is dropped, which leaves the line without a row.
  ids: () => [cfg().getFinalId()].filter(Boolean),
  state: () => goal(isWhole(), 1, mgr().isGetFinalRwd()),
  reward: (id) => cfg().getReward(id, SignIn_Final),
  text: (id) => cfg().getTitle(id, SignIn_Final) + RewardItemUtil.getProgressText(isWhole(), 1),
  claim: () => claimBy(NetMsg_CONTINUESIGNIN_FinalRwd, undefined),
};
