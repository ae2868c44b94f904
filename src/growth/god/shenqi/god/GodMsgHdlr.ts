import { MsgHdlr, push } from '../../../../boot/MsgHdlr';
import { DotEvent_GodUpLvMrd } from '../../../../ids/dotEvents';
import { GodUtil } from './GodUtil';

/** Tells after the log-in what has been eaten and opened; later changes come with the replies. */
export class GodMsgHdlr extends MsgHdlr {
  static override namedPushes = [
    push(
      'GodInfoNty',
      ({ medicineRecords, stage, lv }) => {
        GodUtil.initMedicineUseRecord(medicineRecords);
        GodUtil.initMeridianInfo({ stage, lv });
      },
      [[DotEvent_GodUpLvMrd]],
    ),
  ];
}
