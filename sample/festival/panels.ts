/*
 * Fills the test server with a festival in progress, so that its panels have something to show.
 * playFestival starts the role and the activities, pushes the login and gift messages itself and
 * then calls the tell functions of the features that have pages there. The samples at the end open
 * one panel on that state and another on fixed data alone.
 */
import * as Activity from '../../src/ids/activities';
import { Panel_CustomDescScrollerUI, Panel_FestivalActivityUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { tellFestivalBosses } from '../festivalBoss/panels';
import { tellFestivalConsume } from '../festivalConsume/panels';
import { tellFestivalDraws } from '../festivalDraw/panels';
import { tellFestivalExplor } from '../festivalExplor/panels';
import { tellLuckyPurchase } from '../festivalPurchase/panels';
import { tellRedPackets } from '../festivalRedPacket/panels';
import { tellFestivalRanks } from '../festivalRank/panels';
import { tellFestivalRecharge } from '../festivalRecharge/panels';
import { tellSchoolOpening } from '../festivalSchool/panels';
import { tellExchanges, tellStarShop } from '../festivalShop/panels';
import { tellHefuDraws } from '../hefuDraw/panels';
import { tellNationalDay } from '../nationalDay/panels';
import { playRole } from '../role/panels';

/**
 * Activities are picked by the value of their id, strictly between 5000 and 6000, so a new one in
 * that range joins by itself. The national treasure is left out because it is started separately
 * with a plan.
 */
const all = Object.values(Activity).filter((id) => id > 5000 && id < 6000 && id !== Activity.Activity_FestivalNationalActiveTreasure);
const PLAN_NATIONAL = 8;

/** All activities of a festival. A feature with pages there tells its own progress. */
export function playFestival(): void {
  playRole();
  tellFestivalDraws();
  // A pair of id and plan starts an activity under that plan; a bare id names none.
  runActivities(...all, [Activity.Activity_FestivalNationalActiveTreasure, PLAN_NATIONAL]);
  server.push('HolidayTotalLoginNty', { days: 3 });
  server.push('HolidayGiftNty', {
    infos: [Activity.Activity_FestivalLogin, Activity.Activity_FestivalRecharge].map((activityId) => ({ activityId, gift: [1] })),
  });
  tellFestivalRecharge();
  tellFestivalConsume();
  tellFestivalBosses();
  tellFestivalExplor();
  tellLuckyPurchase();
  tellRedPackets();
  tellExchanges();
  tellStarShop();
  tellHefuDraws();
  tellFestivalRanks();
  tellNationalDay();
  tellSchoolOpening();
}

/**
 * The two rows of the scroller show a goal that is reached and got, 6/6, and one under way, 12/30.
 */
export const samples: Record<number, Sample> = {
  [Panel_FestivalActivityUI]: { prepare: playFestival },
  [Panel_CustomDescScrollerUI]: {
    data: {
      data: [
        { contentText: '累充6元', progressText: '6/6', isGot: true },
        { contentText: '累充30元', progressText: '12/30', isGot: false },
      ],
    },
  },
};
