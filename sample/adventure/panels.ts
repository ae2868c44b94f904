/*
 * Prepares the messages behind two panels of the provinces. Both samples run the same chain, which
 * plays the tower, the expedition, the veins and the mines before it pushes the state of the
 * provinces; the second sample also opens with `bigId` 1 as its data.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playVeins } from '../lingmai/panels';
import { playMines } from '../mineFight/panels';
import { playExpedition } from '../expedition/panels';
import { playTower } from '../tslx/panels';

/** On the second floor of the provinces; the reward of the first one waits. */
export function playProvinces(count = 4, reward: number[] = []): void {
  const battle = [
    { objType: 13, objInfo: [{ ck: 0, cv: 2 }] },
    { objType: 4, objInfo: [1, 2].map((ck) => ({ ck, cv: 3 })) },
    { objType: 99, objInfo: [{ ck: 1, cv: 1 }] },
  ];
  // The three layers share one `battle` array, while level and strength grow with the layer: layer
  // 2 has level 32 and 18000.
  const info = [1, 2, 3].map((layer) => ({
    layer,
    name: `层主${layer}`,
    lv: 30 + layer,
    career: layer,
    fighting: 9000 * layer,
    addFighting: 50,
    battle,
  }));
  server.push('JiuzhouInfoNty', { count, info, reward, times: 3, buyCount: 1, resetCount: 1 });
}
function playAdventures(): void {
  playTower(5);
  playExpedition();
  playVeins({ cd: 200 });
  playMines();
  playProvinces();
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_AdventureUI]: { prepare: playAdventures },
  [Panel.Panel_JZWDPlayerUI]: { data: { bigId: 1 }, prepare: playAdventures },
};
