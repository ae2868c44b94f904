/*
 * Connects the messages of god equipment with GodEquipMgr. Requests pass their parameters on
 * unchanged, and pushes write the new state into the manager and name the dot event that goes with
 * it. Awakening is the one request here with a reply handler, which stores the new level.
 */
import { type DotEventArgs, MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_GodEquipAwakeUp, DotEvent_GodEquipInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { GodEquipMgr } from './GodEquipMgr';

type OfPart = { partType: number };
type OfPiece = { equipId: number };
/**
 * One list serves both the sending and the reply of the awakening, so the two raise the same
 * event.
 */
const awakeUp: readonly DotEventArgs[] = [[DotEvent_GodEquipAwakeUp]];

/** God equipment. The new state of a part comes by push, but for its awake level, which the reply tells too. */
export class GodEquipMsgHdlr extends MsgHdlr {
  /**
   * The identity functions are there for their types: they fix which parameters each request
   * takes.
   */
  static override requests = {
    [Net.NetMsg_GODEQUIP_onGodEquipUpgrade]: request('UpgradeGodEquipReq', (p: OfPart) => p),
    [Net.NetMsg_GODEQUIP_ShengjieGodEquip]: request('ShengjieGodEquipReq', (p: OfPart & OfPiece) => p),
    [Net.NetMsg_GODEQUIP_XilianGodEquip]: request('XilianGodEquipReq', (p: OfPart & { xilianType: number; autoBuy: boolean }) => p),
    [Net.NetMsg_GODEQUIP_DisplayGodEquip]: request('DisplayGodEquipReq', (p: OfPiece) => p),
    [Net.NetMsg_GODEQUIP_onGodEquipRecover]: request('GodEquipRecoverReq', (p: OfPiece) => p),
    [Net.NetMsg_GODEQUIP_GodEquipAwakeUp]: request(
      'GodEquipAwakeUpReq',
      (p: OfPart) => p,
      ({ partType, newLv }) => GodEquipMgr.ins().setAwakeLv(partType, newLv),
      { sent: () => MsgHdlr.raiseDots(awakeUp), dots: awakeUp }, // again when the new level is here
    ),
  };
  /**
   * The first push replaces the entry of one part and leaves the others. The second replaces the
   * whole map, so a part absent from its list has no info afterwards.
   */
  static override pushes = {
    [Net.NetMsg_GODEQUIP_onGodEquipInfoNty]: push(
      'GodEquipInfoNty',
      ({ info }) => {
        // The message may come without info; the stored parts then stay as they are.
        if (info) GodEquipMgr.ins().initGodEquipInfo(info);
      },
      [[DotEvent_GodEquipInfo]],
    ),
    [Net.NetMsg_GODEQUIP_onGodEquipAllInfoNty]: push('GodEquipAllInfoNty', ({ infos }) => GodEquipMgr.ins().initGodEquipAllInfo(infos), [
      [DotEvent_GodEquipInfo],
    ]),
  };
}
