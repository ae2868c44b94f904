import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { boxEntry } from '../../common/item/uiItemTip';
import { EquipCfg } from '../../role/equip/EquipCfg';
import { FirstRechargeCfg } from './FirstRechargeCfg';

/** The tier whose reward is a box with a weapon for the role's own profession. */
export const WEAPON_TIER = 1;

/** The item for which a tier of the first recharge is bought. */
export const headlineOf = (id: number): number => FirstRechargeCfg.ins().getReward(id)[0]?.[0] ?? 0;

export function headlineName(id: number): string {
  const itemId = headlineOf(id);
  const piece = id === WEAPON_TIER ? boxEntry(itemId)?.[0] : undefined;
  return piece ? EquipCfg.ins().getEquipmentName(piece) : BagCfg.ins().getItemName(itemId);
}
/** The name of that item on the tier's tab, which has little room: a card goes without the word. */
export function shortHeadlineName(id: number): string {
  const card = SN.GS('n_card');
  const name = headlineName(id);
  return card && name.endsWith(card) ? name.slice(0, -card.length) : name;
}
