/*
 * Ties the mingge messages of the server to the two managers that hold the state. Requests pass
 * their payload on as it is and keep nothing themselves. Pushes write the state: the hunt and the
 * worn parts go to MinggeMgr, the owned mingge to MinggeBagMgr. Several messages also raise dot
 * events, so that the dots that depend on them are worked out anew.
 */
import { type DotEventArgs, MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Dot from '../../../ids/dotEvents';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { Mingge_Golden, MinggeBagMgr, minggeKind } from './MinggeBagMgr';
import { MinggeMgr } from './MinggeMgr';

/**
 * One pair: ck is the part, cv the bag id to wear on it.
 */
type Wear = { typeAndId: Messages['CommonKV1'] };

/**
 * Looks the mingge up by bag id at the time of the call. One that is no longer in the bag is
 * judged as item id 0.
 */
const isGolden = (id: number): boolean => minggeKind(MinggeBagMgr.ins().getItemById(id)?.itemId ?? 0) === Mingge_Golden;
/**
 * Shared by the pushes for the bag and for the worn parts, because wearing a mingge also changes
 * which ones are spare.
 */
const bagDots: readonly DotEventArgs[] = [[Dot.DotEvent_MinggeBagChange], [Dot.DotEvent_minggeUI_subMinggeUI_composeBtn]];

/** Mingge. The new state comes by push, before the reply that it belongs to. */
export class MinggeMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_MINGGE_Hunt]: request('MinggeHuntReq', (p: { count: number }) => p),
    [Net.NetMsg_MINGGE_EquipMingge]: request('EquipMinggeReq', (p: Wear) => p),
    [Net.NetMsg_MINGGE_EquipGoldenMingge]: request('EquipGoldenMinggeReq', (p: Wear) => p),
    [Net.NetMsg_MINGGE_UpgradeMingge]: request(
      'UpgradeMinggeReq',
      (p: { id: number; quality: number }) => p,
      undefined,
      (_reply, { id }) => (isGolden(id) ? [[Dot.DotEvent_MinggeUpgrade], [Dot.DotEvent_GoldenMingge]] : [[Dot.DotEvent_MinggeUpgrade]]),
    ),
    [Net.NetMsg_MINGGE_DecomposeMingge]: request('DecomposeMinggeReq', (p: { ids: number[] }) => p),
    [Net.NetMsg_MINGGE_CompoundMingge]: request('CompoundMinggeReq', (p: { cfgId: number; id: number[] }) => p),
    [Net.NetMsg_MINGGE_GoldenMinggeAwake]: request('GoldenMinggeAwakeReq', (p: { id: number; useId: number }) => p, undefined, [
      [Dot.DotEvent_MinggeAwake],
      [Dot.DotEvent_GoldenMingge],
    ]),
  };
  static override pushes = {
    [Net.NetMsg_MINGGE_onMinggeHuntNty]: push('MinggeHuntNty', ({ star, cost, mingges, records, isPopFenjieTip }) => {
      // The five values replace those of the push before, so the hunted pairs are those of the
      // latest push and don't add up.
      const mgr = MinggeMgr.ins();
      mgr.initHuntStar(star);
      mgr.initHuntCost(cost);
      mgr.initHuntMinggeInfo(mingges);
      mgr.initHuntRecordsInfo(records);
      mgr.setIsPopFenjieTip(isPopFenjieTip);
    }),
    [Net.NetMsg_MINGGE_onMinggeEquipNty]: push(
      'MinggeEquipNty',
      ({ equips, goldenEquips, isSecondGoldenOpen }) => {
        // Only the parts named in the pairs change, so a part that has been emptied must be sent
        // with id 0.
        MinggeMgr.ins().initEquipedMinggeInfo(equips);
        MinggeMgr.ins().initEquipedGoldenMingeInfo(goldenEquips);
        MinggeMgr.ins().initEquipedGoldenMinggeSecond(isSecondGoldenOpen);
      },
      [[Dot.DotEvent_MinggeEquip], [Dot.DotEvent_GoldenMingge], ...bagDots],
    ),
    [Net.NetMsg_MINGGE_onMinggeBagNty]: push(
      'MinggeBagNty',
      ({ isAll, mingges }) => {
        // With isAll the list is taken as the whole bag; otherwise it holds only changes to what
        // is already there.
        if (isAll) MinggeBagMgr.ins().initMinggeBag(mingges);
        else MinggeBagMgr.ins().changeMinggeBag(mingges);
      },
      bagDots,
    ),
  };
}
