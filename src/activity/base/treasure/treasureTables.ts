import { Activity_TreasureXingjunTreasure } from '../../../ids/activities';

interface TreasureTables {
  /** Its prizes. */
  table: string;
  /** Global constants with its prices in gold. */
  one: string;
  ten: string;
}
/** By treasure id, which is that of its activity. */
const treasures: Readonly<Record<number, TreasureTables>> = {
  [Activity_TreasureXingjunTreasure]: { table: 'xingjun_xunbao', one: 'xingjun_xunbao_one_gold_cost', ten: 'xingjun_xunbao_ten_gold_cost' },
};
export const treasureIdStr = (treasureId: number): string => treasures[treasureId]?.table ?? '';
export const treasureOneTimeCostStr = (treasureId: number): string => treasures[treasureId]?.one ?? '';
export const treasureTenTimeCostStr = (treasureId: number): string => treasures[treasureId]?.ten ?? '';
