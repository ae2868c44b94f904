/*
 * Declares the four requests and the one push of fly equipment, with the shape of what each
 * carries. The push goes straight to `FlyEquipMgr`, which the panels read when they redraw.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_FlyEquip1, DotEvent_FlyEquip2 } from '../../../ids/dotEvents';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { FlyEquipMgr } from './FlyEquipMgr';

/** Fly equipment. The pieces come with the other equipment; what is worn comes with a push, before the reply. */
export class FlyEquipMsgHdlr extends MsgHdlr {
  /**
   * Recover takes either one `id` or `isAll`; the union makes a request with neither a type error.
   */
  static override requests = {
    [Net.NetMsg_EQUIP_FlyEquipAll]: request('FlyEquipAllReq', (p: { infos: Messages['CommonKV1'][] }) => p),
    [Net.NetMsg_EQUIP_FlyEquipRecover]: request('FlyEquipRecoverReq', (p: { id: number } | { isAll: true }) => p),
    [Net.NetMsg_EQUIP_FlyEquipUpgrade]: request('FlyEquipUpgradeReq', (p: { part: number }) => p),
    [Net.NetMsg_EQUIP_FlyEquipDisplay]: request('FlyEquipDisplayReq', (p: { equipId: number }) => p),
  };
  /**
   * The push replaces the whole map of worn pieces, so a slot that it leaves out is empty
   * afterwards.
   */
  static override pushes = {
    [Net.NetMsg_FLY_onFlyEquipInfoNty]: push('FlyEquipInfoNty', (info) => FlyEquipMgr.ins().initFlyEquipInfo(info), [
      [DotEvent_FlyEquip1],
      [DotEvent_FlyEquip2],
    ]),
  };
}
