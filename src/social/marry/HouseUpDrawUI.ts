/*
 * Supplies the shared draw panel with the spouse's log from MarryMgr, and with the request, text
 * and row class that go with it.
 */
import { NetMsg_MARRY_HouseUpDraw } from '../../ids/netMessages';
import { HouseDrawItem_IR, HouseDrawUI } from './HouseDrawUI';
import { MarryMgr } from './MarryMgr';

/** What the spouse's work on the house has brought. */
export class HouseUpDrawUI extends HouseDrawUI {
  readonly pskinName = 'houseUpDrawUISkin';

  /**
   * Read afresh on each call, so the tap on the button takes the total of that moment.
   */
  protected override log(): ReturnType<HouseDrawUI['log']> {
    const mgr = MarryMgr.ins();
    return {
      times: mgr.getHouseUpLogTimestamps(),
      totalExp: mgr.getHouseUpLogTotalExp(),
      request: NetMsg_MARRY_HouseUpDraw,
      doneKey: 'marry_house_up_tip',
      row: HouseUpDrawItem_IR,
    };
  }
}
export class HouseUpDrawItem_IR extends HouseDrawItem_IR {
  protected readonly logKey = 'marry_house_up_draw_log';
}
