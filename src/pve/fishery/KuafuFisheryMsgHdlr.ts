import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Net from '../../ids/netMessages';
import { KuafuFisheryMgr } from './KuafuFisheryMgr';

/** pending: the log, the ranks of the fish king, and what a look into a creel shows */
export class KuafuFisheryMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_KUAFUFISHERY_FishingStart]: request('FishingStartReq', ({ isStart }: { isStart: boolean }) => ({ isStart })),
    [Net.NetMsg_KUAFUFISHERY_FishingLook]: request('FishingLookReq', ({ roleId }: { roleId: number }) => ({ roleId })),
    [Net.NetMsg_KUAFUFISHERY_FishingGet]: request('FishingGetReq', ({ fishIndex }: { fishIndex: number }) => ({ param: fishIndex })),
  };
  static override pushes = {
    [Net.NetMsg_KUAFUFISHERY_FishingInfoNty]: push('FishingInfoNty', (info) => KuafuFisheryMgr.ins().initKFFisheryInfo(info)),
    [Net.NetMsg_KUAFUFISHERY_FishingScoreNty]: push('FishingScoreNty', ({ ranks }) => KuafuFisheryMgr.ins().initKFFisheryScoreInfo(ranks)),
    [Net.NetMsg_KUAFUFISHERY_FishingScoreChangeNty]: push('FishingScoreChangeNty', (changes) => KuafuFisheryMgr.ins().setKFFisheryScoreInfo(changes)),
    [Net.NetMsg_KUAFUFISHERY_onFishKingInfoNty]: push('FishKingInfoNty', (fishKing) => KuafuFisheryMgr.ins().initFishKingInfo(fishKing)),
    [Net.NetMsg_KUAFUFISHERY_onFishingInfoEndNty]: push('FishingInfoEndNty', (end) => KuafuFisheryMgr.ins().initKuafuFisheryEndNty(end)),
  };
}
