/*
 * Ties the barbecue's net messages to the server's protocol: which request goes out, what its body
 * holds and which method of GuildBarbecueMgr takes the reply or push. The panels send by these ids
 * and then read the manager, so no state is kept here.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import * as Net from '../../ids/netMessages';
import { GuildBarbecueMgr } from './GuildBarbecueMgr';

/** Rounds and seasonings go by the server's clock. */
const forceCorrectClientTime = (): void => NetMsgHdlr.ins().requestMsg(Net.NetMsg_TIME_ServerTime, undefined);

export class GuildBarbecueMsgHdlr extends MsgHdlr {
  /**
   * Placing, seasoning and picking up ask for the server's time before the request itself; giving
   * doesn't. Pickup and give both end in afterPickup, because each reply carries the roastItemId
   * that the manager keeps for the grill.
   */
  static override requests = {
    [Net.NetMsg_GUILDBARBECUE_PlaceRoast]: request('PutOnBarbecueReq', undefined, (reply) => GuildBarbecueMgr.ins().afterPlaceRoast(reply), {
      before: forceCorrectClientTime,
    }),
    [Net.NetMsg_GUILDBARBECUE_StartSauce]: request(
      'BeginSeasoningReq',
      ({ roleId }: { roleId: number }) => ({ roleId }),
      (reply) => GuildBarbecueMgr.ins().afterStartSauce(reply),
      { before: forceCorrectClientTime },
    ),
    [Net.NetMsg_GUILDBARBECUE_Pickup]: request('CollectBarbecueReq', undefined, (reply) => GuildBarbecueMgr.ins().afterPickup(reply), {
      before: forceCorrectClientTime,
    }),
    [Net.NetMsg_GUILDBARBECUE_GiveSb]: request(
      'GiveBarbecueReq',
      ({ roleId, itemUniqueId }: { roleId: number; itemUniqueId: number }) => ({ roleId, itemUniqueId }),
      (reply) => GuildBarbecueMgr.ins().afterPickup(reply),
    ),
  };
  /**
   * Each push replaces its whole part of the manager's state, not single fields of it.
   */
  static override pushes = {
    [Net.NetMsg_GUILDBARBECUE_onRoastInfosNty]: push('GuildBarbecueInfoNty', (info) => GuildBarbecueMgr.ins().updateRoastInfo(info)),
    [Net.NetMsg_GUILDBARBECUE_onActInfoNty]: push('GuildBarbecueActInfoNty', (info) => GuildBarbecueMgr.ins().updateActInfo(info)),
    [Net.NetMsg_GUILDBARBECUE_onMyInfoNty]: push('GuildBarbecueUserInfoNty', (info) => GuildBarbecueMgr.ins().updateMyInfo(info)),
  };
}
