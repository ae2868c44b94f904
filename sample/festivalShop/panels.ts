import { Activity_FestivalThanksgivingShop } from '../../src/ids/activities';
import { Panel_SubThanksgivingShopPreviewUI } from '../../src/ids/panels';
import { Shop_Thanksgiving } from '../../src/ids/shops';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/** Materials for some exchanges, of which one is used up. */
export function tellExchanges(): void {
  fillBag();
  server.push('HolidayExchangeNty', {
    exchangeCount: [
      { ck: 1, cv: 1 },
      { ck: 3, cv: 5 },
    ],
  });
}
/** The shop has one of three stars, and some renewals are left for nothing. */
export function tellStarShop(): void {
  server.push('ThanksgivingShopNty', {
    products: [1, 2, 3, 4, 5, 8].map((id) => ({ id, lave: id === 2 ? 0 : 1 })),
    curTimes: 1,
    buyTimes: 3,
    star: 1,
  });
}
export const samples: Record<number, Sample> = {
  [Panel_SubThanksgivingShopPreviewUI]: {
    prepare: () => runActivities(Activity_FestivalThanksgivingShop),
    data: { shopId: Shop_Thanksgiving, plan: 1 },
  },
};
