import { DotMgr } from '../../app/dot/DotMgr';
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_ChangeProfessionEquip, DotEvent_EquipBagChange, DotEvent_EquipUpgradeChange, DotEvent_RoleEquipChange } from '../../ids/dotEvents';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { AwakeGoldEquipMgr } from '../profession/AwakeGoldEquipMgr';
import type { Equipment } from './EquipmentBag';
import { EquipMgr } from './EquipMgr';

type Pairs = Messages['CommonKV1'][];
/** What the requests of the equipment panel take: the slots to raise by one level. */
type Slots = { typelist: number[] };
type Step = { costType: number; type: number };

const bagChanged = (piece: Equipment | null): void => {
  if (piece) DotMgr.ins().triggerDotEvent(DotEvent_EquipBagChange, piece.equipSrc);
};

/** Equipment. The server pushes the new state before it answers, so the replies carry none. */
export class EquipMsgHdlr extends MsgHdlr {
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
  static override pushes = {
    [Net.NetMsg_EQUIPMENT_onEquipmentCreate]: push('EquipmentCreateNty', ({ equipments }) => {
      for (const piece of equipments) {
        EquipMgr.ins().addEquipment(piece);
        bagChanged(piece);
      }
    }),
    [Net.NetMsg_EQUIPMENT_onEquipmentDelete]: push('EquipmentDeleteNty', ({ ids }) => {
      for (const id of ids) bagChanged(EquipMgr.ins().delEquipment(id));
    }),
    [Net.NetMsg_EQUIPMENT_onEquipmentInfoNty]: push('EquipmentInfoNty', (info) => EquipMgr.ins().initData(info), [
      [DotEvent_RoleEquipChange],
      [DotEvent_EquipUpgradeChange],
    ]),
  };
  static override namedPushes = [
    push('EquipmentBagNty', ({ equipments }) => EquipMgr.ins().initEquipmentBagData(equipments)),
    push('AwakeGoldEquipNty', ({ infos }) => AwakeGoldEquipMgr.ins().initPlayerAwakeGoldEquipData(infos), [[DotEvent_ChangeProfessionEquip]]),
  ];
}
