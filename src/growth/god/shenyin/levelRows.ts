export type Cost = readonly [itemId: number, count: number];

/** What the level tables of the formation have in common. */
export interface LevelRow {
  up_exp?: number;
  up_coin?: number;
  up_item?: Cost;
}

/** Nothing where a step has no price: it can't be paid, and is not free. */
export const priced = (cost: Cost | undefined): Cost | undefined => (cost?.[0] && cost[1] > 0 ? cost : undefined);
