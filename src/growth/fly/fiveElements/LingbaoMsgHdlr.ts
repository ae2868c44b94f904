/*
 * Links the network messages of the elements, the diagrams and the resonance chains to the
 * managers that hold their state. Outgoing entries name a message and pass its parameters on as
 * they are; incoming ones hand the payload to an init method of a manager. No manager is written
 * from the answer to a request here, so new levels and powers enter through the pushes.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_LingbaoInfo } from '../../../ids/dotEvents';
import { LocalMsg_LINGBAO_HunyuanUpgrade } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { EightDiasMgr } from './EightDiasMgr';
import { EleResoMgr } from './EleResoMgr';
import { FiveElesMgr } from './FiveElesMgr';

/**
 * Shared by the upgrades of elements and diagrams: which one rises, and how its cost is paid, such
 * as by buying missing items with gold.
 */
interface Step {
  id: number;
  costType: number;
}
const dots = [[DotEvent_LingbaoInfo]] as const;

/** The five elements, the diagrams and the resonance. A push brings what each request has changed. */
export class LingbaoMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_LINGBAO_WxlbUpgrade]: request('WxlbUpgradeReq', (p: Step) => p),
    [Net.NetMsg_LINGBAO_BaguaUpgrade]: request('BaguaUpgradeReq', (p: Step) => p),
    [Net.NetMsg_LINGBAO_BaguaBreak]: request('BaguaBreakReq'),
    [Net.NetMsg_LINGBAO_HunyuanUpgrade]: request(
      'HunyuanUpgradeReq',
      (p: { id: number }) => p,
      () => SN.DLM(LocalMsg_LINGBAO_HunyuanUpgrade),
    ),
    [Net.NetMsg_LINGBAO_ResonanceAddPower]: request('ResonanceAddPowerReq', (p: { id: number; powerType: number; count: number }) => p),
    [Net.NetMsg_LINGBAO_ResonanceUpgrade]: request('ResonanceUpgradeReq', (p: { chainId: number }) => p),
  };
  static override pushes = {
    [Net.NetMsg_LINGBAO_onWxlbInfoNty]: push(
      'WxlbInfoNty',
      ({ infos, wuxingPower }) => {
        // One push feeds two managers, because the stock of powers for the chains arrives together
        // with the element levels.
        FiveElesMgr.ins().initWxlbInfo(infos);
        EleResoMgr.ins().initPowerInfo(wuxingPower);
      },
      dots,
    ),
    [Net.NetMsg_LINGBAO_onBaguaInfoNty]: push('BaguaInfoNty', ({ infos, breakLv }) => EightDiasMgr.ins().initBaguaInfo(infos, breakLv), dots),
    [Net.NetMsg_LINGBAO_onResonanceInfoNty]: push('ResonanceInfoNty', ({ infos }) => EleResoMgr.ins().initResoInfo(infos), dots),
  };
}
