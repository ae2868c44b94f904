/*
 * Makes a talisman, puts it on and rolls its attributes twice, the second time with the first row
 * locked. The locked row is remembered as text and compared with the first of the new rows, both
 * read straight from the comparison panel in the page.
 */
import { afterEach, expect, test } from 'vitest';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const COMPARISON = 'talismanXilianUISkin';

/** What the comparison shows of the present rows, or of the new ones. */
const rows = (first: 'xilianAttrComp1' | 'newXilianAttrComp1'): Promise<string[]> =>
  game.page.evaluate(
    ([panelSkin, name]) => {
      const search = (node: Untyped): Untyped => (node.pskinName === panelSkin ? node : node.children.map(search).find(Boolean));
      const panel = search((window as Untyped).stage);
      // The name ends in the number of the row: newXilianAttrComp1 becomes newXilianAttrComp4 for
      // n = 4. Hidden cells are dropped, so the length is the number of rows in use.
      const cells = [1, 2, 3, 4, 5, 6].map((n) => panel[name!.replace('1', String(n))]).filter((cell) => cell.visible);
      return cells.map((cell) => cell.attrTypeLabel.text + cell.attrValLabel.text);
    },
    [COMPARISON, first],
  );

test('a player makes a talisman, wears it, and rolls it anew with one row locked', async () => {
  game = await Game.enterWorld();
  await game.tap('roleBtnGrp');
  await game.tap('roleBtn');
  await game.tap('talismanBtn');
  await game.tap('makeBtn');
  await game.tap('perfectMakeBtn');
  await game.find('iconImg', 'talisman_item03');

  await game.tap('talismanBtn', 'talismanUISkin');
  await game.tap('iconImg', 'talisman_item03');
  await game.tap('wearBtn', 'fabaoTipUISkin');
  await game.gone('wearBtn', 'fabaoTipUISkin');

  await game.tap('xilianBtn');
  await game.tap('itemXilianBtn');
  await game.tap('changeBtn', COMPARISON);
  await game.tap('confirmBtn', 'confirmUISkin');
  // The first roll has to be taken over before there are present rows to lock.
  await expect.poll(() => rows('xilianAttrComp1')).toHaveLength(4);
  const [kept] = await rows('xilianAttrComp1');
  await game.tap('lockImg', COMPARISON);
  // Waiting for the cost makes sure that the lock counts before the next roll.
  await expect.poll(async () => (await game.find('lockCostLabel', COMPARISON)).text).toBe('10');
  await game.tap('itemXilianBtn', COMPARISON);
  await expect.poll(() => rows('newXilianAttrComp1')).toHaveLength(4);
  expect((await rows('newXilianAttrComp1'))[0]).toBe(kept);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
