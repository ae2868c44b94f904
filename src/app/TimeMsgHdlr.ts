import { MsgHdlr, push, request } from '../boot/MsgHdlr';
import { NetMsgHdlr } from '../boot/NetMsgHdlr';
import { SN } from '../boot/SN';
import { Badge } from '../ids/badges';
import { NetMsg_TIME_ClientCheckTime, NetMsg_TIME_HeartBeat, NetMsg_TIME_ServerTime, NetMsg_TIME_ZeroPointNty } from '../ids/netMessages';
import type { Messages } from '../ids/messages';
import { Clock } from '../platform/Clock';
import { DotMgr } from './dot/DotMgr';
import { NetTimer } from './NetTimer';
import { UILayerMgr } from './UILayerMgr';
import { ZERO_POINT_DELAY } from './values';

/** Once-a-day badges, by dot type. */
const DAILY_DOTS = [Badge.HappyChallenge, Badge.Daily55, Badge.Daily39, Badge.Daily746];

export class TimeMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_TIME_ClientCheckTime]: request(
      'ClientCheckTimeReq',
      (p: { clientTime: number; str: string }) => p,
      () => {},
      { noReply: true },
    ),
    [NetMsg_TIME_HeartBeat]: request('HeartBeatReq'),
    [NetMsg_TIME_ServerTime]: request(
      'ServerTimeReq',
      () => ({}),
      ({ serverTime }) => NetTimer.ins().setServerTime(serverTime),
    ),
  };
  static override namedPushes = [push('ZeroPointNty', onZeroPoint)];
}

/** The server's midnight: the clock at once, what hangs on the new day a little later. */
function onZeroPoint(data: Messages['ZeroPointNty']): void {
  NetTimer.ins().beginDay();
  NetMsgHdlr.ins().requestMsg(NetMsg_TIME_ServerTime, undefined);
  Clock.ins().after(ZERO_POINT_DELAY, () => {
    for (const type of DAILY_DOTS) DotMgr.ins().cancelCloseDotForever(type);
    DotMgr.ins().markAllDirty(); // many rules ask for the day, of the server or of an activity
    SN.DNM(NetMsg_TIME_ZeroPointNty, data);
    UILayerMgr.ins().newDay();
  });
}
