import { isInDevPlat } from '../boot/platform/hostFlags';
import { SN } from '../boot/SN';
import { single } from '../platform/single';
import { getCnfIds } from './cnfRows';

/** The game's global constants, from the table "global2". */
export class GlobalUtil {
  static ins = single(() => new GlobalUtil());
  static readonly TYPE_NORMAL = 0;
  /** Kept in ten thousandths. */
  static readonly TYPE_WANFENBI = 1;
  private readonly vals = new Map<string, number>();

  /** 0 for a key that the table lacks. */
  getValue(key: string): number {
    return this.vals.get(key) || this.find(key);
  }
  /** Gold or another currency; a price that the table lacks is none, not free. */
  getPrice(key: string): number | undefined {
    return this.getValue(key) || undefined;
  }
  getMaxLv(): number {
    return this.getValue('max_lv');
  }
  getAutoUpLv(): number {
    return this.getValue('auto_up_lv');
  }
  getBaseCritFactor(): number {
    return this.getValue('base_crit_factor');
  }
  getMinDmgFactor(): number {
    return this.getValue('min_dmg_factor');
  }

  private find(key: string): number {
    const table = SN.CNF('global2');
    if (!table) return 0;
    const id = getCnfIds(table).find((row) => SN.CNFVAL('global2', row, 'key') === key);
    if (id === undefined) {
      if (isInDevPlat()) console.warn('GlobalUtil.getValue invalid', key);
      return 0;
    }
    const val: number = SN.CNFVAL('global2', id, 'val');
    const value = SN.CNFVAL('global2', id, 'type') === GlobalUtil.TYPE_WANFENBI ? val / 10000 : val;
    this.vals.set(key, value);
    return value;
  }
}
