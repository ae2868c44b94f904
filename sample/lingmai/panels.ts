/*
 * Fills the vein panels with made-up server messages. playVeins pushes the veins and then the
 * player's own standing, and both samples run it with its defaults, so that they show the same
 * scene.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

const now = (): number => Math.floor(Date.now() / 1000);
const holders = ['苏小小', '陆长庚', '白玉京', '柳如是', '花想容'];

/** Five veins of the first mountain are taken; the fourth one is the player's own. */
export function playVeins({ own = 104, cd = 0 } = {}): void {
  const infos = holders.map((name, i) => ({
    id: 101 + i,
    protectTick: i === 1 ? now() + 200 : 0,
    lastMiningTick: now() - 20,
    occupyTick: now() + 7200,
    imageInfo: { name, lv: 50 + i, career: 1 + (i % 4), fc: 1_600_000, guildId: 500 + i, guildName: '青云盟', lmtHp: 42_000, totalHp: 50_000 },
  }));
  server.push('MineInfoNty', { infos });
  // A cd of 0 stays 0 instead of becoming the present moment, while 60 becomes the moment 60
  // seconds from now.
  server.push('MineUserInfoNty', { info: { MineId: own, myRank: 4, myScore: 320, cd: cd && now() + cd, addition: 10, refreshCDTimes: 3 } });
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_LingmaiConfirmUI]: { prepare: () => playVeins(), data: { mountainId: 101 } },
  [Panel.Panel_LingmaiRank]: { prepare: () => playVeins() },
};
