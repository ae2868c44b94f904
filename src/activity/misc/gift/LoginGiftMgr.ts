import { single } from '../../../platform/single';

/** The gifts of a role's first eight days. pending: all */
export class LoginGiftMgr {
  static ins = single(() => new LoginGiftMgr());
  isGetAllLoginGift(): boolean {
    return true;
  }
}
