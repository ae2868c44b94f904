import type { AttrPair } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { type Cost, type LevelRow, priced } from './levelRows';

const LEVELS = 'zhenfa';
const SEALS = 'zhenfa_activate';
const GAINS = 'zhenfa_exp';
const MIN_EXP_LIMIT = 10_000;

/** The tables of the seals (shenyin). */
export class ShenyinCfg extends TableCfg {
  static ins = single(() => new ShenyinCfg());

  getShenyinIds = (): number[] => this.ids(SEALS);
  getShenyinName = (id: number): string => this.col(SEALS, id, 'name', '');
  getShenyinIconUrl = (id: number): string => this.image('item', this.col(SEALS, id, 'icon', ''));
  getActivateItem = (id: number): Cost | undefined => priced(this.col(SEALS, id, 'activate_item'));
  getActivateAttrs = (id: number): AttrPair[] => this.attrs(this.row(SEALS, id), 3);

  getMaxLv = (type: number): number => this.top(LEVELS, { type }, 'lv');
  /** What fills the level; 0 where a break leads on, and at the top. */
  getUpExp = (type: number, lv: number): number => this.level(type, lv)?.up_exp ?? 0;
  /** Of one feeding, or of the break. */
  getUpItem = (type: number, lv: number): Cost | undefined => priced(this.level(type, lv)?.up_item);
  getAttrs = (type: number, lv: number): AttrPair[] => this.attrs(this.level(type, lv), 3);
  /** In ten thousandths. */
  getBonus = (type: number, lv: number): AttrPair => this.attrs(this.level(type, lv), 4)[3];
  /** The levels at which the bonus grows, ascending. */
  getBreakLvs(type: number): number[] {
    let highest = 0;
    const levels = Array.from({ length: this.getMaxLv(type) + 1 }, (_, lv) => lv);
    return levels.filter((lv) => {
      const [, bonus] = this.getBonus(type, lv);
      const grows = bonus > highest;
      highest = Math.max(highest, bonus);
      return grows;
    });
  }
  /** What one feeding gives without luck. */
  getMinExp = (): number => Math.min(MIN_EXP_LIMIT, ...this.ids(GAINS).map((id) => this.col(GAINS, id, 'exp', MIN_EXP_LIMIT)));

  private level(type: number, lv: number): LevelRow | undefined {
    return this.at<LevelRow>(LEVELS, { type, lv });
  }
}
