/*
 * Opens the five panels of the fight. Three of them need nothing, the reward sheet is handed a
 * fixed ending, and the town's panel gets a running fight in which the role belongs to camp 1 and
 * guards town 1.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

const pair = (ck: number, cv: number) => ({ ck, cv });
const end = { camp: 2, rank: 1, personalRewards: [pair(1001, 10), pair(3, 50_000)], campRewards: [pair(1001, 5), pair(1, 100)] };
function playFight(): void {
  server.push('KFHegemonyInfoNty', { isOpen: true, camp: 1, guardId: 1 });
  // One of one hit point is a full bar, so the town shows as held by the role's own camp.
  server.push('KFHegemonyTownInfoNty', { updates: [{ townId: 1, camp: 1, hp: 1, maxHp: 1 }] });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_KuafuFightBuffDetailedUI]: {},
  [Panel.Panel_KuafuFightRank]: {},
  [Panel.Panel_KuafuFightRewardUI]: { data: { kuafufight_end_nty: end } },
  [Panel.Panel_KuafuFightRewardViewUI]: {},
  [Panel.Panel_KuafuFightTownUI]: { prepare: playFight },
};
