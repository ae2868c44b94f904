import { isDecided } from './CupGames';
import type { CupMgr } from './CupMgr';

/** The marks that can stand over a match in the bracket. */
export const Mark_None = 0;
export const Mark_Open = 1;
export const Mark_Bet = 2;
export const Mark_CanRaise = 3;
export const Mark_Raised = 4;
export const Mark_Live = 5;
export const Mark_Replay = 6;
/** The contestants of the match are not known yet. */
export const Mark_Waiting = 7;
export const BLANK = ['', 44] as const;
/** Their pictures, and how large they are in pixels. */
export const marks: Readonly<Record<number, readonly [source: string, size: number]>> = {
  [Mark_Open]: ['148ya1', 44],
  [Mark_Bet]: ['148ya2', 44],
  [Mark_CanRaise]: ['148jiazhu', 44],
  [Mark_Raised]: ['148jiazhu1', 44],
  [Mark_Live]: ['148guanzhan', 28],
  [Mark_Replay]: ['148bofang', 28],
};

/** The mark over a match between two who are known: it can be seen again, seen now, or bet on. */
export function markOf(mgr: CupMgr, resultIdx: number): number {
  if (isDecided(mgr.getEGResultInfo(resultIdx))) return Mark_Replay;
  if (mgr.isInBattle()) return Mark_Live;
  if (!mgr.getBetInfo(resultIdx)?.betType) return Mark_Open;
  if (mgr.getAddBetInfo(resultIdx)?.betType) return Mark_Raised;
  return mgr.canAddBet(resultIdx) ? Mark_CanRaise : Mark_Bet;
}
