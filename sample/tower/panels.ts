import { Panel_XingjunDazhenRewardUI } from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/** The third star lord is half dead; the reward of the second stage waits. */
export function playStarLords(curLayer = 3, bossHp = 4000): void {
  const challengeInfo = { currentAvaiableCount: 2, challengeCount: 3, challengeBuy: 0 };
  server.push('XingxiuDungeonInfoNty', { curLayer, maxLayer: curLayer, bossHp, bossMaxHp: 9000, giftList: [1], challengeInfo });
}
/** Some stages of each tower are passed, and a box waits. */
export function playTowers(): void {
  playStarLords();
  server.push('TempleDungeonInfoNty', { curLayer: 4 });
  server.push('EightyOneInfoNty', { curLayer: 5, passLayer: 7, maxSimpleLayer: 9, treasureChest: [1] });
  const stars = [1, 2, 3, 4, 5, 6, 7].map((ck) => ({ ck, cv: 3 - (ck % 3) }));
  const baotu = [
    { baotuId: 1, stars: stars.slice(0, 6), boxes: [6] },
    { baotuId: 2, stars: stars.slice(6), boxes: [] },
  ];
  server.push('DragonDungeonInfoNty', { curSubId: 8, challengeId: 3, sumStar: 14, baotu });
  server.push('DemonDungeonInfoNty', { curLayer: 5, passLayer: 4, treasureChest: [1] });
}
export const samples: Record<number, Sample> = { [Panel_XingjunDazhenRewardUI]: { prepare: playTowers } };
