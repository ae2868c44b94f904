import { single } from '../../platform/single';

/** What greets the player in the first days of a server. pending: its entries */
export class ActivityShowMgr {
  static ins = single(() => new ActivityShowMgr());
  isOpen(): boolean {
    return false;
  }
}
