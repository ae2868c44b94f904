import type { AttrPair } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { type Cost, type LevelRow, priced } from './levelRows';

const LEVELS = 'zhenfa_altar';

/** The altars (zhenqi) of the seals: levels 0 to 9 in each stage. */
export class ZhenqiCfg extends TableCfg {
  static ins = single(() => new ZhenqiCfg());
  /** The last level of a stage: a break follows. */
  static readonly MAX_LV = 9;

  getMaxStage = (type: number): number => this.top(LEVELS, { type }, 'stage');
  /** What the step from this level takes; nothing where there is none. */
  getUpItem = (type: number, stage: number, lv: number): Cost | undefined => priced(this.level(type, stage, lv)?.up_item);
  getAttrs = (type: number, stage: number, lv: number): AttrPair[] => this.attrs(this.level(type, stage, lv), 4);

  private level(type: number, stage: number, lv: number): LevelRow | undefined {
    return this.at<LevelRow>(LEVELS, { type, stage, lv });
  }
}
