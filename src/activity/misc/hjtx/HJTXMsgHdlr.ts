/*
 * Sends the throws and the claims of layer rewards, and stores in HJTXMgr what the server reports.
 * The reply to a throw brings place, layer and counts but no cells; those come with the infos
 * push. A claim stores nothing itself: the taken rewards arrive by push.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Dot from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { HJTXMgr } from './HJTXMgr';

export class HJTXMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_HJTX_Throw]: request(
      'HuanjingtanxianReq',
      ({ point }: { point: number }) => ({ gotoLayer: point }),
      (reply) => HJTXMgr.ins().afterThrow(reply),
      [[Dot.DotEvent_HJTXThrow]],
    ),
    [Net.NetMsg_HJTX_GetLayerAward]: request('HuanjingtanxianRewardReq', ({ cfgId }: { cfgId: number }) => ({ cfgId })),
  };
  static override pushes = {
    [Net.NetMsg_HJTX_onInfosNty]: push('HuanjingtanxianNty', (info) => HJTXMgr.ins().initData(info), [[Dot.DotEvent_HJTXInfos]]),
    [Net.NetMsg_HJTX_onRewardNty]: push('HuanjingtanxianRewardNty', (info) => HJTXMgr.ins().initAwardData(info), [
      [Dot.DotEvent_HJTXReward],
      [Dot.DotEvent_HJTX_loopAward],
    ]),
  };
}
