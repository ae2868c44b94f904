/*
 * Declares what the client sends about fusion beasts and how the server's messages reach the
 * manager. Most requests pass their parameters on unchanged; the skin and reset ones first map
 * them to the field names of the message. State flows one way: a push hands its content to
 * SyzygyMgr and names the dots it concerns, and panels read the manager afterwards.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { Cost_ItemOnly } from '../../../ids/costs';
import * as Dot from '../../../ids/dotEvents';
import { LocalMsg_SYZYGY_AssistSlot } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { SyzygyMgr } from './SyzygyMgr';

interface Assist {
  hetiId: number;
  /** The kind of the supporter, by its growth line and its id there. */
  firstType: number;
  assistId: number;
  /** 1 to 4. */
  site: number;
}
interface Upgrade {
  hetiId: number;
  costType: number;
}
/** `fanbaoId`: the beast. */
interface FabaoStep {
  fanbaoId: number;
  costType: number;
}

/** The fusion beasts. Everything new comes by the pushes, nothing with the replies. */
export class SyzygyMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_SYZYGY_HetiActivate]: request('HetiActivateReq', (p: { hetiId: number }) => p),
    [Net.NetMsg_SYZYGY_AssistSlot]: request('AssistSlotReq', (p: Assist) => p, undefined, {
      // The one request here that also sends a local message.
      after: () => SN.DLM(LocalMsg_SYZYGY_AssistSlot),
    }),
    /** The skin travels in the field of the beast. */
    [Net.NetMsg_SYZYGY_HetiSkinActivate]: request('HetiSkinActivateReq', ({ skinId }: { skinId: number }) => ({ hetiId: skinId })),
    [Net.NetMsg_SYZYGY_HetiSkinChange]: request('HetiSkinChangeReq', ({ skinId }: { skinId: number }) => ({ hetiSkinId: skinId })),
    [Net.NetMsg_SYZYGY_HetiSkillMove]: request('HetiSkillMoveReq', (p: { skillSite: number }) => p),
    [Net.NetMsg_SYZYGY_HufuUpdate]: request('HufuUpdateReq', (p: Upgrade) => p),
    /** `hufuId`: the beast. */
    [Net.NetMsg_SYZYGY_HufuReset]: request('HufuResetReq', ({ hufuId, costType = Cost_ItemOnly }: { hufuId: number; costType?: number }) => ({
      hufuId,
      costType,
    })),
    [Net.NetMsg_SYZYGY_FaobaoUpdate]: request('FaobaoUpdateReq', (p: FabaoStep) => p),
    [Net.NetMsg_SYZYGY_FaobaoTupo]: request('FaobaoTupoReq', (p: FabaoStep) => p),
  };
  /**
   * Each push replaces its whole part of the manager instead of merging into it. A beast left out
   * of a list therefore loses its record, and a list absent from the message becomes empty.
   */
  static override pushes = {
    [Net.NetMsg_SYZYGY_onHetiNty]: push('HetiNty', (msg) => SyzygyMgr.ins().setBeastInfo(msg), {
      dotsFirst: [[Dot.DotEvent_HetiChange], [Dot.DotEvent_HetiChuZheng]],
    }),
    [Net.NetMsg_SYZYGY_onHufuNty]: push('HufuNty', ({ hufuInfos }) => SyzygyMgr.ins().setHufuInfo(hufuInfos), [[Dot.DotEvent_Hufu]]),
    [Net.NetMsg_SYZYGY_onFaobaoNty]: push('FaobaoNty', ({ fabaoInfos }) => SyzygyMgr.ins().setFabaoInfo(fabaoInfos), [[Dot.DotEvent_Faobao]]),
  };
}
