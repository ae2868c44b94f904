/*
 * Carries the soul jade messages between the server and XiantongYuhunMgr. The answer to a put-on
 * names the xiantong that changed and goes to setYuhunWearingInfo, while the pushed notice goes to
 * initYuhunWearingInfo. Raising and taking apart store nothing from their answers here.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_YuhunWearingInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { XiantongYuhunMgr } from './XiantongYuhunMgr';

/**
 * Goes out as it stands, so these names are the field names of the request itself; taking off is
 * the same request with yuhunUId 0.
 */
interface PutOn {
  xiantongId: number;
  /** The slot. */
  partType: number;
  /** 0 takes off what is worn there. */
  yuhunUId: number;
}

/** The soul jades (yuhun) of the xiantong. Their levels and attributes come with the bag. */
export class XiantongYuhunMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_XIANTONG_YuhunPutOn]: request(
      'YuhunPutOnReq',
      (p: PutOn) => p,
      ({ yuhunWearingInfo }) => XiantongYuhunMgr.ins().setYuhunWearingInfo(yuhunWearingInfo),
      { dotsFirst: [[DotEvent_YuhunWearingInfo]] },
    ),
    [Net.NetMsg_XIANTONG_YuHunReinforce]: request(
      'YuHunReinforceReq',
      (p: { yuhunUId: number }) => p,
      () => {},
      { dotsFirst: [[DotEvent_YuhunWearingInfo]] },
    ),
    [Net.NetMsg_XIANTONG_YuHunResolve]: request('YuHunResolveReq', (p: { yuhunUIds: number[] }) => p),
  };
  static override pushes = {
    [Net.NetMsg_XIANTONGYUHUN_onYuhunWearingInfoNty]: push(
      'YuhunWearingInfoNty',
      ({ yuhunWearingInfo }) => XiantongYuhunMgr.ins().initYuhunWearingInfo(yuhunWearingInfo),
      [[DotEvent_YuhunWearingInfo]],
    ),
  };
}
