/*
 * Builds one state of the kuns and opens the panels on it. playKun fills the bag and then pushes
 * the kuns, their pills, the illusion that is worn and the fires. The ids in the data of the
 * panels, such as kun 1 or fire 8702, refer to what these messages have set, so both must be
 * changed together.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/** The first kun is grown and carries fires, the second is half put together. */
export function playKun(): void {
  fillBag();
  // Three stages side by side: kun 1 is active, kun 2 has two pieces behind it and 20 exp in the
  // third, and kun 3 is still at its first piece.
  server.push('KunInfoNty', {
    kuns: [
      { kunId: 1, active: true, puzzleIndex: 5, lv: 3, exp: 40, abilityLv: 2, abilityExp: 20, skins: [{ skinId: 101, lv: 2 }] },
      { kunId: 2, puzzleIndex: 3, puzzleExp: 20, lv: 1, abilityLv: 1 },
      { kunId: 3, puzzleIndex: 1, lv: 1, abilityLv: 1 },
    ],
  });
  server.push('KunPillNty', { KunPills: [{ kunId: 1, count: 4 }] });
  server.push('KunIllusionNty', { skinId: 101 });
  server.push('StrangeFireNty', {
    strangeFires: [
      {
        kunId: 1,
        fires: [
          { site: 1, lv: 12, idx: 8702 },
          { site: 2, lv: 3, idx: 8711 },
          { site: 3, lv: 1, idx: 8723 },
        ],
      },
      { kunId: 2, fires: [{ site: 1, lv: 1, idx: 8700 }] },
    ],
  });
}
const ofKun = { data: { kunId: 1 }, prepare: playKun };

export const samples: Record<number, Sample> = {
  [Panel.Panel_TheKunPuzzleActiveUI]: { data: { kunId: 2 }, prepare: playKun },
  [Panel.Panel_TheKunIllusUI]: ofKun,
  [Panel.Panel_TheKunSkillTipUI]: ofKun,
  [Panel.Panel_TheKunAbilityUI]: ofKun,
  [Panel.Panel_TheKunDetailUI]: ofKun,
  [Panel.Panel_TheKunPillUI]: ofKun,
  [Panel.Panel_StrangeFireUI]: { prepare: playKun },
  [Panel.Panel_StrangeFireTipUI]: { data: { itemId: 8702, isShowSlotAttrs: true, otherInfo: { kunId: 1, site: 1, idx: 8702 } }, prepare: playKun },
  [Panel.Panel_StrangeFireSyntheticUI]: { prepare: playKun },
};
