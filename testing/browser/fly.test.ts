import { afterEach, expect, test } from 'vitest';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

test('a role ascends, learns a talent and puts on fly equipment', async () => {
  game = await Game.enterWorld();
  const text = async (part: string, panel: string): Promise<string> => (await game.find(part, panel)).text;
  await game.tap('roleBtnGrp');
  await game.tap('flyBtn', 'roleChoiceUISkin');
  expect(await text('lvLabel', 'subFlyUISkin')).toBe('3');
  await game.tap('upBtn', 'subFlyUISkin');
  await expect.poll(() => text('lvLabel', 'subFlyUISkin')).toBe('4');

  await game.tap('talentBtn', 'flyUISkin');
  await game.tap('skillComp1', 'subFlyTalentUISkin');
  await game.tap('upBtn', 'flyTalentDetailUISkin');
  await expect.poll(() => text('lvLabel', 'flyTalentDetailUISkin')).toBe('1/5');
  await game.tap('closeBtn', 'flyTalentDetailUISkin');

  await game.tap('equipBtn', 'flyUISkin');
  await game.tap('equipAllBtn', 'subFlyEquipUISkin');
  await game.gone('equipAllBtn', 'subFlyEquipUISkin'); // the bag has nothing better left
  await game.tap('suitBtn', 'subFlyEquipUISkin');
  await game.find('nextLabel', 'flyEquipSuitTipUISkin');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
