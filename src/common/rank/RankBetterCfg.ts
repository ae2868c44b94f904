import { SN } from '../../boot/SN';
import { single } from '../../platform/single';
import { TableCfg } from '../TableCfg';

const TABLE = 'rank_better';

/** What one must reach for the first three places of a ranking. */
export class RankBetterCfg extends TableCfg {
  static ins = single(() => new RankBetterCfg());

  /** In a place that nobody holds. */
  getName = (): string => SN.GS('rank_xuweiyidai');
  /** "坐骑达到10阶"; empty for a ranking without a row. */
  getFc(rankType: number, place: number): string {
    const name = this.getTypeName(rankType);
    if (!this.row(TABLE, rankType)) return '';
    const values = [name, String(this.getRankFc(rankType, place) ?? ''), this.getUnit(rankType)];
    return SN.GS('rank_needfc_show').replace(/PARAM([123])/g, (_placeholder, n: string) => values[Number(n) - 1]!);
  }
  /** What the ranking measures. */
  getTypeName = (rankType: number): string => this.col(TABLE, rankType, 'name', '');
  /** `undefined` below the third place. */
  getRankFc(rankType: number, place: number): number | string | undefined {
    return [1, 2, 3].includes(place) ? this.col<number | string>(TABLE, rankType, `fc${place}`, '') : undefined;
  }
  getUnit = (rankType: number): string => this.col(TABLE, rankType, 'unit', '');
}
