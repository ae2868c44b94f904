import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import { DotEvent_KaixueActiveLottry } from '../../../ids/dotEvents';
import { NetMsg_FESTIVALSCHOOLOPEN_onKaixueActiveLottryNty } from '../../../ids/netMessages';
import { FestivalActiveTreasureMgr } from '../../base/draw/FestivalActiveTreasureMgr';

/** The festival of a new school year. pending: all but the wheel for who plays every day */
export class FestivalSchoolOpenMsgHdlr extends MsgHdlr {
  static override pushes = {
    [NetMsg_FESTIVALSCHOOLOPEN_onKaixueActiveLottryNty]: push('KaixueActiveLottryNty', (data) => FestivalActiveTreasureMgr.ins().initData(data), [
      [DotEvent_KaixueActiveLottry],
    ]),
  };
}
