/*
 * Prepares the sample panel of the Mingge discount shop: it sets up a role, runs the shop's
 * activity and pushes a gift notice that lists row 1.
 */
import { Activity_KaifuMinggeDiscountShop } from '../../src/ids/activities';
import { Panel_MinggeDiscountShopUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function playShop(): void {
  playRole();
  runActivities(Activity_KaifuMinggeDiscountShop);
  server.push('ActivityGiftNty', { activityId: Activity_KaifuMinggeDiscountShop, gift: [1] });
}
export const samples: Record<number, Sample> = { [Panel_MinggeDiscountShopUI]: { prepare: playShop } };
