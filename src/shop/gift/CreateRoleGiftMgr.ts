import { singleState } from '../../platform/single';

/** A gift for new roles. pending: all */
export class CreateRoleGiftMgr {
  static ins = singleState(() => new CreateRoleGiftMgr());
  clear(): void {}
  isGetCreateRoleGift(): boolean {
    return true;
  }
}
