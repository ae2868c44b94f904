/*
 * Ties the talisman message ids to the requests they send and to the state in TalismanMgr.
 * Parameters go out as the callers give them, and most replies are not read, since the info push
 * replaces slots, talismans, locks and the make count together. The reply to making is the
 * exception: its id is noted, so that the new talisman can be listed. Most entries also name the
 * dot events that go with them.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Dot from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { TalismanMgr } from './TalismanMgr';

/**
 * `index` is the slot, counted from 1 as in TalismanMgr.
 */
type OfSlot = { index: number; autoCost: boolean };
/**
 * `id` is that of the single talisman, not the item id of its kind.
 */
type OfTalisman = { id: number };

/** Talismans. The new state comes by push, before the reply that it belongs to. */
export class TalismanMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_Talisman_onPutOnTalisman]: request('PutOnTalismanReq', (p: OfTalisman & { index: number }) => p, undefined, [
      [Dot.DotEvent_TalismanC],
    ]),
    [Net.NetMsg_Talisman_onUpgradeTalisman]: request('UpgradeTalismanReq', (p: OfSlot) => p, undefined, [
      [Dot.DotEvent_roleUI_subEquipUI_talismanBtn_subUpgradeUI_upgradeBtn],
    ]),
    [Net.NetMsg_Talisman_onLockTalisman]: request('LockTalismanReq', (p: OfTalisman & { type: number }) => p, undefined, [
      [Dot.DotEvent_roleUI_subEquipUI_talismanBtn_subFenjieUI_fenjieBtn],
    ]),
    [Net.NetMsg_Talisman_onMakeTalisman]: request(
      'MakeTalismanReq',
      (p: { type: number; autoCost: boolean }) => p,
      ({ id }) => TalismanMgr.ins().addMakeFabao(id),
    ),
    [Net.NetMsg_Talisman_onDestroyTalisman]: request('DestroyTalismanReq', (p: { ids: number[] }) => p, undefined, [
      [Dot.DotEvent_roleUI_subEquipUI_talismanBtn_subFenjieUI_fenjieBtn],
    ]),
    [Net.NetMsg_Talisman_TunshiUpgrade]: request('TalismanTunshiUpgradeReq', (p: OfSlot) => p, undefined, [
      [Dot.DotEvent_roleUI_subEquipUI_talismanBtn_subTunshiUI_upgradeBtn],
    ]),
    [Net.NetMsg_Talisman_onFabaoXilian]: request(
      'TalismanFabaoXilianReq',
      (p: OfTalisman & { costType: number; lockIndexes: number[] }) => p,
      undefined,
      [[Dot.DotEvent_roleUI_subEquipUI_talismanBtn_subXilianUI_xilianBtn]],
    ),
    [Net.NetMsg_Talisman_onFabaoUpdateXilian]: request('FabaoUpdateXilianReq', (p: OfTalisman) => p, undefined, [
      [Dot.DotEvent_roleUI_subEquipUI_talismanBtn_subXilianUI_xilianBtn_120],
    ]),
  };
  /**
   * initInfo leaves the list of made ids alone, so what the replies to making have noted outlives
   * this push.
   */
  static override pushes = {
    [Net.NetMsg_Talisman_onTalismanInfoNty]: push('TalismanInfoNty', (info) => TalismanMgr.ins().initInfo(info), [[Dot.DotEvent_TalismanA]]),
  };
}
