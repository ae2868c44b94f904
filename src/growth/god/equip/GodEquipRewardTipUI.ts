/*
 * Tells the tip which part and level to show for a piece given by its item id.
 */
import { GodEquipCfg } from './GodEquipCfg';
import { GodPieceTipUI } from './GodPieceTipUI';

/** A piece that the player can win. */
export class GodEquipRewardTipUI extends GodPieceTipUI<{ godEquipId: number; lv?: number }> {
  readonly pskinName = 'godEquipRewardTipUISkin';

  protected get piece(): { part: number; lv: number } {
    const part = GodEquipCfg.ins().getType(this.data.godEquipId);
    // With `||` a level of 0 counts as missing too, and the first level of the part is used.
    return { part, lv: this.data.lv || GodEquipCfg.ins().getMinLv(part) };
  }
}
