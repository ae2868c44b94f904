/*
 * Hands a floor's holder unchanged to the shared function of the same name and returns its result.
 */
import { type Looks, userInfo2RoleSkinDatas } from '../../../common/roleLooks';
import type { Holder } from './JZWDMgr';

export class JZWDUtil {
  /** What a holder's figure wears. */
  static userInfo2RoleSkinDatas(holder: Holder): Looks {
    return userInfo2RoleSkinDatas(holder);
  }
}
