import { BattleUtil } from '../../battle/BattleUtil';
import { SN } from '../../boot/SN';
import type { TeamGroup } from './TeamGroup';
import type { TeamLadder } from './TeamLadder';

/** How many stages must have been won before all are swept at once. */
export const SWEEP_COND_GUANQIA_COUNT = 6;

/** Sweeps all stages that were won before. */
export function sweepAll(fightType: number, ladder: TeamLadder): void {
  if (ladder.getGuanqiaPassCntInHistory() >= SWEEP_COND_GUANQIA_COUNT) BattleUtil.reqDungeonCleanout(fightType, 0);
  else SN.AMT(SN.GS('ldlh_sweep_cond').replace('COUNT', String(SWEEP_COND_GUANQIA_COUNT)));
}
/** The chosen stage of a ladder, for its panel. */
export const ladderSweep = (fightType: number, ladder: TeamLadder, fubenId: () => number): Parameters<TeamGroup['init']>[1]['sweep'] => ({
  passed: () => ladder.hasGuanqiaPassInHistory(fubenId()),
  lit: () => ladder.canSweep(fubenId()),
  one: () => BattleUtil.reqDungeonCleanout(fightType, fubenId()),
  all: () => sweepAll(fightType, ladder),
});
