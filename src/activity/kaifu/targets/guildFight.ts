/*
 * Presents the guild fight tasks as a goal line, with progress and claimed gifts read from the
 * manager on each call and claims sent through the activity's handle.
 */
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { Activity_KaifuGuildFight } from '../../../ids/activities';
import { Skip_KaifuGuildFightTask } from '../../../ids/skips';
import { act } from '../../base/act';
import { GuildFightCfg } from './GuildFightCfg';
import { GuildFightMgr } from './GuildFightMgr';

const cfg = (): GuildFightCfg => GuildFightCfg.ins();
const mgr = (): GuildFightMgr => GuildFightMgr.ins();

/** Tasks in the guild fights; the server tells which are done. */
export const guildFight: GoalLine = {
  ids: () => cfg().getAllIds(act(Activity_KaifuGuildFight).plan()),
  // A claimed task can still count as done, so taken has to be tested before ready.
  state: (id) => (mgr().isGotGift(id) ? 'taken' : mgr().isCanGotGift(id) ? 'ready' : 'locked'),
  reward: (id) => cfg().getReward(id),
  // Progress is shown out of 1, and a task without a value yet counts as 0.
  text: (id) => cfg().getDescStr(id) + RewardItemUtil.getProgressText(mgr().getInfoValue(id) ?? 0, 1),
  claim: (id) => act(Activity_KaifuGuildFight).claim(id),
  below: () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_KaifuGuildFightTask),
  weights: { taken: 1000, ready: -1000 },
};
