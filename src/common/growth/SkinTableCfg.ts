import { fromTables } from '../cnfRows';
import { TableCfg } from '../TableCfg';
import { fcOfTotals } from './fcSums';

/** A table of skins; every line that has skins reads it alike. */
export abstract class SkinTableCfg extends TableCfg {
  /** Its name. */
  protected abstract get skinTable(): string;
  /** What the names of its movie clips begin with. */
  protected abstract get clipStem(): string;
  /** Whether more of a skin's activation items raise its level. */
  protected abstract get skinsRise(): boolean;
  readonly #skinByItem = fromTables(() => new Map(this.getAllSkinCnfIds().map((skinId) => [this.getSkinItemId(skinId), skinId])));

  /** The skin that an item activates. */
  getTypeIdByActItemId(itemId: number): number | undefined {
    return this.#skinByItem().get(itemId);
  }

  /** In the order of the table. */
  getAllSkinCnfIds(): number[] {
    return this.ids(this.skinTable);
  }
  getSkinName(skinId: number): string {
    return this.skin(skinId, 'name', '');
  }
  getSkinItemId(skinId: number): number {
    return this.skin(skinId, 'act_item_id', 0);
  }
  getSkinItemOrder(skinId: number): number {
    return this.skin(skinId, 'order', 0);
  }
  /** The function that gives it by itself, 0 for most. */
  getSkinSystem(skinId: number): number {
    return this.skin(skinId, 'system', 0);
  }
  /** Seconds that the skin lasts, 0 for ever. */
  getSkinLimitTime(skinId: number): number {
    return this.skin(skinId, 'limit_time', 0);
  }
  getSkinHp(skinId: number): number {
    return this.skin(skinId, 'hp', 0);
  }
  getSkinAtk(skinId: number): number {
    return this.skin(skinId, 'atk', 0);
  }
  getSkinDef(skinId: number): number {
    return this.skin(skinId, 'defense', 0);
  }
  getSkinFc(skinId: number): number {
    return fcOfTotals(this.getSkinHp(skinId), this.getSkinAtk(skinId), this.getSkinDef(skinId));
  }
  /** Bound gold for a surplus activation item. */
  getSkinDecomposeGoldBind(skinId: number): number {
    return this.skin(skinId, 'decompose', 0);
  }
  getSkinResKey(skinId: number, large = false): string {
    return this.clip(this.skin(skinId, 'res_id', 0), large);
  }
  getSkinUpgradeMaxLv(): number {
    return this.skinsRise ? this.ids('skinupgrade').length : 1;
  }
  /** Activation items that raise a skin to the level. */
  getSkinUpgradeNeedCost(lv: number): number {
    return this.col('skinupgrade', lv, 'cost', 0);
  }

  protected skin<T>(skinId: number, column: string, none: T): T {
    return this.col(this.skinTable, skinId, column, none);
  }
  /** `large` where the figure fills the panel. */
  protected clip(resId: number | string, large = false): string {
    return resId ? `${this.clipStem}_${resId}${large ? 'b' : ''}` : '';
  }
}
