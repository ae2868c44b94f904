/*
 * Shows the treasure board and its box, power and shop panels from one fixed state, pushed as a
 * map message and a personal one after the role has been played.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/**
 * Position on the board to the kind of find there.
 */
const finds: Readonly<Record<number, number>> = { 3: 1, 7: 3, 9: 1, 13: 2, 14: 5, 17: 4, 20: 2, 24: 2, 28: 8, 30: 1, 32: 4, 34: 7 };

/** Puts the role into the middle of the fifth layer, with its door open and a reward waiting. */
function playLayer(): void {
  playRole();
  const cells = Object.entries(finds).map(([position, cv]) => ({ ck: Number(position), cv }));
  server.push('UndergroundTreasureMapNty', { layer: 5, positionId: 8, killCount: 3, cells, opened: [1, 2, 7, 8, 14] });
  // Products 1001 to 1012; the first has 0 left and the others 1 each.
  const products = Array.from({ length: 12 }, (_, i) => ({ ck: 1001 + i, cv: i ? 1 : 0 }));
  server.push('UTPersonalInfoNty', { motivePower: 42, products, rewardIds: [1] });
}
/**
 * Only the box panel gets these, as its own data.
 */
const contents = [
  { ck: 1007, cv: 5 },
  { ck: 1004, cv: 1 },
  { ck: 1006, cv: 5 },
];
export const samples: Record<number, Sample> = {
  [Panel.Panel_DGTBUI]: { prepare: playLayer },
  [Panel.Panel_DGTBBoxUI]: { data: { cfgIds: contents }, prepare: playLayer },
  [Panel.Panel_DGTBPowerBuyUI]: { prepare: playLayer },
  [Panel.Panel_DGTBShopUI]: { prepare: playLayer },
};
