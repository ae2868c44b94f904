import { Activity_TreasureFlyEquip, Activity_TreasureXingjunTreasure } from '../../../ids/activities';

/** Treasures with a panel of their own, by activity: what their tables and prices are called. */
const names: Readonly<Record<number, string>> = {
  [Activity_TreasureXingjunTreasure]: 'xingjun_xunbao',
  [Activity_TreasureFlyEquip]: 'fly_equip_xunbao',
};
export const treasureIds = Object.keys(names).map(Number);
/** The name of its table. */
export const treasureIdStr = (treasureId: number): string => names[treasureId] ?? '';
/** Keys of global constants: gold for one and for ten draws. */
export const treasureOneTimeCostStr = (treasureId: number): string => `${names[treasureId]}_one_gold_cost`;
export const treasureTenTimeCostStr = (treasureId: number): string => `${names[treasureId]}_ten_gold_cost`;
