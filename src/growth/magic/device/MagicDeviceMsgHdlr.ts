/*
 * Ties the messages for magic devices to `MagicDeviceMgr`. Putting on, locking, making and raising
 * a part's level store what the reply says; taking apart, adding stars and enchanting store
 * nothing from it. Each request then tells the views by a local or net message, and some also name
 * dots to update. The push loads the whole state anew.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_MagicEquipInfo, DotEvent_magicDeviceUI_subStarUI_draw } from '../../../ids/dotEvents';
import { LocalMsg_MAGICDEVICE_DestroyEquip, LocalMsg_MAGICDEVICE_EquipChange, LocalMsg_MAGICDEVICE_MakeEquip } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { MagicDeviceMgr } from './MagicDeviceMgr';

interface Enchanting {
  /** The device that receives the enchantments. */
  id: number;
  /** The device that loses them, and is used up. */
  costId: number;
  /** Lines of the receiver that stay, counted from 0. */
  localIndex?: number[];
  /**
   * Sent as 0 if it is left out.
   */
  useItemCnt?: number;
}
const mgr = (): MagicDeviceMgr => MagicDeviceMgr.ins();
/**
 * Shared by the requests for levels, stars and enchantments. It carries no data, so a listener has
 * to read the manager again.
 */
const changed = (): void => SN.DLM(LocalMsg_MAGICDEVICE_EquipChange);

/** Magic devices. What a device becomes, and which are gone, comes with the push alone. */
export class MagicDeviceMsgHdlr extends MsgHdlr {
  /**
   * An entry holds the name of the request, a function that shapes what is sent, one that applies
   * the reply or `undefined`, and what follows. The shaping fills in optional fields: `{ index: 3
   * }` is sent as `{ index: 3, autoCost: false }`.
   */
  static override requests = {
    [Net.NetMsg_MAGICDEVICE_PutOnMagicEquip]: request(
      'PutOnMagicEquipReq',
      (p: { index: number; id: number }) => p,
      ({ index, id }) => mgr().updateLibs(index, id),
      { after: (reply) => SN.DNM(Net.NetMsg_MD_PutOnMagicEquip, reply), dots: [[DotEvent_MagicEquipInfo]] },
    ),
    [Net.NetMsg_MAGICDEVICE_LockMagicEquip]: request(
      'LockMagicEquipReq',
      (p: { type: number; id: number }) => p,
      ({ type, id }) => mgr().updateLocks(type, id),
      { after: (reply) => SN.DNM(Net.NetMsg_MD_LockMagicEquip, reply), dots: [[DotEvent_MagicEquipInfo]] },
    ),
    [Net.NetMsg_MAGICDEVICE_MakeMagicEquip]: request(
      'MakeMagicEquipReq',
      ({ makeType, autoCost = false }: { makeType: number; autoCost?: boolean }) => ({ makeType, autoCost }),
      ({ count, id }) => mgr().updateCount(count, id),
      { after: () => SN.DLM(LocalMsg_MAGICDEVICE_MakeEquip) },
    ),
    [Net.NetMsg_MAGICDEVICE_ReqDestroyMagicEquip]: request('DestroyMagicEquipReq', (p: { ids: number[] }) => p, undefined, {
      // The devices are still in the manager as far as this reply goes, since nothing here removes
      // them; the push does that.
      after: () => SN.DLM(LocalMsg_MAGICDEVICE_DestroyEquip),
    }),
    [Net.NetMsg_MAGICDEVICE_ReqUpgradeMagicEquip]: request(
      'UpgradeMagicEquipReq',
      ({ index, autoCost = false }: { index: number; autoCost?: boolean }) => ({ index, autoCost }),
      ({ index, lv, exp }) => mgr().updateLibsInfo(index, lv, exp),
      { after: changed, dots: [[DotEvent_MagicEquipInfo]] },
    ),
    [Net.NetMsg_MAGICDEVICE_ReqUpStarMagicEquip]: request(
      'UpStarMagicEquipReq',
      ({ id, autoCost = false }: { id: number; autoCost?: boolean }) => ({ id, autoCost }),
      undefined,
      { after: changed, dots: [[DotEvent_magicDeviceUI_subStarUI_draw]] },
    ),
    [Net.NetMsg_MAGICDEVICE_ReqMagicEquipEnchant]: request(
      'MagicEquipEnchantReq',
      ({ id, costId, localIndex = [], useItemCnt = 0 }: Enchanting) => ({ id, costId, localIndex, useItemCnt }),
      undefined,
      { after: changed },
    ),
  };
  /**
   * `initData` clears the manager before it fills it, so a device that is absent from the message
   * is gone afterwards, and so are its wearing and its lock.
   */
  static override pushes = {
    [Net.NetMsg_MAGICDEVICE_onMagicEquipInfoNty]: push('MagicEquipInfoNty', (msg) => mgr().initData(msg), [[DotEvent_MagicEquipInfo]]),
  };
}
