import { SN } from '../../../boot/SN';
import { rowVal } from '../../../common/cnfRows';
import type { RewardList } from '../../../common/item/records';

export interface WheelForm {
  /** The column that makes a place sparkle. */
  effect?: 'effect' | 'reward_effect';
  /** The highest place that the wheel has. */
  last?: number;
}
export interface WheelSlots {
  /** The prizes in the order of their places, which close up where one is missing. */
  rewards: RewardList;
  /** The places whose prizes sparkle, from 0. */
  effects: number[];
  /** The key of the rules: the first that a row names. */
  descKey: string;
}
export const SLOTS = 12;

/** What a wheel shows, from those rows of its table that hold now. */
export function wheelSlots(table: string, ids: readonly number[], { effect = 'effect', last = SLOTS }: WheelForm = {}): WheelSlots {
  const cell = (id: number, column: string): number => rowVal(SN.CNF(table), id, column) ?? 0;
  const place = (id: number): number => cell(id, 'position');
  const shown = ids.filter((id) => place(id) > 0 && place(id) <= last).slice(0, SLOTS);
  return {
    rewards: shown.toSorted((a, b) => place(a) - place(b)).map((id) => [cell(id, 'item_id'), cell(id, 'item_count')]),
    effects: ids.filter((id) => place(id) > 0 && cell(id, effect)).map((id) => place(id) - 1),
    descKey: ids.map((id): string => rowVal(SN.CNF(table), id, 'desckey')).find(Boolean) ?? '',
  };
}
