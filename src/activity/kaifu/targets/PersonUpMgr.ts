import { PbUtil } from '../../../boot/PbUtil';
import { singleState } from '../../../platform/single';

/** How many players of the server have reached each stage of today's growth line. */
export class PersonUpMgr {
  static ins = singleState(() => new PersonUpMgr());
  private counts = new Map<number, number>();

  clear(): void {
    this.counts.clear();
  }
  setAllRechargeCount(infos: readonly { ck: number; cv: number }[]): void {
    this.counts = PbUtil.KvArray2Map(infos);
  }
  getAllRechargeCount = (stage: number): number => this.counts.get(stage) ?? 0;
}
