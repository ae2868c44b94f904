/*
 * Links the dig messages to FootPrintTreasureMgr. The reply to a dig only notes which cell was
 * dug; the counts and the treasures found come with the push, which may arrive before or after
 * that reply.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_FootPrintTreasure } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { FootPrintTreasureMgr } from './FootPrintTreasureMgr';

const dots = [[DotEvent_FootPrintTreasure]] as const;

export class FootPrintTreasureMsgHdlr extends MsgHdlr {
  /**
   * Buying has no reply step here, so the new total shows up only with the next push.
   */
  static override requests = {
    [Net.NetMsg_FOOTPRINTTREASURE_FootPrintExcavate]: request(
      'FootPrintExcavateReq',
      (p: { index: number }) => p,
      (_reply, { index }) => FootPrintTreasureMgr.ins().setTreasureIndex(index),
      dots,
    ),
    [Net.NetMsg_FOOTPRINTTREASURE_FootPrintBuyCount]: request('FootPrintBuyCountReq', (p: { count: number }) => p, undefined, dots),
  };
  static override pushes = {
    [Net.NetMsg_FOOTPRINTTREASURE_onFootPrintTreasureNty]: push(
      'FootPrintTreasureNty',
      ({ buyCount, totalCount, usedCount, reward }) => FootPrintTreasureMgr.ins().initData(buyCount, totalCount, usedCount, reward),
      dots,
    ),
  };
}
