/*
 * Supplies the arena rewards as a goal line: the row ids, the state of each, its texts and its
 * claim. A state combines what the activity records as taken with the best place held by
 * HefuActivityMgr.
 */
import { FuncUtil } from '../../app/FuncUtil';
import type { GoalLine } from '../../common/claim/GoalLine';
import { openPanel } from '../../common/openPanel';
import { Activity_HefuArenaRank } from '../../ids/activities';
import { Func_HefuArenaRank } from '../../ids/functions';
import { Panel_ArenaUI } from '../../ids/panels';
import { act } from '../base/act';
import { HefuActivityMgr } from './HefuActivityMgr';
import { HefuArenaRankCfg } from './HefuArenaRankCfg';

const activity = act(Activity_HefuArenaRank);

/** Rewards for the best place in the arena; who has not had it yet is led there. */
export const hefuArenaRank: GoalLine = {
  ids: () => HefuArenaRankCfg.ins().getAllIds(),
  state(id) {
    // Asked first, because a taken row is still reached and would otherwise show as ready again.
    if (activity.isTaken(id)) return 'taken';
    // A row for place 10 is ready at best place 7 and locked at 12 or at 0, which is no place.
    return HefuArenaRankCfg.ins().isReached(id, HefuActivityMgr.ins().getMaxArenaRank()) ? 'ready' : 'locked';
  },
  reward: (id) => HefuArenaRankCfg.ins().getDisplayReward(id),
  text: (id) => HefuArenaRankCfg.ins().getDesc(id),
  claim: (id) => activity.claim(id),
  below() {
    if (FuncUtil.checkFuncOpen(Func_HefuArenaRank)) openPanel(Panel_ArenaUI);
  },
  weights: { taken: 100_000, ready: -100_000 },
};
