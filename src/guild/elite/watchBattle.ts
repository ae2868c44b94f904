import { BattleUtil } from '../../battle/BattleUtil';
import { FightType_GuildEliteWatched, GuildEliteMgr } from './GuildEliteMgr';

/** `startTick`, a server time, for a battle that is still being fought: it is joined where it stands. */
export function watchBattle(reportId: number, startTick?: number): void {
  const mgr = GuildEliteMgr.ins();
  if (!BattleUtil.reqViewBattle(reportId, FightType_GuildEliteWatched, null, () => mgr.endWatching())) return;
  mgr.setViewBarrage(startTick !== undefined, startTick);
  mgr.setViewReport(startTick === undefined);
}
