import { MsgTipBase, type MsgTipData } from '../../boot/ui/SMsgTip';
import { type CommonTipData, tipLook } from './tipLooks';

/** One floating line: a message, or something gained with its picture and in the colour of its quality. */
export class CommonMsgTip extends MsgTipBase<CommonTipData> {
  protected lookOf(data: CommonTipData): MsgTipData {
    return tipLook(data);
  }
}
