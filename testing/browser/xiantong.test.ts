import { afterEach, expect, test } from 'vitest';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

test('a xiantong is activated and raised, rolls its skills, and wears a soul jade', async () => {
  game = await Game.enterWorld();
  await game.tap('partnerBtnGrp');
  await game.tap('xiantongBtn');
  await game.tap('activeBtn');
  await game.tap('confirmBtn', 'unlockNewFormUISkin'); // it is celebrated
  await game.gone('confirmBtn', 'unlockNewFormUISkin');

  await game.tap('autoUpgradeBtn');
  await expect.poll(async () => Number((await game.find('lvLabel', 'xiantongUISkin')).text)).toBe(2);
  await game.tap('passiveskillBtn');
  await game.tap('xilianBtn');
  await game.tap('xilianBtn', 'xiantongSkillXilianUISkin');
  await expect.poll(async () => (await game.find('xilianCntLabel', 'xiantongSkillXilianUISkin')).text).toBe('1次');
  await game.tap('closeBtn', 'xiantongSkillXilianUISkin');

  await game.tap('yuhunTabBtn');
  await game.tap('yuhunComp1');
  await game.tap('iconImg', 'xiantongYuhunBagUISkin');
  await game.tap('putOnBtn');
  await game.gone('putOnBtn');
  await game.find('yuhunGrp', 'xiantongYuhunBagUISkin');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
