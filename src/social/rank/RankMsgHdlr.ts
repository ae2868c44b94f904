import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_KingFightInfo, DotEvent_RankWorship, DotEvent_TXDYInfo } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { RankType_Fc, RankType_FestivalBoss } from '../../ids/rankTypes';
import { RankMgr } from './RankMgr';

interface Ranking {
  rankType: number;
  /** The boss, for the ranking by damage to it. */
  param1?: number;
}
interface Places extends Ranking {
  /** The first place to ask for, from 1; both ends are included. */
  startIndex: number;
  endIndex: number;
}
const fill = <Asked extends Ranking>({ param1, ...asked }: Asked): Omit<Asked, 'param1'> & { param1?: number } =>
  asked.rankType === RankType_FestivalBoss ? { ...asked, param1 } : asked;

/** The rows of a ranking come as a push before the reply, so whoever asks for them finds them in `RankMgr`. */
export class RankMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_RANK_GetRankInfo]: request('GetRankInfoReq', fill<Ranking>, (place) => RankMgr.ins().initSelfRankInfo(place), {
      dots: ({ rankType }) => (rankType === RankType_Fc ? [[DotEvent_KingFightInfo], [DotEvent_TXDYInfo]] : []), // both are open to ranked roles only
    }),
    [Net.NetMsg_RANK_RankInfo]: request('RankInfoReq', fill<Places>),
    [Net.NetMsg_RANK_RankWorship]: request('RankWorshipReq'),
  };
  static override pushes = {
    [Net.NetMsg_RANK_onRankDatasNty]: push('RankDatasNty', ({ rankDatas }) => {
      if (rankDatas) RankMgr.ins().initRankDatas(rankDatas.rankType, rankDatas);
    }),
    [Net.NetMsg_RANK_onRankWorshipNty]: push('RankWorshipNty', ({ isWorship }) => RankMgr.ins().setIsWorship(isWorship), [[DotEvent_RankWorship]]),
    [Net.NetMsg_RANK_Top3LoginedInfoNty]: push('Top3LoginedInfoNty', (top3) => RankMgr.ins().initTop3Info(top3)),
  };
}
