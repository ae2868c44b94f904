/*
 * Connects the underground's messages with DGTBMgr. Requests pass their parameters on unchanged,
 * and the pushes write the board and the personal state into the manager.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_DGTBUI_reward } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { DGTBMgr } from './DGTBMgr';

/**
 * Names the reward dot that goes with a drawn reward and with both pushes.
 */
const dots = [[DotEvent_DGTBUI_reward]] as const;
type Position = { positionId: number };

export class DGTBMsgHdlr extends MsgHdlr {
  /**
   * Drawing a reward is the one request here whose reply changes the manager, by the id that was
   * sent. The others bring no change of their own here, so new positions, stock and power come in
   * through the pushes.
   */
  static override requests = {
    [Net.NetMsg_DGTB_UTMobile]: request('UTMobileReq', (p: Position) => p),
    [Net.NetMsg_DGTB_OpenPosition]: request('DgtbOpenPositionReq', (p: Position) => p),
    [Net.NetMsg_DGTB_UTNextLayer]: request('UTNextLayerReq', (p: { layer: number }) => p),
    [Net.NetMsg_DGTB_UTShopBuy]: request('UTShopBuyReq', (p: { productId: number }) => p),
    [Net.NetMsg_DGTB_UTBuyMotivePowers]: request('UTBuyMotivePowersReq', (p: { count: number }) => p),
    [Net.NetMsg_DGTB_RewardDraw]: request(
      'DgtbRewardDrawReq',
      (p: { id: number }) => p,
      (_reply, { id }) => DGTBMgr.ins().addDrawnReward(id),
      dots,
    ),
  };
  static override pushes = {
    [Net.NetMsg_DGTB_onUndergroundTreasureMapNty]: push('UndergroundTreasureMapNty', (board) => DGTBMgr.ins().initMap(board), dots),
    [Net.NetMsg_DGTB_onUTPersonalInfoNty]: push('UTPersonalInfoNty', (info) => DGTBMgr.ins().initPerson(info), dots),
  };
}
