/*
 * Prepares the treasure panels for display. One function fills the bag, runs five draw activities
 * and then pushes a treasure state with luck at 120 and two pet prizes taken.
 */
import * as Activity from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/** A role that has drawn before. */
function playTreasures(): void {
  fillBag();
  runActivities(
    Activity.Activity_Treasure2001,
    Activity.Activity_TreasureLuckyDial,
    Activity.Activity_TreasureGodEquipDial,
    Activity.Activity_TreasureGodPetDial,
    Activity.Activity_TreasureZhanwenTreasure,
  );
  server.push('TreasureNty', { isFirst: true, lucky: 120, petGroupId: 1, petRewardIds: [2, 5] });
}

/**
 * The four panels share one preparation, so a change to it shows in each of them.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_GodPetDialLogUI]: { prepare: playTreasures },
  [Panel.Panel_GodTreasureUI]: { prepare: playTreasures },
  [Panel.Panel_TreasureUI]: { prepare: playTreasures },
  [Panel.Panel_ZhanwenTreasureUI]: { prepare: playTreasures },
};
