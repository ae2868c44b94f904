import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gain } from '../sample/common/server';
import { handlers as recharge } from '../sample/recharge/server';
import { changeAmount } from '../sample/role/server/role';
import { NetMsgHdlr } from '../src/boot/NetMsgHdlr';
import type { GoalLine } from '../src/common/claim/GoalLine';
import { Activity_FestivalNationalDayBless } from '../src/ids/activities';
import { AttrType_Gold } from '../src/ids/attrTypes';
import type { Messages } from '../src/ids/messages';
import { NetMsg_MAIL_MailList } from '../src/ids/netMessages';
import { Shop_Expedition, Shop_WeeklyDiscount } from '../src/ids/shops';
import { loginGifts } from '../src/activity/misc/gift/giftLines';
import { serverMoment } from '../testing/times';
import { MailTmpMgr } from '../src/social/mail/MailTmpMgr';
import { sandboxPlayer } from '../testing/sandboxRole';
import { World } from '../testing/sweeps/world';
import { answer, enterWorld, type RequestName, tellSwitched } from './server/handlers';
import type { Player } from './server/Player';
import { seconds } from './server/state';

const WEEK = 7;
/** The sandbox starts on a Thursday; so many days later it is Monday. */
const MONDAY = 4;
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: serverMoment(2026, 0, 1, 12) * 1000 }));
afterEach(() => void vi.useRealTimers());
/** So many days have passed since the sandbox began. */
function moveTo(player: Player, days: number): void {
  player.state.switches.days = days;
  tellSwitched(player);
}

test.each([1, 2, 3, 4])('on server %i each countdown stays where it is, and ends when its activity does', (serverId) => {
  const times = new Map<number, Messages['ActivityTime']>();
  const player = sandboxPlayer(
    (name, fields) => {
      if (!/^(Kaifu)?ActivityTimeNty$|^ActivityLimitTimeNty$/.test(name)) return;
      const { infos, info } = fields as { infos?: Messages['ActivityTime'][]; info?: Messages['ActivityTime'][] };
      for (const time of [...(infos ?? []), ...(info ?? [])]) times.set(time.activityId, time);
    },
    30,
    serverId,
  );
  enterWorld(player);
  for (let day = 1; day <= 2 * WEEK; day++) {
    const yesterday = new Map(times);
    times.clear();
    moveTo(player, day);
    for (const [activityId, { startTime, endTime }] of yesterday) {
      const today = times.get(activityId);
      if (endTime > seconds()) expect(today).toMatchObject({ startTime, endTime });
      else if (today) expect(today.startTime).toBe(endTime);
    }
  }
});

const lineFiles = import.meta.glob<object>('../src/activity/**/*Lines.ts', { eager: true });
const lines = Object.values(lineFiles)
  .flatMap((file) => Object.values(file) as Partial<GoalLine>[])
  .filter((line): line is GoalLine => !!line.state && !!line.reward && !!line.claim && line !== loginGifts); // those wait as long as it takes
type Counts = Map<number, number>;
function add(counts: Counts, itemId: number, count: number): void {
  counts.set(itemId, (counts.get(itemId) ?? 0) + count);
}
/** All that the activities' pages offer to claim. */
function ready(): Counts {
  const counts: Counts = new Map();
  for (const line of lines)
    for (const row of line.ids())
      if (line.state(row) === 'ready') for (const [itemId, count] of line.reward(row) as number[][]) add(counts, itemId!, count!);
  return counts;
}
function mailed(world: World): Counts {
  NetMsgHdlr.ins().requestMsg(NetMsg_MAIL_MailList, undefined);
  world.run(200);
  const counts: Counts = new Map();
  for (const { awardItems } of MailTmpMgr.ins().getMailList()) for (const { itemId, count } of awardItems) add(counts, itemId, count);
  return counts;
}

test('what the pages of activities still offer on the last evening of the week comes by mail', () => {
  const world = new World().logIn();
  const { player } = world;
  const { orderId } = recharge.GenPayOrderIdReq!({ productId: 3 }, player)!;
  player.state.orders.get(orderId!)!();
  changeAmount(player, AttrType_Gold, -500);
  moveTo(player, WEEK - 1);
  world.run(3000);
  const offered = ready();
  const before = mailed(world);
  expect(offered.size).toBeGreaterThan(10);
  moveTo(player, WEEK);
  world.run(3000);
  const after = mailed(world);
  expect([...offered].filter(([itemId, count]) => (after.get(itemId) ?? 0) - (before.get(itemId) ?? 0) < count)).toEqual([]);
});

type Request = [RequestName, object];
/** Whether the server does what is asked. */
function isGranted(player: Player, [name, message]: Request): boolean {
  const refuse = vi.fn();
  player.wire.refuse = refuse;
  answer(player, name, message, 1);
  return !refuse.mock.calls.length;
}
/** How often that can be had, up to some limit. */
function useUp(player: Player, request: Request): number {
  let times = 0;
  while (times < 30 && isGranted(player, request)) times++;
  return times;
}
const ROAST = 16501;
const daily: Request[] = [
  ['WelfareSignInRwdReq', { signInType: 1 }],
  ['GuanzhiRewardDrawReq', {}],
  ['CoinExchangeReq', {}],
  ['BuyArenaCntReq', {}],
  ['ReawrdSecKillReq', {}],
  ['TslxResetGuqnqiaReq', {}],
  ['BagUseItemReq', { itemId: ROAST, itemCount: 1 }],
  ['LuckDiceThrowReq', {}],
  ['BuyFishingActivityCountReq', {}],
  ['FestivalredpacketRobReq', { id: 2 }],
  ['ActivityGetReq', { activityId: Activity_FestivalNationalDayBless, cfgId: 1 }],
  ['ShopBuyingReq', { shopId: Shop_Expedition, id: 3903, count: 1 }],
];
const weekly: Request[] = [
  ['ShopBuyingReq', { shopId: Shop_WeeklyDiscount, id: 3, count: 1 }],
  ['KingFightWorshipReq', {}],
];
test('what is used up today is there again tomorrow, and what is of the week on Monday', () => {
  const player = sandboxPlayer(() => {}, 100);
  enterWorld(player);
  changeAmount(player, AttrType_Gold, 1e6);
  gain(player, [[ROAST, 100]]);
  const days = Array.from({ length: WEEK }, (_, day) => {
    moveTo(player, day);
    return [daily, weekly].map((requests) => requests.map((request) => useUp(player, request)));
  });
  const [ofDay, ofWeek] = days[0]!;
  expect([...ofDay!, ...ofWeek!].filter((times) => !times || times === 30)).toEqual([]);
  expect(days.map(([today]) => today)).toEqual(days.map(() => ofDay));
  expect(days.map(([, today]) => today)).toEqual(days.map((_, day) => (day === 0 || day === MONDAY ? ofWeek : weekly.map(() => 0))));
});
