import { singleState } from '../../../platform/single';

/** The gifts of a role's first eight days. pending: all */
export class LoginGiftMgr {
  static ins = singleState(() => new LoginGiftMgr());
  clear(): void {}
  isGetAllLoginGift(): boolean {
    return true;
  }
}
