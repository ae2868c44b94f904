import { singleState } from '../../../platform/single';

/** How many players of the server have recharged. */
export class GroupRechargeMgr {
  static ins = singleState(() => new GroupRechargeMgr());
  private count = 0;

  clear(): void {
    this.count = 0;
  }
  setRechargeCount(count: number): void {
    this.count = count;
  }
  getRechargeCount = (): number => this.count;
}
