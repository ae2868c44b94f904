/*
 * Puts a role into the rebate activity so that the panel opens with something to show. The role
 * comes first, then the activity, then 620 gold with prize 1 already taken, and last the stock of
 * the activity's shop.
 */
import { Activity_KaifuHappyRebate } from '../../src/ids/activities';
import { Panel_HappyRebateUI } from '../../src/ids/panels';
import { Shop_HappyRebate } from '../../src/ids/shops';
import { ShopMgr } from '../../src/shop/base/ShopMgr';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function playRebate(): void {
  playRole();
  runActivities(Activity_KaifuHappyRebate);
  server.push('KfHappyRebateShopNty', { ids: [1], gold: 620 });
  // Item 2 has nothing left while 1 and 3 have one each, so sold-out and buyable goods both
  // appear.
  ShopMgr.getMgr(Shop_HappyRebate).initShopList([1, 2, 3].map((id) => ({ id, lave: id === 2 ? 0 : 1 })));
}
export const samples: Record<number, Sample> = { [Panel_HappyRebateUI]: { prepare: playRebate } };
