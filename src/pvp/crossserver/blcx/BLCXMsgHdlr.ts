import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_BLCXUI_subBLCXRewardDefUI_drawBtn } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { BLCXMgr } from './BLCXMgr';

const dots = [[DotEvent_BLCXUI_subBLCXRewardDefUI_drawBtn]] as const;

export class BLCXMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_BLCX_TaskAward]: request('BlcxTaskAwardReq', ({ awardId }: { awardId: number }) => ({ awardId })),
    [Net.NetMsg_BLCX_RewardDraw]: request('BlcxRewardDrawReq'),
    [Net.NetMsg_BLCX_Revive]: request('BlcxReviveReq'),
    [Net.NetMsg_BLCX_Rank]: request('BlcxRankReq'),
    [Net.NetMsg_BLCX_Record]: request('BlcxRecordReq'),
  };
  static override pushes = {
    [Net.NetMsg_BLCX_onBlcxUserInfoNty]: push('BlcxUserInfoNty', (own) => BLCXMgr.ins().initUserInfo(own), dots),
    [Net.NetMsg_BLCX_onBlcxSceneInfoNty]: push('BlcxSceneInfoNty', (siege) => BLCXMgr.ins().initSceneInfo(siege), dots),
    [Net.NetMsg_BLCX_onBlcxScoreRewardNty]: push('BlcxScoreRewardNty', (progress) => BLCXMgr.ins().ladder.set(progress)),
    [Net.NetMsg_BLCX_onCityWallBossHpNty]: push('CityWallBossHpNty', (wall) => BLCXMgr.ins().initWall(wall)),
    [Net.NetMsg_BLCX_onPalaceBossHpNty]: push('PalaceBossHpNty', (gate) => BLCXMgr.ins().initGate(gate)),
    [Net.NetMsg_BLCX_onBlcxServerScoreNty]: push('BlcxServerScoreNty', ({ ranks }) => BLCXMgr.ins().setRankInfos(ranks)),
    [Net.NetMsg_BLCX_onBlcxEndNty]: push('BlcxEndNty', (end) => BLCXMgr.ins().initEndNty(end)),
  };
}
