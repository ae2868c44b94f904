import { NetMsg_JIEBAI_DrawJieBaiHouseUpLog } from '../../ids/netMessages';
import { HouseDrawItem_IR, HouseDrawUI } from '../marry/HouseDrawUI';
import { JieBaiMgr } from './JieBaiMgr';

/** What the others' work on the common house has brought. */
export class JieBaiHouseUpDrawUI extends HouseDrawUI {
  readonly pskinName = 'jieBaiHouseUpDrawUISkin';

  protected override log(): ReturnType<HouseDrawUI['log']> {
    const mgr = JieBaiMgr.ins();
    return {
      times: mgr.getTimestampsList(),
      totalExp: mgr.getTotalExp(),
      request: NetMsg_JIEBAI_DrawJieBaiHouseUpLog,
      doneKey: 'jiebai_house_exp_add_tip',
      row: JieBaiHouseUpDrawItem_IR,
    };
  }
}
export class JieBaiHouseUpDrawItem_IR extends HouseDrawItem_IR {
  protected readonly logKey = 'jiebai_house_up_draw_log';
}
