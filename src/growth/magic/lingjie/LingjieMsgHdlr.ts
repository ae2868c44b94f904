import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Dot from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { LingjieMgr } from './LingjieMgr';

interface Enchant {
  /** The id of the ring. */
  id: number;
  /** The server buys what is missing. */
  autoBuy: boolean;
  lockEffect: boolean;
  /** The attributes that stay as they are: places 0 and 1. */
  lockIndex: readonly number[];
}

/** The spirit rings. Everything new comes by the pushes, nothing with the replies. */
export class LingjieMsgHdlr extends MsgHdlr {
  static override requests = {
    /** Activates a ring, or raises its stage. */
    [Net.NetMsg_LINGJIE_LingjieUpgrade]: request('LingjieUpgradeReq', (p: { id: number }) => p, undefined, [[Dot.DotEvent_LingjieB]]),
    [Net.NetMsg_LINGJIE_Upgrade]: request('LingjieReinforceReq', (p: { id: number; useBless: boolean }) => p),
    [Net.NetMsg_LINGJIE_Cuilian]: request('LingjieCuilianReq', (p: { id: number; autoBuy: boolean }) => p),
    [Net.NetMsg_LINGJIE_Fumo]: request('LingjieFumoReq', ({ lockIndex, ...rest }: Enchant) => ({ ...rest, lockIndex: [...lockIndex] })),
    /** Takes the new enchantment in place of the present one. */
    [Net.NetMsg_LINGJIE_Change]: request('LingjieChangeReq', (p: { id: number }) => p),
    /** `id`: the material, of which two become one of the next; below, as often as there are two. */
    [Net.NetMsg_LINGJIE_Compose]: request('LingjieComposeReq', (p: { id: number }) => p),
    [Net.NetMsg_LINGJIE_OneCompose]: request('LingjieOneComposeReq', (p: { id: number }) => p),
    /** `id`: the ring whose look the role shows. */
    [Net.NetMsg_LINGJIE_DouqiHuanhua]: request('LingjieDouqiHuanhuaReq', (p: { id: number }) => p),
    [Net.NetMsg_LINGJIE_MakeUp]: request('LingjieMakeUpReq', (p: { id: number; costType: number }) => p),
    [Net.NetMsg_LINGJIE_MakeBreak]: request('LingjieMakeBreakReq', (p: { costType: number }) => p),
  };
  static override pushes = {
    [Net.NetMsg_LINGJIE_onLingjieStatusNty]: push('LingjieStatusNty', ({ pieces }) => LingjieMgr.ins().setPieces(pieces), [
      [Dot.DotEvent_LingjieA],
      [Dot.DotEvent_roleUI_subEquipUI_subLingjieUI_upBtn],
      [Dot.DotEvent_roleUI_subEquipUI_subLingjieUI_cuilianBtn],
    ]),
    [Net.NetMsg_LINGJIE_onDouqiNty]: push('LingjieDouqiNty', ({ id }) => LingjieMgr.ins().setHuanhuaId(id)),
    [Net.NetMsg_LINGJIE_onLingjieMingkeNty]: push('LingjieMingkeNty', ({ pieces }) => LingjieMgr.ins().setMadePieces(pieces), [
      [Dot.DotEvent_roleUI_subEquipUI_subLingjieUI_makeBtn],
    ]),
    [Net.NetMsg_LINGJIE_onLingjieMingkeGongmingNty]: push('LingjieMingkeGongmingNty', ({ lv }) => LingjieMgr.ins().setGongmingLv(lv), [
      [Dot.DotEvent_roleUI_subEquipUI_subLingjieUI_makeBtn],
    ]),
  };
}
