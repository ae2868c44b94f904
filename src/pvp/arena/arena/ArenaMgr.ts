import { SN } from '../../../boot/SN';
import { ChallengePool } from '../../../common/ChallengePool';
import { LocalMsg_ARENA_CntRecover } from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

export type ArenaOpponent = Messages['ArenaOpponentInfo'];

const nothing = () => ({
  info: { rank: 0, store: 0, point: 0, topRank: 0 } as Omit<Messages['ArenaInfo'], 'challengeInfo'>,
  opponents: [] as readonly ArenaOpponent[],
  logs: [] as readonly Messages['ArenaLogInfo'][],
  ranks: [] as readonly Messages['ArenaRankInfo'][],
  rankTick: 0,
  /** Whom the next battle is against. */
  chosen: undefined as ArenaOpponent | undefined,
  /** The best place when the player last looked. */
  lastTopRank: 0,
  /** Server second at which others were last asked for. */
  refreshed: 0,
});

/** The ranked contest: the own place, the challenges that are left, and the five who can be challenged. */
export class ArenaMgr extends ChallengePool {
  static ins = singleState(() => new ArenaMgr());
  private state = nothing();

  constructor() {
    super({ max: 'arena_max_count', minutes: 'arena_cnt_refresh_interval', regained: () => SN.DLM(LocalMsg_ARENA_CntRecover) });
  }
  override clear(): void {
    super.clear();
    this.state = nothing();
  }

  initArenaInfo(info: Messages['ArenaInfo'] | null): void {
    this.state.info = info ?? nothing().info;
    this.setChallengeInfo(info?.challengeInfo ?? undefined);
  }
  initOpponentInfos = (opponents: readonly ArenaOpponent[]): void => void (this.state.opponents = opponents);
  initHistoryLogs = (logs: readonly Messages['ArenaLogInfo'][]): void => void (this.state.logs = logs);
  initArenaRanks = (ranks: readonly Messages['ArenaRankInfo'][]): void => void (this.state.ranks = ranks);
  setArenaRankTick = (tick: number): void => void (this.state.rankTick = tick);

  /** The role's place: 1 is the best, 0 before the server has told. */
  getRank = (): number => this.state.info.rank;
  getStore = (): number => this.state.info.store;
  getPoint = (): number => this.state.info.point;
  getTopRank = (): number => this.state.info.topRank;
  setLastTopRank = (): void => void (this.state.lastTopRank = this.getTopRank());
  getLastTopRank = (): number => this.state.lastTopRank;

  getOpponentInfos = (): readonly ArenaOpponent[] => this.state.opponents;
  getOpponentInfoByIndex = (index: number): ArenaOpponent | undefined => this.state.opponents[index];
  setChallengeOpponentInfo = (opponent: ArenaOpponent): void => void (this.state.chosen = opponent);
  getChallengeOpponentInfo = (): ArenaOpponent | undefined => this.state.chosen;
  setRefreshOpponetTime = (seconds: number): void => void (this.state.refreshed = seconds);
  getRefreshOpponetTime = (): number => this.state.refreshed;

  getHistoryLogs = (): readonly Messages['ArenaLogInfo'][] => this.state.logs;
  getArenaRanks = (): readonly Messages['ArenaRankInfo'][] => this.state.ranks;
  getArenaRankTick = (): number => this.state.rankTick;
}
