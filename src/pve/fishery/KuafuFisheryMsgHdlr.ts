/*
 * Maps the fishery's message ids to what is sent and to where replies and pushes are kept. A
 * request entry builds the message from the caller's parameters and may store the reply; a push
 * entry stores its data in `KuafuFisheryMgr`, which the panels read when they draw. The log push
 * has a second step, which decides whether the badge is to be lit again.
 */
import { DotMgr } from '../../app/dot/DotMgr';
import { BattleStatistics } from '../../battle/stage/BattleStatistics';
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { Badge } from '../../ids/badges';
import { DotEvent_FishingLog } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { KuafuFisheryMgr } from './KuafuFisheryMgr';

/**
 * A function and not a constant, so that a message reaches the manager of the present login.
 */
const mgr = (): KuafuFisheryMgr => KuafuFisheryMgr.ins();

export class KuafuFisheryMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_KUAFUFISHERY_FishingStart]: request('FishingStartReq', ({ isStart }: { isStart: boolean }) => ({ isStart })),
    [Net.NetMsg_KUAFUFISHERY_FishingLook]: request(
      'FishingLookReq',
      ({ roleId }: { roleId: number }) => ({ roleId }),
      ({ fighting, fishList }) => {
        mgr().initRoleFc(fighting);
        mgr().initRoleFishList(fishList);
      },
    ),
    [Net.NetMsg_KUAFUFISHERY_FishingGet]: request(
      'FishingGetReq',
      ({ fishIndex }: { fishIndex: number }) => ({ param: fishIndex }),
      ({ fishList }) => mgr().initRoleFishList(fishList),
    ),
    [Net.NetMsg_KUAFUFISHERY_LookFishingScoreRank]: request(
      'LookFishingScoreRankReq',
      (p: { rankType?: number } | void) => (p?.rankType ? { rankType: p.rankType } : {}),
      ({ ranks }) => BattleStatistics.ins().initKuafuFisheryRankInfo(ranks),
    ),
  };
  /**
   * Score changes are merged into the fishers already known; the other pushes replace what the
   * manager held.
   */
  static override pushes = {
    [Net.NetMsg_KUAFUFISHERY_FishingInfoNty]: push('FishingInfoNty', (info) => mgr().initKFFisheryInfo(info)),
    [Net.NetMsg_KUAFUFISHERY_FishingScoreNty]: push('FishingScoreNty', ({ ranks }) => mgr().initKFFisheryScoreInfo(ranks)),
    [Net.NetMsg_KUAFUFISHERY_FishingScoreChangeNty]: push('FishingScoreChangeNty', (changes) => mgr().setKFFisheryScoreInfo(changes)),
    [Net.NetMsg_KUAFUFISHERY_FishingLogNty]: push('FishingLogNty', (nty) => mgr().initKFFisheryLogInfo(nty), {
      after: ({ logs }) => tellNewLogs(logs.length),
    }),
    [Net.NetMsg_KUAFUFISHERY_LookFishingScoreRankNty]: push('LookFishingScoreRankNty', (ranking) => mgr().initKFFisheryRankInfo(ranking)),
    [Net.NetMsg_KUAFUFISHERY_onSyncFishingScoreRankNty]: push('SyncFishingScoreRankNty', ({ ranks }) => mgr().initSyncFishingRankInfo(ranks)),
    [Net.NetMsg_KUAFUFISHERY_onFishKingInfoNty]: push('FishKingInfoNty', (fishKing) => mgr().initFishKingInfo(fishKing)),
    [Net.NetMsg_KUAFUFISHERY_onFishingInfoEndNty]: push('FishingInfoEndNty', () => mgr().initKuafuFisheryEndNty(true)),
  };
}

/** Each fishery begins a log of its own, which is shorter than the last one. */
function tellNewLogs(count: number): void {
  // Goes by length: after 4 lines another 4 are no news, but 5 or 2 are. An empty log is never
  // new.
  const isNew = count > 0 && count !== mgr().getLogsCount();
  // Stored before the return, so an empty log sets the count to 0 and the next log with lines in
  // it is new, whatever its length.
  mgr().setLogsCount(count);
  if (!isNew) return;
  DotMgr.ins().cancelCloseDotForever(Badge.FisheryRecord);
  DotMgr.ins().triggerDotEvent(DotEvent_FishingLog);
}
