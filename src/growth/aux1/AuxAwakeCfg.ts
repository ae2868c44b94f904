import { type HpAtkDef } from '../../common/growth/OwnedSkins';
import { fcOfTotals } from '../../common/growth/fcSums';
import { roundDown } from '../../common/growth/roundDown';
import { GlobalUtil } from '../../common/GlobalUtil';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import { AuxMgr } from './AuxMgr';

const TABLE = 'awake_system';
const COLUMNS = ['hp', 'atk', 'defence'] as const;

/** Awakening, a second way for a line to rise: stars, and with all of them a break to the next awake level. */
export class AuxAwakeCfg extends TableCfg {
  static ins = single(() => new AuxAwakeCfg());
  /** Stars of one awake level. */
  readonly maxStar = GlobalUtil.ins().getValue('aux_awake_max_star');

  getMaxLv(): number {
    return this.ids(TABLE).length;
  }
  /** Both are 0 for a level without a row, which costs nothing because it can't be raised. */
  getUpStarItemCost(awakeLv: number): number {
    return this.col(TABLE, awakeLv, 'jinjiedan', 0);
  }
  getBreakItemCost(awakeLv: number): number {
    return this.col(TABLE, awakeLv, 'tupodan', 0);
  }
  /** Per cent on the line's upgrade attributes, all levels up to this one together. */
  getAwakeRatio(awakeLv: number): number {
    const sum = this.reached(awakeLv).reduce((all, lv) => all + this.col(TABLE, lv, 'ratio', 0), 0);
    return Math.round(sum * 1e6) / 1e4; // what binary fractions add to the table's numbers
  }

  getUpStarTotalHp(auxType: number): number {
    return this.stars(auxType)[0];
  }
  getUpStarTotalAtk(auxType: number): number {
    return this.stars(auxType)[1];
  }
  getUpStarTotalDef(auxType: number): number {
    return this.stars(auxType)[2];
  }
  /** What the breaks add to the upgrade attributes. */
  getBreakTotals(auxType: number): HpAtkDef {
    const line = AuxMgr.ins().getMgr(auxType);
    const share = this.getAwakeRatio(line.getAwakeLv()) / 100;
    const hp = line.getUpgradeTotalHp();
    const atk = line.getUpgradeTotalAtk();
    const def = line.getUpgradeTotalDef();
    return [roundDown(hp * share), roundDown(atk * share), roundDown(def * share)];
  }
  getUpStarTotalFc(auxType: number): number {
    return fcOfTotals(...this.stars(auxType));
  }
  getBreakTotalFc(auxType: number): number {
    return fcOfTotals(...this.getBreakTotals(auxType));
  }
  getTotalFc(auxType: number): number {
    return this.getUpStarTotalFc(auxType) + this.getBreakTotalFc(auxType);
  }

  /** All stars of the levels below, and those of the present one. */
  private stars(auxType: number): HpAtkDef {
    const line = AuxMgr.ins().getMgr(auxType);
    const awakeLv = line.getAwakeLv();
    const total = (column: string): number =>
      this.reached(awakeLv).reduce((sum, lv) => {
        const count = Math.min(this.maxStar, (awakeLv - lv) * this.maxStar + line.getAwakeStar());
        return sum + count * this.col(TABLE, lv, column, 0);
      }, 0);
    const [hp, atk, def] = COLUMNS.map(total);
    return [hp, atk, def];
  }
  private reached(awakeLv: number): number[] {
    return this.ids(TABLE).filter((lv) => lv <= awakeLv);
  }
}
