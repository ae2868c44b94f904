import { TakenList } from '../../../common/claim/TakenList';
import { singleState } from '../../../platform/single';

/** The carnival of the national day. pending: its points, and whether it runs */
export class NationalDayCarnivalMgr {
  static ins = singleState(() => new NationalDayCarnivalMgr());
  private rmb = 0;
  private readonly received = new TakenList();

  clear(): void {
    this.init(0, []);
  }
  /** In yuan. */
  init(rmb: number, receiveIds: readonly number[]): void {
    this.rmb = rmb;
    this.received.init(receiveIds);
  }
  getRmb = (): number => this.rmb;
  getReceiveIds = (): number[] => this.received.all();
  isGot = (id: number): boolean => this.received.has(id);
}
