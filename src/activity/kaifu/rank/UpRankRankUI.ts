import { SN } from '../../../boot/SN';
import type { DetailedPlace } from '../../../common/rank/MinggeDetailedItem_IR';
import { ShenqiRankDetailedItem_IR, ShenqiRankDetailedUI } from './ShenqiRankDetailedUI';

/** A place in a race for the stages of a growth line. */
export class UpRankRankItem_IR extends ShenqiRankDetailedItem_IR {
  protected override getValue({ param1, param4 = 0 }: DetailedPlace): string {
    return param1 + SN.GS('jie') + param4 + SN.GS('exp');
  }
}

/** The whole ranking of such a race. */
export class UpRankRankUI extends ShenqiRankDetailedUI {
  override readonly pskinName: string = 'upRankRankUISkin';
  protected override readonly row = UpRankRankItem_IR;
}
