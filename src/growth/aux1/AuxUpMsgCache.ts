import { payCheck } from '../../common/growth/payment';
import { single } from '../../platform/single';
import { RoleMgr } from '../../role/RoleMgr';
import { auxStep } from './auxStep';

/** Whether one press of a line could be paid at full price, without its limited items. */
export class AuxUpMsgCache {
  static ins = single(() => new AuxUpMsgCache());

  AuxUpgrade(auxType: number, costType: number): boolean {
    const { lv, top, coin, items } = auxStep(auxType);
    if (lv >= top || !items.need || coin > RoleMgr.ins().getCoin()) return false;
    const { itemId, need } = items;
    return payCheck({ itemId, need, backToBound: 'never' }, costType).answer === 'pay';
  }
}
