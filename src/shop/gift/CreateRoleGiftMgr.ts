import { single } from '../../platform/single';

/** A gift for new roles. pending: all */
export class CreateRoleGiftMgr {
  static ins = single(() => new CreateRoleGiftMgr());
  isGetCreateRoleGift(): boolean {
    return true;
  }
}
