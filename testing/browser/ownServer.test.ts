/*
 * Starts a game server on a temporary folder of generated game files and plays one session against
 * it in a browser page. The hooks fill the folder before the server starts and undo everything
 * afterwards; the test in between drives the page by taps and keys. The two functions below the
 * hooks run inside the page, where they search the display tree from `window.stage`. They are
 * handed over as source, so they can't use anything from this module.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { firstFiles } from '../../sandbox/server/drawAhead';
import { writeGame } from '../../sandbox/writeGame';
import type { Untyped } from '../../src/platform/untyped';
import { type OwnServer, startOwnServer } from '../ownServer';
import { Game } from './game';

let folder: string;
let server: OwnServer;
let game: Game;

/** The server of the documents with the sample game as files. */
beforeAll(async () => {
  folder = mkdtempSync(path.join(tmpdir(), 'own-game-'));
  await writeGame(folder, new Set(firstFiles()));
  server = await startOwnServer(folder);
  game = await Game.open(() => {}, { sandbox: { url: `http://${server.host}:${server.port}/` } } as Game);
});
afterAll(async () => {
  // If beforeAll fails half way, `game` or `server` may still be undefined; the optional calls
  // then let the later steps run all the same.
  await game?.close();
  server?.process.kill();
  rmSync(folder, { recursive: true, force: true });
});

/** Runs in the page: whether these words stand anywhere. */
function isRead(words: string): boolean {
  // An invisible node ends the search in its branch, so words under a hidden parent don't count.
  // `htmlText` is looked at only where `text` is null or undefined.
  const find = (node: Untyped): boolean => node.visible && (!!(node.text ?? node.htmlText)?.includes(words) || node.children.some(find));
  return find((window as Untyped).stage);
}
/** Runs in the page. */
function whereRoleStands(): string {
  const find = (node: Untyped): Untyped => node._curPlayer ?? node.children.map(find).find(Boolean);
  const { x, y } = find((window as Untyped).stage);
  return `${x}, ${y}`;
}

test('with the game server of the documents a player makes a role, walks, talks and reads a mail', async () => {
  await game.logIn('mei');
  await game.tap('btnCreate');
  await game.tap('closeBtn', 'createRoleGiftUISkin');
  const start = await game.page.evaluate(whereRoleStands);
  await expect.poll(() => game.page.evaluate(whereRoleStands)).not.toBe(start); // on patrol
  await game.tap('chatEdit', 'mainBattleUISkin');
  await game.page.keyboard.type('hello there');
  await game.tap('chatSendBtn', 'mainBattleUISkin');
  // Once the input is empty, `isRead` can't find the typed words in the input itself, so the next
  // wait proves that they stand elsewhere.
  await expect.poll(async () => (await game.find('chatEdit', 'mainBattleUISkin')).text).toBe('');
  await game.page.waitForFunction(isRead, 'hello there');
  await game.tap('mailBtn', 'mainBattleUISkin');
  await game.tap('titleLabel', 1);
  await game.page.waitForFunction(isRead, '你的服务器已经在运行了');
  expect(game.lines.filter((line) => /^warning: no (push|skin)/.test(line))).toEqual([]);
});
