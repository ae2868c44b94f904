/*
 * Sets up the client for showing the gift panels without playing up to them. Each panel in samples
 * names a prepare step, which loads a role first and then pushes the server messages that the
 * panel reads. The recharge and rebate panels share playGifts, which also starts their activities,
 * while the log-in gift needs just its own two messages.
 */
import { NetTimer } from '../../src/app/NetTimer';
import * as Act from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function playGifts(): void {
  playRole();
  runActivities(
    Act.Activity_KaifuSingleRecharge,
    Act.Activity_KaifuRebateHongbao,
    Act.Activity_KaifuRebateGift,
    Act.Activity_KaifuQiguo,
    Act.Activity_KaifuRedPhoenix,
    Act.Activity_KaifuRainbowGift,
    Act.Activity_BgDimensityCome,
    Act.Activity_FestivalThanksGivingRecharge,
  );
  // Only id 2 gets a rewardTime of 1; 1 and 6 get 0, so the panel has entries in both states.
  server.push('SingleRechargeNty', { infos: [1, 2, 6].map((id) => ({ id, rechargeTime: 1, rewardTime: Number(id === 2) })) });
  server.push('KaifuRainbowGiftNty', { giftIds: [1, 2] });
  // This yields cv 0 for gift 1 and cv 1 for gift 2, the two values the server uses for a gift
  // already taken and one still open.
  const giftIds = [1, 2].map((ck) => ({ ck, cv: ck - 1 }));
  server.push('ChihuannvdiGiftNty', { rmb: 128, giftIds });
  server.push('RebateGiftNty', { gifts: [1] });
  server.push('QiGuoTreeGiftNty', { gifts: [2] });
  // The end is counted from the client's server time, one day ahead, so the offer is still running
  // whenever the sample is opened.
  server.push('FashionOptionalInfoNty', { gifts: [], activityTime: NetTimer.ins().getServerTime() + 86_400, rechargeRmb: 30 });
  server.push('MoShiBefallNty', { totalRmb: 98, rechargeAwards: [1] });
  server.push('GanenEveryDayRechargeNty', { totalRechargeRmb: 30, rechargeAwardId: 0 });
  // The second day gets half of the first: 6000 and 3000 for consume, 68 and 34 for recharge.
  const [consume, recharge] = [6000, 68].map((cv) => [
    { ck: 1, cv },
    { ck: 2, cv: cv / 2 },
  ]);
  server.push('RebateHongbaoNty', { day: 2, consume, recharge, receive: [] });
}
function playLogin(): void {
  playRole();
  server.push('CreateTimeNty', { createDays: 3, loginDays: 2 });
  server.push('CreateActivityInfoNty', { loginGift: [1] });
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_SingleRechargeActivityUI]: { data: { activityId: Act.Activity_KaifuSingleRecharge }, prepare: playGifts },
  [Panel.Panel_DimensityComeUI]: { prepare: playGifts },
  [Panel.Panel_ThanksGivingRechargeUI]: { prepare: playGifts },
  [Panel.Panel_RebateHongbaoUI]: { prepare: playGifts },
  [Panel.Panel_RainbowGiftUI]: { prepare: playGifts },
  [Panel.Panel_RedPhoenixUI]: { prepare: playGifts },
  [Panel.Panel_RebateGiftUI]: { prepare: playGifts },
  [Panel.Panel_QiGuoTreeGiftUI]: { prepare: playGifts },
  [Panel.Panel_OptionalFashionUI]: { prepare: playGifts },
  [Panel.Panel_LoginGiftUI]: { prepare: playLogin },
};
