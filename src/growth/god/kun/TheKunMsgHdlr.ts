/*
 * Ties the kun and strange fire messages to the managers that hold their state. Requests pass
 * their typed parameters on as they are; pushes store what the server tells in `TheKunMgr` or
 * `StrangeFireMgr`, and some raise badges as well. Of the replies, that of `KunUpgradeReq` alone
 * is stored here, so an upgrade can reach the manager by reply as well as by `KunInfoNty`.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_KunInfo, DotEvent_StrangeFire, DotEvent_StrangeFireUnion } from '../../../ids/dotEvents';
import { LocalMsg_KUN_Upgrade } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { StrangeFireMgr } from './StrangeFireMgr';
import { TheKunMgr } from './TheKunMgr';

interface Upgrade {
  kunId: number;
  /** One of `TheKunUpgradeType`. */
  opType: number;
  skinId?: number;
  costType?: number;
}

/** The kun and their strange fires. Pills and fires come by their pushes, not with the replies. */
export class TheKunMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_THEKUN_KunUpgrade]: request(
      'KunUpgradeReq',
      (p: Upgrade) => p,
      ({ kun }) => {
        // The kun is stored before the badges and the local message go out, so that whoever reads
        // `TheKunMgr` on either signal finds the new level, piece or illusion.
        TheKunMgr.ins().setKunInfoByOne(kun);
        MsgHdlr.raiseDots([[DotEvent_KunInfo]]);
        SN.DLM(LocalMsg_KUN_Upgrade);
      },
    ),
    [Net.NetMsg_THEKUN_KunPill]: request('KunPillReq', (p: { kunId: number; count: number }) => p),
    [Net.NetMsg_THEKUN_StrangeFireInset]: request('StrangeFireInsetReq', (p: { kunId: number; site: number; idx: number }) => p),
    [Net.NetMsg_THEKUN_StrangeFireSlotUpgrade]: request('StrangeFireSlotUpgradeReq', (p: { kunId: number; site: number; costType: number }) => p),
    [Net.NetMsg_THEKUN_StrangeFireUnion]: request(
      'StrangeFireUnionReq',
      /** `cfgId`: the fire to be made. */
      (p: { cfgId: number }) => p,
      undefined,
      { dotsFirst: [[DotEvent_StrangeFireUnion]] },
    ),
  };
  static override pushes = {
    [Net.NetMsg_THEKUN_onKunInfoNty]: push('KunInfoNty', ({ kuns }) => TheKunMgr.ins().setKunInfo(kuns), { dotsFirst: [[DotEvent_KunInfo]] }),
    [Net.NetMsg_THEKUN_onStrangeFireNty]: push('StrangeFireNty', ({ strangeFires }) => StrangeFireMgr.ins().initData(strangeFires), [
      [DotEvent_StrangeFire],
    ]),
    [Net.NetMsg_THEKUN_onKunIllusionNty]: push('KunIllusionNty', ({ skinId }) => TheKunMgr.ins().setHuanhuaId(skinId)),
  };
  /**
   * Bound by the message's name instead of a `Net` id; `TheKunPillUI` listens for the same name.
   */
  static override namedPushes = [push('KunPillNty', ({ KunPills }) => TheKunMgr.ins().setKunPillsInfo(KunPills))];
}
