/*
 * Receives the one push about free draws that several features share, and sends it to the right
 * manager by its activity id. A `Route` says who stores the data, under which id it is passed on
 * to panels and which badge event follows. The three callbacks of the push each look the route up
 * again, so they keep no state between them.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { XunBaoBaseMgr } from '../../../common/XunBaoBaseMgr';
import { TianxianTreasureMgr } from '../../../growth/aux2/treasure/TianxianTreasureMgr';
import { Activity_HefuTreasure, Activity_TreasureXunbaoTreasure } from '../../../ids/activities';
import { DotEvent_Xunbao } from '../../../ids/dotEvents';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { HefuTreasureMgr } from '../../hefu/draw/HefuTreasureMgr';
import { FaxiangTreasureMgr } from './FaxiangTreasureMgr';
import { XunBaoBaseUtil } from './XunBaoBaseUtil';

interface Route {
  store(data: Messages['XunbaoNty']): void;
  /** The id under which panels hear of the push. */
  tells?: number;
  /**
   * The badge event that the push sets off; without it no badge is touched.
   */
  dot?: number;
}
const hefu: Route = { store: (data) => HefuTreasureMgr.ins().initData(data), tells: Net.NetMsg_XUNBAOTREASURE_HefuXunbaoNty };
const tianxian: Route = { store: ({ remainFree }) => TianxianTreasureMgr.ins().setFreeTime(remainFree), dot: DotEvent_Xunbao };
const hunt: Route = {
  store: (data) => XunBaoBaseMgr.ins().initData(data),
  tells: Net.NetMsg_XUNBAOTREASURE_XunBaoBaseNty,
  dot: DotEvent_Xunbao,
};
/**
 * The route for whatever id the tests in `routeOf` do not name.
 */
const other: Route = {
  store: (data) => FaxiangTreasureMgr.ins().initData(data),
  tells: Net.NetMsg_FAXIANGTREASURE_onXunbaoNty,
  dot: DotEvent_Xunbao,
};
function routeOf(activityId: number): Route {
  if (activityId === Activity_HefuTreasure) return hefu;
  if (activityId === Activity_TreasureXunbaoTreasure) return tianxian;
  return XunBaoBaseUtil.isUseXunBaoBaseMgr(activityId) ? hunt : other;
}

/** The free draws that are left, each told to whoever keeps them. */
export class XunbaoTreasureMsgHdlr extends MsgHdlr {
  static override namedPushes = [
    push('XunbaoNty', (data) => routeOf(data.activityId).store(data), {
      after: (data) => {
        const { tells } = routeOf(data.activityId);
        // Sent again under the route's own id, so that a panel hears of its own hunt and not of
        // the others.
        if (tells) SN.DNM(tells, data);
      },
      dots: ({ activityId }) => {
        const { dot } = routeOf(activityId);
        // A list of events, each a list itself: one event without further values, or none.
        return dot ? [[dot]] : [];
      },
    }),
  ];
}
