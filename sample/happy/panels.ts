/*
 * Sample states for the two panels of the happy activities. Each starts from the role's sample,
 * sets its activities running and then pushes the progress that the panel shows.
 */
import { Activity_KaifuIntegralHappy } from '../../src/ids/activities';
import { Panel_HappyActivityUI, Panel_IntegralHappyUI } from '../../src/ids/panels';
import { Shop_HappyConsume } from '../../src/ids/shops';
import { ShopMgr } from '../../src/shop/base/ShopMgr';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function playHappy(): void {
  playRole();
  // Sixteen activities in a row, from 3001 to 3016; the gift message below refers to the last.
  runActivities(...Array.from({ length: 16 }, (_, i) => 3001 + i));
  server.push('KaifuActivityGiftNty', { kuanhuan: [{ activityId: 3016, gift: [1] }] });
  server.push('KuanghuanTotalRechargeInfoNty', { rmb: 98 });
  server.push('HappyDungeonNty', { curLayer: 3 });
}
function playIntegral(): void {
  playRole();
  runActivities(Activity_KaifuIntegralHappy);
  server.push('HappyConsumeNty', { gold: 620 });
  // The second item has none left, so the shop shows both a sold out item and ones that can be
  // bought.
  ShopMgr.getMgr(Shop_HappyConsume).initShopList([1, 2, 3, 4].map((id) => ({ id, lave: id === 2 ? 0 : 1 })));
}
export const samples: Record<number, Sample> = {
  [Panel_HappyActivityUI]: { prepare: playHappy },
  [Panel_IntegralHappyUI]: { prepare: playIntegral },
};
