/*
 * Ties the lingbao messages to `LingbaoMgr`: one request to activate, and two pushes that store
 * what the server sends and name the badge event to go with it.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_Lingbao2Info } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { LingbaoMgr } from './LingbaoMgr';

const dots = [[DotEvent_Lingbao2Info]] as const;

/** The lingbao and their fragments; a push follows each activation. */
export class Lingbao2MsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_LINGBAO2_LingbaoInfoActive]: request('LingbaoInfoActiveReq', (p: { id: number; type: number }) => p),
  };
  /**
   * The first push brings the whole list, the second a single entry, which is passed over when the
   * message carries none.
   */
  static override pushes = {
    [Net.NetMsg_LINGBAO2_onLingbaoInfoNty]: push('LingbaoInfoNty', ({ lingbaoInfo }) => LingbaoMgr.ins().initLingbaoInfos(lingbaoInfo), dots),
    [Net.NetMsg_LINGBAO2_onLingbaoInfoChangeNty]: push(
      'LingbaoInfoChangeNty',
      ({ lingbaoInfo }) => lingbaoInfo && LingbaoMgr.ins().setLingbaoInfo(lingbaoInfo),
      dots,
    ),
  };
}
