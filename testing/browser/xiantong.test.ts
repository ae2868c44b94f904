/*
 * Two separate sessions around the xiantong: one raises it, rolls its skills and puts on a soul
 * jade, the other calls for one, swaps in a book and fights for a fragment. Both go through
 * activate, which leaves the panel open that the following taps rely on. The shared game is set
 * anew by each test and closed after it.
 */
import { afterEach, expect, test } from 'vitest';
import { Game } from './game';

/** A skill book in the bag of a new role. */
const BOOK = 700_001;
let game: Game;
afterEach(() => game.close());

/**
 * Starts from the HUD, so panels opened earlier have to be closed before.
 */
async function activate(): Promise<void> {
  await game.tap('partnerBtnGrp');
  await game.tap('xiantongBtn');
  await game.celebrate('activeBtn');
}

test('a xiantong is activated and raised, rolls its skills, and wears a soul jade', async () => {
  game = await Game.enterWorld();
  await game.find('guanqiaImg');
  await activate();
  await game.tap('autoUpgradeBtn');
  // Polled, as the level rises some time after the tap.
  await expect.poll(async () => Number((await game.find('lvLabel', 'xiantongUISkin')).text)).toBe(2);
  await game.tap('passiveskillBtn');
  await game.tap('xilianBtn');
  // Two buttons share this name: the first opens the panel, the one within its skin makes the
  // roll, which the counter then shows as 1次.
  await game.tap('xilianBtn', 'xiantongSkillXilianUISkin');
  await expect.poll(async () => (await game.find('xilianCntLabel', 'xiantongSkillXilianUISkin')).text).toBe('1次');
  await game.tap('closeBtn', 'xiantongSkillXilianUISkin');

  await game.tap('yuhunTabBtn');
  await game.tap('yuhunComp1');
  await game.tap('iconImg', 'xiantongYuhunBagUISkin');
  await game.tap('putOnBtn');
  // The button goes away once the jade is on; only then is the bag looked at again.
  await game.gone('putOnBtn');
  await game.find('yuhunGrp', 'xiantongYuhunBagUISkin');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});

test('a player calls for a xiantong, gives one a book, and wins a fragment of another book with a card', async () => {
  game = await Game.enterWorld();
  await game.find('guanqiaImg');
  await game.endActivities({ but: [] });
  await game.tap('townBtn');
  await game.tap('xiantongZhaolingGrp');
  await game.celebrate('freeBtn');
  await game.tap('exitBtn', 'xiantongZhaolingResultUISkin');
  // The result must be gone before the panel that called it up is closed.
  await game.gone('exitBtn', 'xiantongZhaolingResultUISkin');
  await game.tap('closeBtn', 'xiantongZhaolingUISkin');

  await activate();
  await game.tap('mijiTabBtn');
  await game.tap('skillMijiComp');
  await game.tap('replaceBtn');
  await game.tap('iconImg', BOOK);
  await game.tap('putOnBtn');
  await game.gone('putOnBtn');
  // Closed from the top down, the bag before the panel it was opened from.
  await game.tap('closeBtn', 'xiantongMijiBagUISkin');
  await game.tap('closeBtn', 'xiantongMijiUISkin');

  await game.tap('mijiComposeBtn');
  await game.tap('mijiFragComp4'); // the only one that is missing
  await game.tap('battleBtn', 'xiantongMijiFightUISkin');
  await game.tap('topImg'); // after the fight
  await game.find('tipLabel3');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
