/*
 * Checks how tries are used up, come back and are restored after a refusal. The first tests play
 * through the request handlers of the features, with `at` moving the clock for the length of a
 * callback. The last one works on `Challenges` directly, inside `attempt`.
 */
import { expect, test } from 'vitest';
import { challenge } from '../sample/battle/server/battle';
import * as boss from '../sample/boss/server';
import * as lilian from '../sample/lilian/server';
import * as miji from '../sample/miji/server/plunder';
import * as mines from '../sample/mineFight/server';
import { FightType_HurtRankBoss, FightType_MijiFight } from '../src/ids/fightTypes';
import type { Messages } from '../src/ids/messages';
import { Mine_Xiantong } from '../src/pvp/arena/mineFight/mineKinds';
import { sandboxPlayer } from '../testing/sandboxRole';
import { Challenges } from './Challenges';
import { attempt, refuse } from './server/handlers';
import type { Player } from './server/Player';
import { at, seconds } from './server/state';

const HALF_HOUR = 1800;
const FRAGMENT = 11302;

function plunder(player: Player): void {
  miji.handlers.ChestFightRefreshReq!({ chestId: FRAGMENT, isRefresh: false }, player);
  challenge(player, FightType_MijiFight, 0);
}
test.each<[string, number, (player: Player) => unknown]>([
  ['world bosses', 5, (player) => challenge(player, FightType_HurtRankBoss, 1)],
  ['ghosts', 10, (player) => lilian.handlers.LilianZhuoguiHuntReq!({}, player)],
  ['fragments', 5, plunder],
])('%s: after %i fights half an hour brings one more', (_what, max, fight) => {
  const player = sandboxPlayer(() => {}, 100);
  for (const { entered } of [boss, lilian, miji]) entered(player);
  for (let i = 0; i < max; i++) fight(player);
  expect(() => fight(player)).toThrow();
  // `Challenges` gives one back only when the clock is beyond `recoveryTick`, hence the extra
  // second: 1801, not 1800. Only one interval has passed, so the second fight in here is refused
  // again.
  at(seconds() + HALF_HOUR + 1, () => {
    fight(player);
    expect(() => fight(player)).toThrow();
  });
});

test('who has robbed everybody in the mines finds others there an hour later', () => {
  let persons: Messages['Minefight30475Nty']['persons'] = [];
  const player = sandboxPlayer((name, fields) => {
    // The clone holds the list as it was when pushed, whatever the server changes in its own
    // objects later.
    if (name === 'Minefight30475Nty') ({ persons } = structuredClone(fields) as Messages['Minefight30475Nty']);
  }, 100);
  const ask = (): unknown => mines.handlers.MinefightRobInfoReq!({ type: Mine_Xiantong }, player);
  ask();
  // The loop goes on over the list it began with, even when a push puts a new one into `persons`
  // meanwhile.
  for (const { roleId } of persons) mines.handlers.MinefightRobReq!({ type: Mine_Xiantong, roleId }, player);
  expect(persons.every(({ defeat }) => defeat)).toBe(true);
  at(seconds() + 2 * HALF_HOUR + 1, () => {
    ask();
    expect(persons.some(({ defeat }) => defeat)).toBe(false);
  });
});

test('a request that is refused for want of gold has bought no challenge, and used none', () => {
  const challenges = new Challenges(1, HALF_HOUR);
  challenges.spend();
  attempt(() => {
    challenges.buy();
    challenges.spend();
    challenges.buy();
    // By now one try is left, two were bought and `count` is 2. Undoing must end with the snapshot
    // of the first `buy`: no try left, none bought, `count` 1 from the spend outside.
    refuse('gold');
  });
  expect(challenges.now).toMatchObject({ currentAvaiableCount: 0, challengeBuy: 0, count: 1 });
});
