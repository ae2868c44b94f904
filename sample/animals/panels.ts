/*
 * Prepares the panel where kuns are awakened. It plays the kuns, starts the four activities that
 * belong to the panel, and then pushes the progress of the awakening, the recharges, the targets
 * and the shop.
 */
import * as Activity from '../../src/ids/activities';
import { Panel_AnimalsAwakeUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playKun } from '../kun/panels';

/** The first kun is awake, the second on its way there. */
function playAnimals(): void {
  playKun();
  runActivities(
    Activity.Activity_KaifuAnimalsAwake,
    Activity.Activity_KaifuHuaKunRecharge,
    Activity.Activity_KaifuAnimalsShop,
    Activity.Activity_KaifuHuaKunTarget,
  );
  server.push('AnimalsAwakeUpNty', { gifts: [6], lotteryTimes: 2, awakeUpRate: [{ ck: 2, cv: 55 }], rmb: 98 });
  server.push('GenerateTotalRechargeNty', { actId: Activity.Activity_KaifuHuaKunRecharge, rmb: 98, gifts: [1] });
  server.push('HuakunMubiaoNty', { gifts: [1], infos: [2, 3].map((ck) => ({ ck, cv: 1 })) });
  // Product 2 has none left and the others have one each, so the panel shows sold out goods beside
  // those on sale.
  const products = [1, 2, 5, 6, 7, 8].map((id) => ({ id, lave: id === 2 ? 0 : 1 }));
  server.push('AnimalsawakeAnimalsShopNty', { products, curTimes: 1 });
}

export const samples: Record<number, Sample> = {
  [Panel_AnimalsAwakeUI]: { prepare: playAnimals },
};
