/*
 * Carries the requests for stars and star maps to the server and puts what comes back into
 * TiannvStarPowerMgr and TiannvStarMapMgr, after which dot events are named for the badges. A
 * draw's reply brings only the parts waiting to be placed, so it updates one star and leaves its
 * placed parts and level alone. The requests to place a part and to raise a star store nothing
 * from their replies.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_UpgradeStarMap, DotEvent_XingtuInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { TiannvStarMapMgr } from './TiannvStarMapMgr';
import { TiannvStarPowerMgr } from './TiannvStarPowerMgr';

/**
 * partIndex counts from 0, like the `ck` of the position lists that the manager searches.
 */
interface Position {
  xingtuId: number;
  partIndex: number;
}

/** Stars and star maps of the tiannv. Placed parts and star levels come with the push alone. */
export class TiannvStarPowerMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_TIANNVSTARPOWER_Astrology]: request(
      'AstrologyReq',
      (p: Position & { costType: number }) => p,
      ({ xingtuId, availablePartInfo }) => TiannvStarPowerMgr.ins().initXilianPartInfo(xingtuId, availablePartInfo),
    ),
    [Net.NetMsg_TIANNVSTARPOWER_ReplaceXingtuPart]: request('ReplaceXingtuPartReq', (p: Position) => p),
    [Net.NetMsg_TIANNVSTARPOWER_UpgradeXingtu]: request('UpgradeXingtuReq', (p: { xingtuId: number; costType: number }) => p),
    [Net.NetMsg_TIANNVSTARPOWER_UpgradeStarMap]: request(
      'UpgradeStarMapReq',
      (p: { mapId: number; costType: number }) => p,
      (reply) => {
        // Store first, then relay: a listener that reads the manager during the relay finds the
        // new level.
        TiannvStarMapMgr.ins().setData(reply);
        SN.DNM(Net.NetMsg_TIANNVSTARPOWER_onUpgradeStarMapNty, reply); // whoever follows the maps hears of one as of all
      },
      [[DotEvent_UpgradeStarMap]],
    ),
  };
  static override pushes = {
    [Net.NetMsg_TIANNVSTARPOWER_onXingtuInfoNty]: push(
      'XingtuInfoNty',
      ({ infos, baseTime }) => {
        // Stars are merged by id: one that is absent from `infos` keeps its record, while one that
        // is present is replaced whole, drawn parts included.
        TiannvStarPowerMgr.ins().initXingtuInfo(infos);
        TiannvStarPowerMgr.ins().initXingtuBaseTime(baseTime);
      },
      [[DotEvent_XingtuInfo]],
    ),
    [Net.NetMsg_TIANNVSTARPOWER_onUpgradeStarMapNty]: push('UpgradeStarMapNty', ({ starMap }) => TiannvStarMapMgr.ins().initData(starMap), [
      [DotEvent_UpgradeStarMap],
    ]),
  };
}
