import { SN } from '../../boot/SN';
import { getCnfMaxId } from '../../common/cnfRows';
import { GlobalUtil } from '../../common/GlobalUtil';
import type { AttrPair } from '../../common/growth/fcSums';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const LEVELS = 'pet_tm_ganged';

/** What the connection of a destiny gives and takes at each of its levels. */
export class ConnectCfg extends TableCfg {
  static ins = single(() => new ConnectCfg());

  getUpgradeItemId(): number {
    return GlobalUtil.ins().getValue('pet_tm_ganged_upgrade_item');
  }
  /** Items for the next level; 0 where there is none. */
  getUpgradeItemCost(lv: number): number {
    return this.col(LEVELS, lv, 'count', 0);
  }
  getAttrs(destinyId: number, lv: number): AttrPair[] {
    return this.col(LEVELS, lv, `attr${destinyId}`, []);
  }
  getConnectMaxLv(): number {
    return getCnfMaxId(SN.CNF(LEVELS));
  }
}
