/*
 * Prepares the samples of the star panels with a filled bag, six stars and one star map, pushed as
 * two server messages.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/** The fourth star has most of its parts, the others are at their top. */
export function playStars(): void {
  fillBag();
  const infos = [1, 2, 3, 4, 5, 6].map((xingtuId) => {
    // Stars 3 and 6 have a part in place 0 only, the others in four places.
    const positions = xingtuId % 3 ? [0, 1, 2, 5] : [0];
    // Star 4 has part 403 in place 2. Its place 3 holds only the drawn part 402, which the last
    // sample shows.
    const partInfo = positions.map((ck) => ({ ck, cv: 100 * xingtuId + ck + 1 }));
    return {
      xingtuId,
      lv: 3,
      partInfo,
      availablePartInfo: [{ ck: 3, cv: 100 * xingtuId + 2 }],
      activateTime: partInfo.map(({ ck }) => ({ ck, cv: 5 })),
    };
  });
  server.push('XingtuInfoNty', { infos, baseTime: 9 });
  server.push('UpgradeStarMapNty', { starMap: [{ ck: 1, cv: 2 }] });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_TiannvStarPowerTipUI]: { data: { starId: 6 }, prepare: playStars },
  [Panel.Panel_TiannvStarSuitUI]: { data: { starId: 1 }, prepare: playStars },
  [Panel.Panel_TiannvStarPowerSelUI]: { data: { starId: 4, partIdx: 3 }, prepare: playStars },
};
