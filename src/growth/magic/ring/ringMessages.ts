import { push, request } from '../../../boot/MsgHdlr';
import { DotEvent_MagicRing } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { MagicMgr } from '../magic/MagicMgr';

interface Feed {
  typeId: number;
  /** Bag entries and units. */
  items: { ck: number; cv: number }[];
}

/** The part of `MagicMsgHdlr` that is about rings. Everything new comes by the push, nothing with the replies. */
export const ringRequests = {
  /** `typeId`: the item that activates a ring. */
  [Net.NetMsg_MAGIC_RingActive]: request('MagicRingActiveReq', (p: { typeId: number }) => p),
  [Net.NetMsg_MAGIC_RingUp]: request('MagicRingUpReq', (p: { typeId: number; costType: number; upgradeType: number }) => p),
  [Net.NetMsg_MAGIC_RingTipin]: request('MagicRingTipinReq', (p: Feed) => p),
};
export const ringPushes = {
  [Net.NetMsg_MAGIC_onMagicRingInfoNty]: push('MagicRingInfoNty', ({ rings }) => MagicMgr.ins().setMagicRings(rings), [[DotEvent_MagicRing]]),
};
