import { afterEach, expect, test } from 'vitest';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const WITH_STRANGERS = 3;

test('strangers join a team for a tower of the demon kings, win with the player, and the way leads on from there', async () => {
  game = await Game.enterWorld();
  await game.tap('townBtn');
  await game.tap('adventureImg');
  await game.tap('yaowangtaBtn', 'adventureUISkin');
  await game.tap('enterBtn'); // of the highest tower that is open
  await game.tap('createTeamBtn');
  await game.find(`memItem${WITH_STRANGERS}`);
  await game.tap('startBtn', 'yaowangtaTeamUISkin');
  await game.tap('exitBtn', 'battleWinUISkin');
  await game.find('createTeamBtn');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
