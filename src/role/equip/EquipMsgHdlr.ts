/*
 * Connects the equipment messages with the managers that hold the state. Requests hand their typed
 * payload on unchanged and touch no state. Pushes write into a manager and name the dot events for
 * what has changed, so that badges are worked out again. Bag events are raised once for each
 * source among the pieces, however many pieces a message carries.
 */
import { type DotEventArgs, MsgHdlr, push, request } from '../../boot/MsgHdlr';
import {
  DotEvent_ChangeProfessionEquip,
  DotEvent_EquipBagChange,
  DotEvent_EquipUpgradeChange,
  DotEvent_GodEquipInfo,
  DotEvent_RoleEquipChange,
  DotEvent_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_equipAllBtn,
} from '../../ids/dotEvents';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { AwakeGoldEquipMgr } from '../profession/AwakeGoldEquipMgr';
import type { Equipment } from './EquipmentBag';
import { EquipMgr } from './EquipMgr';

type Pairs = Messages['CommonKV1'][];
/** What the requests of the equipment panel take: the slots to raise by one level. */
type Slots = { typelist: number[] };
/**
 * Both shengpin requests, for a star and for a break, take this same shape.
 */
type Step = { costType: number; type: number };

/** One dot event for each source among the pieces. */
const bagChanges = (pieces: readonly Equipment[]): DotEventArgs[] =>
  Array.from(new Set(pieces.map(({ equipSrc }) => equipSrc)), (equipSrc) => [DotEvent_EquipBagChange, equipSrc]);

/** Equipment. The server pushes the new state before it answers, so the replies carry none. */
export class EquipMsgHdlr extends MsgHdlr {
  /**
   * Each function returns its argument as it is; its parameter type is there to fix the shape that
   * callers must pass.
   */
  static override requests = {
    [Net.NetMsg_EQUIP_EquipAll]: request('EquipAllReq', (p: { equipList: { type: number; id: number }[] }) => p),
    [Net.NetMsg_EQUIP_godEquipAll]: request('GodEquipAllReq', (p: { godEquipList: { type: number; id: number }[] }) => p),
    [Net.NetMsg_EQUIP_ChangeProfessionEquipAll]: request('ChangeProfessionEquipAllReq', (p: { infos: Pairs }) => p),
    [Net.NetMsg_EQUIP_UpgradeQianghua]: request('EquipUpgradeQianghuaReq', (p: Slots) => p),
    [Net.NetMsg_EQUIP_UpgradeJinglian]: request('EquipUpgradeJinglianReq', (p: Slots) => p),
    [Net.NetMsg_EQUIP_UpgradeDuanlian]: request('EquipUpgradeDuanlianReq', (p: Slots) => p),
    [Net.NetMsg_EQUIP_UpgradeGem]: request('EquipUpgradeGemReq', (p: Slots) => p),
    [Net.NetMsg_EQUIP_AutoRonglian]: request('EquipAutoRonglianReq', (p: { ids: number[] }) => p),
    [Net.NetMsg_EQUIP_ShengpinUpstar]: request('EquipShengpinUpstarReq', (p: Step) => p),
    [Net.NetMsg_EQUIP_ShengpinBreak]: request('EquipShengpinBreakReq', (p: Step) => p),
  };
  /**
   * Creation and deletion change the bag piece by piece, while the info push replaces everything
   * about worn pieces and levels, and so raises its events whatever has really changed.
   */
  static override pushes = {
    [Net.NetMsg_EQUIPMENT_onEquipmentCreate]: push(
      'EquipmentCreateNty',
      ({ equipments }) => equipments.forEach((piece) => EquipMgr.ins().addEquipment(piece)),
      { dotsFirst: ({ equipments }) => bagChanges(equipments) },
    ),
    [Net.NetMsg_EQUIPMENT_onEquipmentDelete]: push('EquipmentDeleteNty', ({ ids }) => {
      // The message has only ids, and the source of a piece can be read only from the piece
      // itself, so the removed pieces are collected here. Unknown ids give null and drop out.
      const removed = ids.flatMap((id) => EquipMgr.ins().delEquipment(id) ?? []);
      // Raised by hand because the events depend on what was removed. Three pieces from two
      // sources raise two events; if nothing was removed, there are none.
      MsgHdlr.raiseDots(bagChanges(removed));
    }),
    [Net.NetMsg_EQUIPMENT_onEquipmentInfoNty]: push('EquipmentInfoNty', (info) => EquipMgr.ins().initData(info), [
      [DotEvent_RoleEquipChange],
      [DotEvent_EquipUpgradeChange],
      [DotEvent_GodEquipInfo], // it tells which god equipment is worn
      [DotEvent_roleUI_subEquipUI_GodEquipBtn_subUpgradeUI_equipAllBtn],
    ]),
  };
  /**
   * These are listed by message name alone, without a Net id as key. A bag that comes in several
   * lists raises its events for each list.
   */
  static override namedPushes = [
    push(
      'EquipmentBagNty',
      ({ equipments }) => EquipMgr.ins().initEquipmentBagData(equipments),
      ({ equipments }) => bagChanges(equipments),
    ),
    push('AwakeGoldEquipNty', ({ infos }) => AwakeGoldEquipMgr.ins().initPlayerAwakeGoldEquipData(infos), [[DotEvent_ChangeProfessionEquip]]),
  ];
}
