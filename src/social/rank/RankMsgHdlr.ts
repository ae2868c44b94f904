import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { NetMsg_RANK_onRankDatasNty, NetMsg_RANK_RankInfo } from '../../ids/netMessages';
import { RankMgr } from './RankMgr';

/** Of damage to one boss, whose id comes as `param1`. */
const RANK_OF_BOSS = 40;
interface Places {
  rankType: number;
  /** From 1, both included. */
  startIndex: number;
  endIndex: number;
  param1?: number;
}

/** The rows come as a push before the reply. pending: the own place, worship and the top three */
export class RankMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_RANK_RankInfo]: request('RankInfoReq', ({ param1, ...places }: Places) =>
      places.rankType === RANK_OF_BOSS ? { ...places, param1 } : places,
    ),
  };
  static override pushes = {
    [NetMsg_RANK_onRankDatasNty]: push('RankDatasNty', ({ rankDatas }) => {
      if (rankDatas) RankMgr.ins().initRankDatas(rankDatas.rankType, rankDatas);
    }),
  };
}
