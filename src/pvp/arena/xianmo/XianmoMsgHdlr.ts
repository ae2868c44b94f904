/*
 * Ties the messages of the camp fight to XianmoMgr: replies and pushes are written there, and the
 * pages read them back. The purchase stores nothing from its reply; the counts change with the
 * info push.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Net from '../../../ids/netMessages';
import { XianmoMgr } from './XianmoMgr';

/** The messages of the camp fight. */
export class XianmoMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_XIANMO_BuyFairyDevilFightCnt]: request('BuyFairyDevilFightCntReq'),
    /** The fight against the opponent starts by itself. */
    [Net.NetMsg_XIANMO_FairyDevilFightMatch]: request('FairyDevilFightMatchReq', undefined, (reply) => XianmoMgr.ins().setOpponentInfo(reply), {
      // Runs ahead of the request: the former opponent is dropped, so that it isn't shown for the
      // new match, and the raised flag blocks a second search.
      before: () => {
        XianmoMgr.ins().setOpponentInfo(undefined);
        XianmoMgr.ins().setIsBattleFlag(true);
      },
      // No fight follows a refusal, so no battle end would lower the flag; without this the player
      // couldn't search again.
      refused: () => XianmoMgr.ins().setIsBattleFlag(false),
    }),
    [Net.NetMsg_XIANMO_FairyDevilFightRankData]: request('FairyDevilFightRankDataReq', undefined, ({ campScore }) =>
      XianmoMgr.ins().setCampInfos(campScore),
    ),
  };
  static override pushes = {
    [Net.NetMsg_XIANMO_onFairyDevilFightInfoNty]: push('FairyDevilFightInfoNty', ({ camp, buyCnt, remiderCnt }) => {
      XianmoMgr.ins().setCampId(camp);
      XianmoMgr.ins().setBuyCnt(buyCnt);
      XianmoMgr.ins().setRemiderCnt(remiderCnt);
    }),
    [Net.NetMsg_XIANMO_onFairyWorshipNty]: push('FairyWorshipNty', ({ roleInfos }) => XianmoMgr.ins().setRoleInfos(roleInfos)),
  };
}
