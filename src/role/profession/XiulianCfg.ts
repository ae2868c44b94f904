import { fromTables } from '../../common/cnfRows';
import { TableCfg } from '../../common/TableCfg';
import { UPGRADE_EXP } from '../../common/growth/values';
import { single } from '../../platform/single';

const TABLE = 'xiulian';
/** Rows are keyed `soul * ID_KEY + layer`. */
const ID_KEY = 10000;

/** Cultivation: eight souls, each with layers that are filled with experience and then broken through. */
export class XiulianCfg extends TableCfg {
  static ins = single(() => new XiulianCfg());
  /** The top layer of each soul. */
  private readonly tops = fromTables(() => new Map(this.ids(TABLE).map((row) => [Math.floor(row / ID_KEY), row % ID_KEY])));

  getAllIds = (): number[] => [...this.tops().keys()];
  getMaxChong = (id: number): number => this.tops().get(id) ?? 0;
  /** The experience that fills the layer. */
  getExp = (id: number, layer: number): number => this.get(id, layer, 'exp');
  /** Both costs are numbers of items. */
  getUpgradeCost = (id: number, layer: number): number => this.get(id, layer, 'upgrade_cost');
  getBreakCost = (id: number, layer: number): number => this.get(id, layer, 'break_cost');
  getDesc = (id: number, layer: number): string => this.col(TABLE, id * ID_KEY + layer, 'desc', '');
  /** What the layer gives without the steps inside it. */
  getBreakHp = (id: number, layer: number): number => this.get(id, layer, 'break_hp');
  getBreakAtk = (id: number, layer: number): number => this.get(id, layer, 'break_atk');
  getBreakDef = (id: number, layer: number): number => this.get(id, layer, 'break_def');
  /** What the layer gives with the steps made inside it. */
  getHp = (id: number, layer: number, exp: number): number => this.getBreakHp(id, layer) + stepsIn(exp) * this.get(id, layer, 'hp');
  getAtk = (id: number, layer: number, exp: number): number => this.getBreakAtk(id, layer) + stepsIn(exp) * this.get(id, layer, 'atk');
  getDef = (id: number, layer: number, exp: number): number => this.getBreakDef(id, layer) + stepsIn(exp) * this.get(id, layer, 'defense');

  private get(id: number, layer: number, column: string): number {
    return this.col(TABLE, id * ID_KEY + layer, column, 0);
  }
}

const stepsIn = (exp: number): number => Math.floor(exp / UPGRADE_EXP);
