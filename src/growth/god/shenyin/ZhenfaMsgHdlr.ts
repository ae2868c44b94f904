/*
 * Ties the messages of the formation to ShenyinMgr. Replies to upgrades carry one seal, altar or
 * spirit and replace its info there, while pushes bring whole lists; both name the dot event whose
 * badges depend on the change. The two ShenZhen requests store nothing from their replies: who
 * stands where, and the count, are written by the ShenZhenInfoNty push.
 */
import { type DotEventArgs, MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_ShenZhenInfo, DotEvent_ZhenfaInfo, DotEvent_ZhenlingInfo, DotEvent_ZhenqiInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { ShenyinMgr } from './ShenyinMgr';

/**
 * The number of the seal; altars and spirits go by the same one.
 */
interface OfType {
  type: number;
}
interface Step extends OfType {
  /** The server buys missing items with gold. */
  isAuto: boolean;
}
/** When the request leaves, and again when its reply has changed what the badges read. */
const raising = (event: number): { sent: () => void; dots: readonly DotEventArgs[] } => ({
  // Wrapped in a function so that the event is raised at each sending, and not once while the
  // table below is built.
  sent: () => MsgHdlr.raiseDots([[event]]),
  dots: [[event]],
});

/** The formation (zhenfa). */
export class ZhenfaMsgHdlr extends MsgHdlr {
  /**
   * Each entry gives the message name, what is sent, how the reply is stored and which dots it
   * raises. Feeding, activation and break all answer with the seal in `lib`; for altars and
   * spirits the reply itself is the info.
   */
  static override requests = {
    [Net.NetMsg_ZHENFA_ZhenfaUpgrade]: request(
      'ZhenfaUpgradeReq',
      (p: Step & { count: number }) => p,
      ({ lib }) => ShenyinMgr.ins().setShenyinInfo(lib),
      raising(DotEvent_ZhenfaInfo),
    ),
    [Net.NetMsg_ZHENFA_ZhenfaActivity]: request(
      'ZhenfaActivityReq',
      (p: OfType) => p,
      ({ lib }) => ShenyinMgr.ins().setShenyinInfo(lib),
      raising(DotEvent_ZhenfaInfo),
    ),
    [Net.NetMsg_ZHENFA_ZhenfaBreak]: request(
      'ZhenfaBreakReq',
      (p: OfType) => p,
      ({ lib }) => ShenyinMgr.ins().setShenyinInfo(lib),
      raising(DotEvent_ZhenfaInfo),
    ),
    [Net.NetMsg_ZHENFA_ZhenqiUpgrade]: request(
      'ZhenqiUpgradeReq',
      (p: Step) => p,
      (reply) => ShenyinMgr.ins().setZhenqiInfo(reply),
      raising(DotEvent_ZhenqiInfo),
    ),
    [Net.NetMsg_ZHENFA_ZhenlingUpgrade]: request(
      'ZhenlingUpgradeReq',
      (p: Step) => p,
      (reply) => ShenyinMgr.ins().setZhenlingInfo(reply),
      raising(DotEvent_ZhenlingInfo),
    ),
    [Net.NetMsg_ZHENFA_ShenZhenChange]: request('ShenZhenChangeReq', (p: OfType & { index: number }) => p),
    [Net.NetMsg_ZHENFA_ShenZhenActive]: request('ShenZhenActiveReq'),
  };
  static override pushes = {
    [Net.NetMsg_ZHENFA_onZhenfaInfoNty]: push('ZhenfaInfoNty', ({ libs }) => ShenyinMgr.ins().initShenyinInfos(libs), [[DotEvent_ZhenfaInfo]]),
    [Net.NetMsg_ZHENFA_onZhenqiInfoNty]: push('ZhenqiInfoNty', ({ libs }) => ShenyinMgr.ins().initZhenqiInfos(libs), [[DotEvent_ZhenqiInfo]]),
    [Net.NetMsg_ZHENFA_onZhenlingInfoNty]: push('ZhenlingInfoNty', ({ libs }) => ShenyinMgr.ins().initZhenlingInfos(libs), [[DotEvent_ZhenlingInfo]]),
    [Net.NetMsg_ZHENFA_onShenZhenInfoNty]: push(
      'ShenZhenInfoNty',
      ({ info, count }) => {
        // Two separate facts: which seal stands on which position, and how many positions are
        // open. With a count of 4 and three seals, one place is left.
        ShenyinMgr.ins().setZhenweiInfo(info);
        ShenyinMgr.ins().setZhenweiTotalCount(count);
      },
      [[DotEvent_ShenZhenInfo]],
    ),
  };
}
