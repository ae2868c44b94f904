import { NetTimer } from '../../../app/NetTimer';
import { type DotEventArgs, MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { openPanel } from '../../../common/openPanel';
import { DotEvent_ArenaInfo, DotEvent_ShopCondChange } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { Panel_KingFightWinUI } from '../../../ids/panels';
import { Shop_Arena, Shop_ArenaWelfare } from '../../../ids/shops';
import { ArenaMgr } from './ArenaMgr';

/** The best place ever unlocks goods of both shops. */
const dots: readonly DotEventArgs[] = [[DotEvent_ArenaInfo], [DotEvent_ShopCondChange, Shop_Arena], [DotEvent_ShopCondChange, Shop_ArenaWelfare]];

/** The messages of the ranked contest. */
export class ArenaMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_ARENA_InitArena]: request('InitArenaReq', undefined, () => ArenaMgr.ins().setLastTopRank()),
    [Net.NetMsg_ARENA_RefreshOpponent]: request('RefreshOpponentReq', undefined, () =>
      ArenaMgr.ins().setRefreshOpponetTime(NetTimer.ins().getServerTime()),
    ),
    [Net.NetMsg_ARENA_BuyArenaCnt]: request(
      'BuyArenaCntReq',
      undefined,
      ({ currentAvaiableCount, challengeBuy }) => {
        ArenaMgr.ins().setCurrentAvaiableCount(currentAvaiableCount);
        ArenaMgr.ins().setChallengeBuy(challengeBuy);
      },
      dots,
    ),
    /** An opponent who gives up: the win comes at once. */
    [Net.NetMsg_ARENA_ReawrdSecKill]: request('ReawrdSecKillReq', undefined, ({ winAwardTips }) =>
      openPanel(Panel_KingFightWinUI, { fightType: 0, param1: 0, win: true, gainTipsNty: winAwardTips ?? undefined }),
    ),
    [Net.NetMsg_ARENA_HistoryLog]: request('HistoryLogReq'),
    [Net.NetMsg_ARENA_ArenaRank]: request('ArenaRankReq'),
    [Net.NetMsg_ARENA_OneKeyChallengeArena]: request('OneKeyChallengeArenaReq', undefined, () => ArenaMgr.ins().setCurrentAvaiableCount(0), [
      [DotEvent_ArenaInfo],
    ]),
  };
  static override pushes = {
    [Net.NetMsg_ARENA_ArenaInfoNty]: push(
      'ArenaInfoNty',
      ({ arenaInfo, opponents }) => {
        ArenaMgr.ins().initArenaInfo(arenaInfo);
        ArenaMgr.ins().initOpponentInfos(opponents);
      },
      dots,
    ),
    [Net.NetMsg_ARENA_ArenaBriefInfoNty]: push('ArenaBriefInfoNty', ({ arenaInfo }) => ArenaMgr.ins().initArenaInfo(arenaInfo)),
    [Net.NetMsg_ARENA_RefreshOpponentNty]: push('RefreshOpponentNty', ({ opponents }) => ArenaMgr.ins().initOpponentInfos(opponents)),
    [Net.NetMsg_ARENA_HistoryLogNty]: push('HistoryLogNty', ({ logs }) => ArenaMgr.ins().initHistoryLogs(logs)),
    [Net.NetMsg_ARENA_ArenaRankNty]: push('ArenaRankNty', ({ ranks, tick }) => {
      ArenaMgr.ins().initArenaRanks(ranks);
      ArenaMgr.ins().setArenaRankTick(tick);
    }),
  };
}
