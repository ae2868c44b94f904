/*
 * Plays events against the sandbox server under a fake clock and checks what the role is told and
 * given. The tests make a role whose callback receives the pushed messages, call the server's
 * functions directly and move the clock on by hand. They cover prizes told at an event's end,
 * prizes sent by mail, an end told on leaving, closing times, and the return of a fallen boss.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { afterFight, bossOf } from '../sample/mapBoss/server/events';
import * as kfbz from '../sample/kfbz/server';
import * as mail from '../sample/mail/server';
import * as txdy from '../sample/txdy/server';
import { enterMap, handlers as world } from '../sample/world/server';
import * as Fight from '../src/ids/fightTypes';
import * as Maps from '../src/ids/maps';
import type { Messages } from '../src/ids/messages';
import { sandboxPlayer } from '../testing/sandboxRole';
import { enterWorld, fightHostOf, tellEvents } from './server/handlers';
import type { Player } from './server/Player';
import { number } from './server/tables';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

type Pair = Messages['CommonKV1'];
const BOSS = 9101;
const strike = (fightType: number) => (player: Player) => afterFight(player, fightType, false);
/**
 * Goes through the host of the fight type, so a type without one makes the test throw here.
 */
const win = (fightType: number, id: number) => (player: Player) => fightHostOf(fightType)!.fought(player, id, true);

/** How each event on a special map ends, and how a role that always wins gets there. */
const events: [end: keyof Messages, map: number, step: (player: Player) => void][] = [
  ['KFBossEndNty', Maps.Map_KuafuBoss, strike(Fight.FightType_KuafuBoss)],
  ['GuildBossEndNty', Maps.Map_GuildBoss, strike(Fight.FightType_GuildBoss)],
  ['CqzdEndNty', Maps.Map_CQZD, win(Fight.FightType_CQZD, 0)],
  ['KFXiuluoEndNty', Maps.Map_XLSL2, win(Fight.FightType_XLSL, BOSS)],
  ['KFHuanjingEndNty', Maps.Map_HJXB3, win(Fight.FightType_HJXB40, BOSS)],
  ['BlcxEndNty', Maps.Map_BLCX2, win(Fight.FightType_BLCX, 2)],
  ['KFHegemonyEndNty', Maps.Map_KuafuFight, win(Fight.FightType_KuafuFight31, 1)],
  ['GuildWarEndNty', Maps.Map_GuildWar3, win(Fight.FightType_GuildWar24, 0)],
  ['TiantingEndNty', Maps.Map_TTBZ, win(Fight.FightType_TTBZ49, 0)],
];

test.each(events)('%s comes after some fights, and all that it tells has arrived', (end, map, step) => {
  // Sums of what arrived, keyed by kind and id, so that `item2` and `money2` stay apart.
  const got = new Map<string, number>();
  const add = (kind: string, id: number, count: number): void => void got.set(kind + id, (got.get(kind + id) ?? 0) + count);
  let told: object | undefined;
  const player = sandboxPlayer((name, fields) => {
    if (name === end) told = fields;
    if (name !== 'GainTipsNty') return;
    const { itemlist, kvs } = fields as Messages['GainTipsNty'];
    for (const { itemId, count } of itemlist) add('item', itemId, count);
    for (const { ck, cv } of kvs) add('money', ck, cv);
  }, 100);
  player.state.players.add(player);
  enterMap(player, map);
  // At most ten fights, 20 seconds apart, so the end has to come within 200 simulated seconds.
  // Otherwise `told` stays undefined and Object.values throws below.
  for (let fights = 0; fights < 10 && !told; fights++) {
    step(player);
    vi.advanceTimersByTime(20_000);
  }
  // Takes pairs from whatever lists the end message has; entries without a `cv` drop out, as
  // undefined > 0 is false.
  const prizes = Object.values(told!).flatMap((list): Pair[] => (Array.isArray(list) ? list.filter(({ cv }) => cv > 0) : []));
  expect(prizes.length).toBeGreaterThan(1);
  for (const { ck, cv } of prizes) {
    // An item with an `attr_type` arrives as that money: item 7 of type 3 is looked up as
    // `money3`, one without a type as `item7`. More than was told may have arrived, since gains
    // from the fights before the end are summed too.
    const attrType = number('item', ck, 'attr_type');
    expect(got.get(attrType ? `money${attrType}` : `item${ck}`)).toBeGreaterThanOrEqual(cv);
  }
});

test.each([
  ['天下第一', txdy.handlers.TXDYEnrollReq!],
  ['三界霸主', kfbz.handlers.KfbzSignUpReq!],
  [
    '瑶池渔场',
    (_request: object, player: Player): void => {
      for (let blow = 0; blow < 5; blow++) win(Fight.FightType_KuafuFisheryBoss, 0)(player);
    },
  ],
])('%s pays those who took part by mail', (title, takePart) => {
  let mails: Messages['MailListNty']['msgs'] = [];
  const player = sandboxPlayer((name, fields) => {
    if (name === 'MailListNty') mails = (fields as Messages['MailListNty']).msgs;
  }, 100);
  player.state.players.add(player);
  takePart({}, player);
  // The list is asked for after this half hour, because the mail has to be there by then; the
  // latest list replaces `mails`.
  vi.advanceTimersByTime(30 * 60_000);
  mail.handlers.MailListReq!({}, player);
  expect(mails.find((one) => one.title === title)?.awardItems.length).toBeGreaterThan(1);
});

test('whoever has fought a boss on a server where he comes for half an hour is paid when that is over', () => {
  vi.setSystemTime(new Date('2026-06-01T20:20:00+08:00')); // a Monday
  const told: string[] = [];
  const player = sandboxPlayer((name) => told.push(name), 60, 3);
  player.state.players.add(player);
  enterWorld(player);
  enterMap(player, Maps.Map_KuafuBoss);
  strike(Fight.FightType_KuafuBoss)(player);
  // It is 20:35 now and the role is still on the map. The end must not have been told yet, and
  // leaving must bring it just once.
  vi.advanceTimersByTime(15 * 60_000);
  expect(told).not.toContain('KFBossEndNty');
  world.LeaveSceneReq!({}, player);
  expect(told.filter((name) => name === 'KFBossEndNty')).toHaveLength(1);
});

test('an event whose end is told ends then', () => {
  const state = { isOpen: new Map<string, boolean>(), closeTime: new Map<string, number>() };
  const player = sandboxPlayer(
    (name, fields) => {
      if (!('closeTime' in fields && 'isOpen' in fields)) return;
      state.isOpen.set(name, !!fields.isOpen);
      state.closeTime.set(name, Number(fields.closeTime));
    },
    60,
    3,
  );
  // Sets the clock, has the events told again and names those whose latest message says open. A
  // message that says closed overwrites the earlier one, so its event drops out.
  const runningAt = (time: number): string[] => {
    vi.setSystemTime(time);
    tellEvents(player);
    return [...state.isOpen].flatMap(([name, isOpen]) => (isOpen ? [name] : []));
  };
  const seen = new Set<string>();
  // Half-hour steps look at minutes 28 and 58 of each hour, up to Sunday 23:58.
  for (let time = Date.parse('2026-06-01T12:28:00+08:00'); time < Date.parse('2026-06-08T00:00:00+08:00'); time += 30 * 60_000)
    for (const name of runningAt(time)) {
      seen.add(name);
      // `closeTime` is in seconds, the clock in milliseconds. The event must still run one second
      // before its end and no longer at the end itself. Both checks move the clock, which the next
      // step of the outer loop sets anew.
      const end = state.closeTime.get(name)! * 1000;
      expect([name, runningAt(end - 1000).includes(name), runningAt(end).includes(name)]).toEqual([name, true, false]);
    }
  expect(seen.size).toBeGreaterThan(7);
});

test('a fallen boss can not be fought until another one comes', () => {
  const player = sandboxPlayer(() => {}, 100);
  player.state.players.add(player);
  enterMap(player, Maps.Map_KuafuBoss);
  // Looks the boss up at each call, so that a new one in its place is seen.
  const hp = (): number => bossOf(player, Fight.FightType_KuafuBoss).hp;
  const full = hp();
  while (hp() > 0) strike(Fight.FightType_KuafuBoss)(player);
  vi.advanceTimersByTime(60_000);
  expect(hp()).toBe(0);
  vi.advanceTimersByTime(300_000);
  expect(hp()).toBe(full);
});
