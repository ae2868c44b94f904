/*
 * Describes the two kinds of spending goals in the form that the claim pages use. Each function
 * binds one activity id and joins the table's rows with the player's state. Amounts and ids are
 * passed as functions and read at each call, so a line can outlive a change of state.
 */
import type { GoalLine } from '../../../common/claim/GoalLine';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { ActivityMgr } from '../../base/ActivityMgr';
import { progressText } from '../../base/progress';
import { FestivalConsumeCfg } from './FestivalConsumeCfg';
import { FestivalContinueConsumeCfg } from './FestivalContinueConsumeCfg';
import { FestivalContinueConsumeMgr } from './FestivalContinueConsumeMgr';

const weights = { taken: 100000 };

export interface ConsumeLine extends GoalLine {
  /** How much of a row's gold is spent, as markup. */
  progress(id: number): string;
}
/** Rewards for the gold that is spent while the activity runs. */
export function festivalConsume(activityId: number): ConsumeLine {
  const cfg = FestivalConsumeCfg.ins();
  const have = (): number => ActivityMgr.ins().getFestivalGold(activityId);
  const line = activityLine(act(activityId), {
    ids: () => cfg.getIdsByActId(activityId),
    have,
    need: (id) => cfg.getConsumeGold(id),
    reward: (id) => cfg.getReward(id),
    text: (id) => cfg.getDesc(id),
    weights,
  });
  // Here a goal without a gold value counts as 0, while `need` above passes the undefined on.
  return { ...line, progress: (id) => progressText(have(), cfg.getConsumeGold(id) ?? 0, { cap: true }) };
}
/** Rewards for spending enough on several days in a row. */
export function festivalContinueConsume(activityId: number): GoalLine {
  const activity = act(activityId);
  const cfg = FestivalContinueConsumeCfg.ins();
  // Keeps the accessor and not its result, so each call asks for the manager anew.
  const mgr = FestivalContinueConsumeMgr.ins;
  // With a longest run of 5 days and a current one of 2, this gives 5.
  const days = (): number => mgr().getMaxDay(activityId);
  return activityLine(activity, {
    ids: () => cfg.getIdsByPlanId(activity.plan(), activityId),
    have: days,
    need: (id) => cfg.getNeededDay(id),
    // Stated here through the manager, while `festivalConsume` gives `activityLine` no `taken`.
    taken: (id) => mgr().isGotGift(id, activityId),
    reward: (id) => cfg.getReward(id),
    text: (id) => cfg.getDesc(id) + progressText(days(), cfg.getNeededDay(id) ?? 0, { cap: true }),
    weights,
  });
}
