/*
 * Builds the lines behind the goal pages: one for targets of limited time, one for growth steps
 * and one for recharges. Each joins a table, which tells what a row needs and gives, with a
 * manager, which tells how far the player is and what is taken. Both are passed as functions and
 * called anew for each question, so creating a line on import builds neither, and answers follow
 * what the manager holds at that time.
 */
import { SysFuncSkipCfg } from '../../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import type { LimitTable, RechargeTable, UpTable } from './FamilyTable';
import type { RankState } from './RankState';

/**
 * Tests for undefined, not for falsiness, so a need of 0 still gets its progress text.
 */
const withProgress = (text: string, have: number, need: number | undefined): string =>
  text + (need === undefined ? '' : RewardItemUtil.getProgressText(have, need));

interface LimitRules {
  /** Kinds of targets that are reached or not, whatever their condition says. */
  yesNo?: readonly number[];
  /** A row that is not reached leads to where that is done. */
  leads?: true;
}
type Limits = Pick<RankState, 'getLimitParam' | 'isGotLimitGifts'>;
/** Targets of limited time: what can be claimed stands first. */
export function limitLine(activityId: number, cfg: () => LimitTable, mgr: () => Limits, { yesNo = [], leads }: LimitRules = {}): GoalLine {
  // Kind 7 with a condition of 3 needs 1 here, so a progress of 1 is enough; a kind that isn't
  // listed would need 3.
  const need = (id: number): number | undefined => (yesNo.includes(cfg().getTaskType(id)) ? 1 : cfg().getParam(id));
  // A ready row weighs -1000 and moves to the front, a taken one 1000 and moves to the back;
  // locked rows get no weight from here.
  return activityLine(act(activityId), {
    ids: () => cfg().getAllIds(),
    have: (id) => mgr().getLimitParam(id),
    need,
    taken: (id) => mgr().isGotLimitGifts(id),
    reward: (id) => cfg().getReward(id),
    text: (id) => withProgress(cfg().getDescStr(id), mgr().getLimitParam(id), need(id)),
    weights: { taken: 1000, ready: -1000 },
    ...(leads && { below: (id) => SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(cfg().getSkipId(id))) }),
  });
}

/** Steps of the growth system itself. */
export const upLine = (activityId: number, cfg: () => UpTable, mgr: () => RankState): GoalLine =>
  activityLine(act(activityId), {
    ids: () => cfg().getAllIdsByPlan(),
    have: (id) => mgr().getUpParam(id),
    need: (id) => cfg().getCond(id),
    taken: (id) => mgr().isGotUpGift(id),
    reward: (id) => cfg().getReward(id),
    text: (id) => withProgress(cfg().getDescStr(id), mgr().getUpParam(id), cfg().getCond(id)),
    weights: { taken: 1000 },
  });

/**
 * A missing price reads as 0.
 */
export const yuanText = (rmb: number | undefined): string => `${rmb ?? 0}${SN.GS('yuan')}`;
/** Rewards for what is recharged while the activity runs. */
export const rechargeLine = (activityId: number, cfg: () => RechargeTable, mgr: () => RankState): GoalLine =>
  activityLine(act(activityId), {
    ids: () => cfg().getAllIdsByPlan(),
    // The id is ignored: each row is measured against the same total, so one large recharge can
    // make several rows ready at once.
    have: () => mgr().getRmb(),
    need: (id) => cfg().getMoney(id),
    taken: (id) => mgr().isGotRechargeGift(id),
    reward: (id) => cfg().getReward(id),
    text: (id) => yuanText(cfg().getMoney(id)),
    weights: { taken: 1000 },
  });
