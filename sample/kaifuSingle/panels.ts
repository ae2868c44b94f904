/*
 * Prepares three sample panels, each for an activity that stands by itself. Each preparation first
 * sets up the role or the partners, then runs the activities, and last pushes the progress that
 * the panel is to show.
 */
import {
  Activity_BgGodPetComing,
  Activity_KaifuGodPetComing,
  Activity_KaifuIntimacyTarget,
  Activity_KaifuMagicLimitTimeUnlock,
} from '../../src/ids/activities';
import { Panel_GodPetComingUI, Panel_IntimacyTargetUI, Panel_MagicLimitTimeUnlockUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playPartners } from '../partner/panels';
import { playRole } from '../role/panels';

function playGodPet(): void {
  playRole();
  runActivities(Activity_KaifuGodPetComing, Activity_BgGodPetComing);
  // Both pet notices tell 620 gold spent, but only this one carries a list of gifts.
  server.push('KaifuGodPetComingInfoNty', { gold: 620, gift: [1] });
  server.push('GodPetComingInfoNty', { gold: 620 });
}
function playUnlock(): void {
  playRole();
  runActivities(Activity_KaifuMagicLimitTimeUnlock);
  server.push('GenerateTotalRechargeNty', { actId: Activity_KaifuMagicLimitTimeUnlock, rmb: 128, gifts: [1] });
}
export const samples: Record<number, Sample> = {
  [Panel_GodPetComingUI]: { prepare: playGodPet },
  [Panel_MagicLimitTimeUnlockUI]: { prepare: playUnlock },
  [Panel_IntimacyTargetUI]: {
    data: { activityId: Activity_KaifuIntimacyTarget },
    // Builds on the partners instead of the bare role, because the targets are about intimacy with
    // them.
    prepare: () => {
      playPartners();
      runActivities(Activity_KaifuIntimacyTarget);
      server.push('PartnerIntimacyTargetNty', { ids: [1] });
    },
  },
};
