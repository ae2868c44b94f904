/*
 * Builds the state of a festival in which all its activities run at once, and opens the festival
 * panel in it. playFestival plays the role, starts the activities and pushes the general progress,
 * then calls the tell functions of the single features, each of which adds its own.
 */
import * as Activity from '../../src/ids/activities';
import { Panel_CustomDescScrollerUI, Panel_FestivalActivityUI } from '../../src/ids/panels';
import { runActivities } from '../activities';
import type { Sample } from '../samples';
import { server } from '../server';
import { tellFestivalBosses } from './festivalBoss';
import { tellFestivalConsume } from './festivalConsume';
import { tellFestivalDraws } from './festivalDraw';
import { tellFestivalExplor } from './festivalExplor';
import { tellLuckyPurchase } from './festivalPurchase';
import { tellRedPackets } from './festivalRedPacket';
import { tellFestivalRanks } from './festivalRank';
import { tellFestivalRecharge } from './festivalRecharge';
import { tellSchoolOpening } from './festivalSchool';
import { tellExchanges, tellStarShop } from './festivalShop';
import { tellHefuDraws } from './hefuDraw';
import { tellNationalDay } from './nationalDay';
import { playRole } from './role';

/**
 * Takes the ids strictly between 5000 and 6000. The one left out is started separately below,
 * because it needs a plan of its own.
 */
const all = Object.values(Activity).filter((id) => id > 5000 && id < 6000 && id !== Activity.Activity_FestivalNationalActiveTreasure);
const PLAN_NATIONAL = 8;

/** All activities of a festival. A feature with pages there tells its own progress. */
export function playFestival(): void {
  playRole();
  tellFestivalDraws();
  // A bare id starts an activity as it is, while a pair also names the plan, here 8 for the
  // national treasure.
  runActivities(...all, [Activity.Activity_FestivalNationalActiveTreasure, PLAN_NATIONAL]);
  server.push('HolidayTotalLoginNty', { days: 3 });
  // Login and recharge get an entry of the same form, each with gift 1 in its list.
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
 * The scroller takes its rows as open data and needs no festival: one row is complete and got, the
 * other stands at 12 of 30.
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
