/*
 * Connects the neidan messages to the two managers. Pushes replace a whole state: all slots, all
 * locks or all exclusive insets. The replies for insetting and locking change a single entry in
 * `PetNeidanMgr`. The other requests have no reply handler here, so what they change reaches the
 * managers by other ways, such as the inset push.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_PetExcNeidanInset, DotEvent_PetNeidanInset } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { PetExcNeidanMgr } from './PetExcNeidanMgr';
import { PetNeidanMgr } from './PetNeidanMgr';

/**
 * Shared by insetting, level and stage requests. `partType` is the slot, which is the same number
 * as the neidan's type.
 */
interface InSlot {
  petId: number;
  partType: number;
  petNeidanId: number;
}
/** What is done to the exclusive neidan of a pet. */
export const Exc_Upgrade = 1;
/**
 * These numbers travel as `opType` in the exclusive upgrade request, so they must match what the
 * server expects.
 */
export const Exc_Up = 2;
export const Exc_Inset = 3;

/** The neidans of pets. Their levels and stages come with the bags. */
export class PetNeidanMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_PETNEIDAN_PetNeidanInset]: request(
      'PetNeidanInsetReq',
      (p: InSlot) => p,
      (reply) => PetNeidanMgr.ins().setNeidanInfo(reply),
      { dotsFirst: [[DotEvent_PetNeidanInset]] },
    ),
    [Net.NetMsg_PETNEIDAN_PetNeidanUpLevel]: request('PetNeidanUpLevelReq', (p: InSlot) => p),
    [Net.NetMsg_PETNEIDAN_PetNeidanUpStage]: request('PetNeidanUpStageReq', (p: InSlot) => p),
    [Net.NetMsg_PETNEIDAN_PetNeidanResolve]: request('PetNeidanResolveReq', (p: { petNeidanIds: number[] }) => p),
    [Net.NetMsg_PETNEIDAN_LockNeidan]: request(
      'LockNeidanReq',
      (p: { type: number; id: number }) => p,
      ({ type, id }) => PetNeidanMgr.ins().setLockIds(type, id),
    ),
    [Net.NetMsg_PETNEIDAN_PetExcNeidanUpgrade]: request('PetExcNeidanUpgradeReq', (p: { petId: number; opType: number }) => p),
  };
  static override pushes = {
    [Net.NetMsg_PETNEIDAN_onPetNeidanInsetNty]: push(
      'PetNeidanInsetNty',
      ({ petNeidanInsets }) => PetNeidanMgr.ins().initNeidanInfo(petNeidanInsets),
      [[DotEvent_PetNeidanInset]],
    ),
    [Net.NetMsg_PETNEIDAN_onLockNeidanNty]: push('LockNeidanNty', ({ ids }) => PetNeidanMgr.ins().initLockIds(ids)),
    [Net.NetMsg_PETNEIDAN_onPetExcNeidanInsetNty]: push(
      'PetExcNeidanInsetNty',
      ({ petExcNeidanInsets }) => PetExcNeidanMgr.ins().initExcNeidanInsetInfo(petExcNeidanInsets),
      [[DotEvent_PetExcNeidanInset]],
    ),
  };
}
