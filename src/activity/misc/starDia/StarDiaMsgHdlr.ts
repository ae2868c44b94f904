/*
 * Maps three outgoing messages for the star map to server requests and hands the server's pushed
 * state to StarDiaMgr. The requests change nothing locally; ids, tasks, lit stars, reset time and
 * move count arrive together in the push.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_Xingtubaozang } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { StarDiaMgr } from './StarDiaMgr';

export class StarDiaMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_STARDIA_XtbzGet]: request('XtbzGetReq', ({ ids }: { ids: number[] }) => ({ ids })),
    [Net.NetMsg_STARDIA_XtbzLight]: request('XtbzLightReq'),
    [Net.NetMsg_STARDIA_XtbzRelight]: request('XtbzRelightReq', ({ point }: { point: number }) => ({ point })),
  };
  static override pushes = {
    [Net.NetMsg_STARDIA_onXingtubaozangNty]: push(
      'XingtubaozangNty',
      ({ ids, task, lit, resetTime, relightCount }) => StarDiaMgr.ins().initData(ids, task, lit, resetTime, relightCount),
      [[DotEvent_Xingtubaozang]],
    ),
  };
}
