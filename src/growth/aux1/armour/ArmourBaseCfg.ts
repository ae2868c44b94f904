import type { AttrPair } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { auxType2Str } from '../auxTypes';
import { Armour_Cuilian, Armour_Stage, Armour_Star, type ArmourLineKind } from './armourKinds';

interface Step {
  /** For a stage: what this stage costs. For star and temper: what the next level costs. */
  cost_item: number;
}
interface Stage extends Step {
  name: string;
  icon: string;
  quality: number;
  /** The level that the companion needs. */
  active_lv: number;
}
interface Star extends Step {
  equip_percentage: number;
}
const tables = {
  [Armour_Stage]: { suffix: '_armour_upstage', column: 'stage' },
  [Armour_Star]: { suffix: '_armour_upstar', column: 'star' },
  [Armour_Cuilian]: { suffix: '_armour_cuilian', column: 'lv' },
} as const;

/** The tables of the armour that one companion line wears. Without a row there is no price. */
export class ArmourBaseCfg extends TableCfg {
  private readonly stem: string;

  constructor(readonly auxType: number) {
    super();
    this.stem = auxType2Str(auxType);
  }

  /** Tables begin with stage 0 or 1. */
  getUpstageMinLv(part: number): number {
    return this.step(Armour_Stage, part, 0) ? 0 : 1;
  }
  getUpstageMaxLv(part: number): number {
    return this.topOf(Armour_Stage, part);
  }
  /** Fragments that lead to the stage. */
  getFragCnt(part: number, stage: number): number | undefined {
    return this.step(Armour_Stage, part, stage)?.cost_item;
  }
  /** The level of the companion from which on it can wear the stage. */
  getActiveStage(part: number, stage: number): number {
    return this.stage(part, stage)?.active_lv ?? 0;
  }
  getIconUrl(part: number, stage: number): string {
    return this.image('item', this.stage(part, stage)?.icon);
  }
  getName(part: number, stage: number): string {
    return this.stage(part, stage)?.name ?? '';
  }
  getQuality(part: number, stage: number): number {
    return this.stage(part, stage)?.quality ?? 1;
  }

  getUpstarMaxLv(part: number): number {
    return this.topOf(Armour_Star, part);
  }
  /** Star items from this star to the next. */
  getUpstarItemCost(part: number, star: number): number | undefined {
    return this.step(Armour_Star, part, star)?.cost_item;
  }
  /** How much more the stage gives at this star, in ten thousandths. */
  getUpstarPercentage(part: number, star: number): number {
    return this.step<Star>(Armour_Star, part, star)?.equip_percentage ?? 0;
  }
  getCuilianMaxLv(part: number): number {
    return this.topOf(Armour_Cuilian, part);
  }
  /** Fragments from this temper level to the next. */
  getCuilianItemCost(part: number, lv: number): number | undefined {
    return this.step(Armour_Cuilian, part, lv)?.cost_item;
  }

  /** What one line gives a part at a level. */
  getAttrs(kind: ArmourLineKind, part: number, lv: number): AttrPair[] {
    return this.attrs(this.step(kind, part, lv), 3).filter(([attrType]) => attrType);
  }

  private stage(part: number, stage: number): Stage | undefined {
    return this.step<Stage>(Armour_Stage, part, stage);
  }
  private step<Row extends Step>(kind: ArmourLineKind, part: number, lv: number): Row | undefined {
    const { suffix, column } = tables[kind];
    return this.at<Row>(this.stem + suffix, { type: part, [column]: lv });
  }
  private topOf(kind: ArmourLineKind, part: number): number {
    const { suffix, column } = tables[kind];
    return this.top(this.stem + suffix, { type: part }, column);
  }
}
