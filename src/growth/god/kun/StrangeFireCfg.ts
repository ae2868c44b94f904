import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { rowByThreshold } from '../../../common/rowBy';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const FIRES = 'the_kun_strangefire';
const KINDS = 'the_kun_strangefire_kind';
const SLOTS = 'the_kun_strangefire_slot_upgrade';
const FUSIONS = 'the_kun_strangefire_fusion';

/** The strange fires of the kun: a row for each fire item, with what it is made of. */
export class StrangeFireCfg extends TableCfg {
  static ins = single(() => new StrangeFireCfg());

  getFireLvByFireItemId = (itemId: number): number => this.fire(itemId, 'lv', 0);
  /** The picture of a fire, by its name in the table. */
  getItemIconUrl = (itemId: number): string => this.fire(itemId, 'icon', '');
  /** All attributes of a kind of fire, also those that only a better quality unlocks. */
  getFireAttrByFireItemId = (itemId: number): readonly AttrPair[] => this.fire(itemId, 'attrs', []);
  /** How many of its attributes the fire has unlocked, from the first on. */
  getFireAttrsLengthByFireItemId = (itemId: number): number => this.fire(itemId, 'unlocked', 0);
  getFireItemFcById = (itemId: number): number =>
    fcOfEach(this.getFireAttrByFireItemId(itemId).slice(0, this.getFireAttrsLengthByFireItemId(itemId)));
  getItemListBySlot = (site: number): number[] => this.ids(FIRES).filter((itemId) => this.col(FIRES, itemId, 'site') === site);

  getSlotMaxLv = (): number => this.ids(SLOTS).at(-1) ?? 0;
  getUpgradeCostNum = (lv: number): number => this.col(SLOTS, lv, 'cost_num', 0);
  getSlotAttrsByLv = (lv: number): readonly AttrPair[] => this.col(SLOTS, lv, 'attrs', []);

  /** The next level of the fusion; after the last one the last one again. */
  getNextFusionLv = (lv: number): number => this.ids(FUSIONS).find((next) => next > lv) ?? lv;
  /** By how much the level raises the fires, in hundredths of a per cent. */
  getUpRatioByLv = (lv: number): number => rowByThreshold<{ ratio: number }>(FUSIONS, 'id', lv)?.ratio ?? 0;

  // Fires are made of three lesser ones, kind by kind.
  getFireIds = (): number[] => this.ids(KINDS);
  getFireIconByFireId = (fireId: number): string => this.col(KINDS, fireId, 'icon', '');
  getFireNameByFireId = (fireId: number): string => this.col(KINDS, fireId, 'name', '');
  getSyntheticIdsByFireId = (fireId: number): number[] =>
    this.ids(FIRES).filter((itemId) => this.col(FIRES, itemId, 'fire_id') === fireId && this.getMaterialIdBySyntheticId(itemId) > 0);
  getMaterialIdBySyntheticId = (itemId: number): number => this.fire(itemId, 'material_id', 0);
  getMaterialMoneyBySyntheticId = (itemId: number): number => this.fire(itemId, 'coin_cost', 0);

  private fire<T>(itemId: number, column: string, none: T): T {
    return this.col(FIRES, itemId, column, none);
  }
}
