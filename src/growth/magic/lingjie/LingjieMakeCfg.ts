import { GlobalUtil } from '../../../common/GlobalUtil';
import { TableCfg } from '../../../common/TableCfg';

const MAKE = 'lingjie_make';
const GONGMING = 'lingjie_gongming';
const WHOLE = 10_000;

interface MakeRow {
  /** The exp that fills the level. */
  exp?: number;
  /** Items for one step, which also takes `coin`; the next three columns are what a step gives. */
  cost?: number;
  coin?: number;
  hp?: number;
  atk?: number;
  defense?: number;
}
interface GongmingRow {
  /** The level to which all rings are made before the break. */
  need_lv?: number;
  /** Items for the break. */
  cost?: number;
  /** In ten thousandths. */
  top_limit?: number;
  hun_crit?: number;
  hun_crit_def?: number;
}

/** How the rings are made (dazao), and their common resonance (gongming). */
export abstract class LingjieMakeCfg extends TableCfg {
  getMakeUpgradeItemId(): number {
    return GlobalUtil.ins().getValue('lingjie_make_item_id');
  }
  getMakeMinLv(_id: number): number {
    return 1;
  }
  getMakeMaxLv(id: number): number {
    return this.top(MAKE, { type: id }, 'lv');
  }
  getMakeExp(id: number, lv: number): number {
    return this.make(id, lv).exp ?? 0;
  }
  getMakeItemCost(id: number, lv: number): number {
    return this.make(id, lv).cost ?? 0;
  }
  getMakeCoinCost(id: number, lv: number): number {
    return this.make(id, lv).coin ?? 0;
  }
  getMakePerHp(id: number, lv: number): number {
    return this.make(id, lv).hp ?? 0;
  }
  getMakePerAtk(id: number, lv: number): number {
    return this.make(id, lv).atk ?? 0;
  }
  getMakePerDef(id: number, lv: number): number {
    return this.make(id, lv).defense ?? 0;
  }
  private make(type: number, lv: number): MakeRow {
    return this.at<MakeRow>(MAKE, { type, lv }) ?? {};
  }

  getGongmingMaxLv(): number {
    return this.top(GONGMING, {}, 'lv');
  }
  getGongmingNeedLv(lv: number): number {
    return this.gongming(lv).need_lv ?? 0;
  }
  getMakeBreakItemId(): number {
    return GlobalUtil.ins().getValue('lingjie_make_break_item_id');
  }
  getGongmingItemCost(lv: number): number {
    return this.gongming(lv).cost ?? 0;
  }
  /** A fraction: 0.05 is 5%. */
  getHunCritTopLimit(lv: number): number {
    return (this.gongming(lv).top_limit ?? 0) / WHOLE;
  }
  getHunCrit(lv: number): number {
    return this.gongming(lv).hun_crit ?? 0;
  }
  getHunCritDef(lv: number): number {
    return this.gongming(lv).hun_crit_def ?? 0;
  }
  private gongming(lv: number): GongmingRow {
    return this.at<GongmingRow>(GONGMING, { lv }) ?? {};
  }
}
