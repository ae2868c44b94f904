import { SN } from '../../boot/SN';

/** How a player takes part: one step above the last bid, or at once for the fixed price. */
export enum PaiMaiType {
  jingjia = 1,
  yikoujia = 2,
}

export class PaimaiUtil {
  /** How an auction of one thing ended. */
  static paimaiResultByType(type: number): string {
    return SN.GS(`paimai_result_${type}`);
  }
}
