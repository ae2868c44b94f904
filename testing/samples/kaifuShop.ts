/*
 * Opens the discount shop after playing the role and starting its activity. The push names that
 * same activity, so the two ids have to change together.
 */
import { Activity_KaifuMinggeDiscountShop } from '../../src/ids/activities';
import { Panel_MinggeDiscountShopUI } from '../../src/ids/panels';
import { runActivities } from '../activities';
import type { Sample } from '../samples';
import { server } from '../server';
import { playRole } from './role';

function playShop(): void {
  playRole();
  runActivities(Activity_KaifuMinggeDiscountShop);
  server.push('ActivityGiftNty', { activityId: Activity_KaifuMinggeDiscountShop, gift: [1] });
}
export const samples: Record<number, Sample> = { [Panel_MinggeDiscountShopUI]: { prepare: playShop } };
