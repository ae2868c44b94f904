/*
 * Ties the requests and pushes of fengmo to the state in the manager. A request names its message,
 * how the parameters become the body, what to do with the reply and which events follow. Apart
 * from the change of profession, replies go through `store`, which replaces the state, so no
 * handler has to work out what an action changed. The bag is kept apart from that state and is
 * filled by its own push.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Dot from '../../../ids/dotEvents';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { onProfessionChange } from '../../../role/roleChanges';
import { RoleMgr } from '../../../role/RoleMgr';
import { FmSystemMgr } from './FmSystemMgr';

const store = ({ info }: { info?: Messages['FmSystemInfo'] | null }): void => {
  // `initData` sets a missing field back to its default, so a reply without `info` must not reach
  // it, or levels and slots would be emptied.
  if (info) FmSystemMgr.ins().initData(info);
};
/** The state comes whole, so that badges of its other parts may change too. */
const changed = (own: number) => [[own], [Dot.DotEvent_FmSystem]] as const;
/**
 * Shared by the five hunyu requests: build, resolve, lock, dress and raising a slot.
 */
const changedHunyu = changed(Dot.DotEvent_FmSystemHunyu);

/** Every reply brings the new state. The bag comes by itself, before the reply that it belongs to. */
export class FmSystemMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_FMSYSTEM_ZlUp]: request('FmsystemZlUpReq', (p: { costType: number }) => p, store, changed(Dot.DotEvent_fmSystemUI_zhulingUI_draw)),
    [Net.NetMsg_FMSYSTEM_LqUp]: request(
      'FmsystemLqUpReq',
      (p: { qishuId: number; costType: number }) => p,
      store,
      changed(Dot.DotEvent_fmSystemUI_lingqiaoUI_upgrade_draw),
    ),
    [Net.NetMsg_FMSYSTEM_JuexueUp]: request(
      'FmsystemJuexueUpReq',
      (p: { id: number; costType: number }) => p,
      store,
      changed(Dot.DotEvent_fmSystemUI_juexueUI_upgrade_draw),
    ),
    [Net.NetMsg_FMSYSTEM_HunyuBuild]: request('FmsystemHunyuBuildReq', undefined, store, changedHunyu),
    [Net.NetMsg_FMSYSTEM_HunyuResolve]: request('FmsystemHunyuResolveReq', (p: { ids: number[] }) => p, store, changedHunyu),
    [Net.NetMsg_FMSYSTEM_HunyuLock]: request('FmsystemHunyuLockReq', (p: { type: number; hunyuId: number }) => p, store, changedHunyu),
    [Net.NetMsg_FMSYSTEM_HunyuDress]: request('FmsystemHunyuDressReq', (p: { hunyuId: number; index: number }) => p, store, changedHunyu),
    [Net.NetMsg_FMSYSTEM_HyUp]: request('FmsystemHyUpReq', (p: { index: number; costType: number }) => p, store, changedHunyu),
    [Net.NetMsg_FMSYSTEM_ChangeJob]: request(
      'FmsystemChangeJobReq',
      (p: { career: number }) => p,
      ({ newCareer }) => RoleMgr.ins().setProfession(newCareer),
      { after: onProfessionChange },
    ),
  };
  /**
   * These come without a request. The bag push raises the hunyu event itself, as `store` never
   * touches the bag.
   */
  static override namedPushes = [
    push('FmSystemNty', store, [[Dot.DotEvent_FmSystem]]),
    push('FengmoBagNty', ({ items }) => FmSystemMgr.ins().initBag(items), [[Dot.DotEvent_FmSystemHunyu]]),
  ];
}
