/*
 * Carries festival exchanges between client and server: the request names the row to exchange, and
 * the push brings the counts of exchanges made. Both are tied to the same dot event.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_HolidayExchange } from '../../../ids/dotEvents';
import { NetMsg_FestivalConvert_Exchange, NetMsg_FESTIVALCONVERT_HolidayExchangeReward } from '../../../ids/netMessages';
import { FestivalConvertMgr } from './FestivalConvertMgr';

export class FestivalConvertMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_FESTIVALCONVERT_HolidayExchangeReward]: request('HolidayExchangeRewardReq', (p: { cfgId: number }) => p, undefined, [
      [DotEvent_HolidayExchange],
    ]),
  };
  /**
   * The pushed list replaces the old one whole, so an exchange that it leaves out counts as never
   * made.
   */
  static override pushes = {
    [NetMsg_FestivalConvert_Exchange]: push('HolidayExchangeNty', ({ exchangeCount }) => FestivalConvertMgr.ins().initData(exchangeCount), [
      [DotEvent_HolidayExchange],
    ]),
  };
}
