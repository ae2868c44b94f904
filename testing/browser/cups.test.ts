import { afterEach, expect, test } from 'vitest';
import { Activity_KuafuTXDY } from '../../src/ids/activities';
import { Game } from './game';

let game: Game;
afterEach(async () => {
  const errors = game.lines.filter((line) => line.startsWith('error'));
  await game.close();
  expect(errors).toEqual([]);
});
/** Moves the tournament to a state. */
const goTo = (state: number): Promise<Response> =>
  fetch(new URL('control', game.sandbox.url), { method: 'POST', body: JSON.stringify({ phases: { [Activity_KuafuTXDY]: state } }) });

/** Before the last minutes, in which a bet can be raised. */
const QUARTER_FINALS_BET = 52;
const QUARTER_FINALS_FIGHT = 54;

test('a player bets on a match of the tournament, watches it, talks to the other viewers, and comes back to it', async () => {
  game = await Game.enterWorld();
  await goTo(QUARTER_FINALS_BET);
  await game.tap('townBtn');
  await game.tap('arenaImg');
  await game.tap('txdyBtn');
  await game.tap('matchImg41');
  await game.tap('memRadio2', 'TXDYBetUISkin');
  await game.tap('betBtn1', 'TXDYBetUISkin');
  await game.find('betImg', 'TXDYBetUISkin');

  await goTo(QUARTER_FINALS_FIGHT);
  await game.tap('fightingBtn', 'TXDYBetUISkin');
  await game.tap('barrageBtn', 'battleUISkin');
  await game.tap('chatEdit', 'battleUISkin');
  await game.page.keyboard.type('好功夫');
  await game.tap('chatSendBtn', 'battleUISkin');
  await game.tap('exitBtn', 'battleUISkin');
  await game.find('fightingBtn', 'TXDYBetUISkin');
});
