/*
 * Fills the bag and pushes four rings in different states, so that the ring panels can be opened
 * on each stage of growth. Panels about a single ring are opened on the first, and the treasure
 * panel also gets its activity started.
 */
import { Activity_KaifuMagicRingTreasure } from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/** The first ring is grown and has five lights, the second waits for its break, the third is at its end, the last is missing. */
export function playRings(): void {
  // The entry id equals the item id, which is also what the ring server expects when items are fed
  // to a ring.
  for (const itemId of [13801, 13802, 13803, 13804, 13811, 13812, 13814, 13821, 13822, 13831, 13832])
    server.push('BagItemChangeNty', { id: itemId, itemId, count: 20 });
  // Six lights are a full round, which is why the second ring can break. The fourth carries no
  // levels at all, so panels must cope with their absence.
  server.push('MagicRingInfoNty', {
    rings: [
      { typeId: 1, active: true, lv: 3, exp: 400, lightLv: 2, lights: 5 },
      { typeId: 2, active: true, lv: 1, exp: 0, lightLv: 1, lights: 6 },
      { typeId: 3, active: true, lv: 10, exp: 6100, lightLv: 5, lights: 0 },
      { typeId: 4, active: false },
    ],
  });
}

/**
 * One object shared by four panels; type 1 is an active ring here.
 */
const ofFirst = { data: { typeId: 1 }, prepare: playRings };

export const samples: Record<number, Sample> = {
  [Panel.Panel_MagicRingComposeUI]: { prepare: playRings },
  [Panel.Panel_MagicRingDetailUI]: ofFirst,
  [Panel.Panel_MagicRingLightUpUI]: ofFirst,
  [Panel.Panel_MagicRingSkillTipUI]: { data: { quality: 2, skillId: 9210 }, prepare: playRings },
  [Panel.Panel_MagicRingTipinSelUI]: ofFirst,
  [Panel.Panel_MagicRingTipinUI]: ofFirst,
  [Panel.Panel_MagicRingTreasureUI]: {
    prepare: () => {
      playRings();
      runActivities(Activity_KaifuMagicRingTreasure);
    },
  },
};
