import { afterEach, beforeEach, expect, test } from 'vitest';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

let game: Game;
beforeEach(async () => {
  game = await Game.enterWorld();
});
afterEach(() => game.close());

const text = async (part: string): Promise<string> => (await game.find(part)).text;
/** All texts of the chat strip. */
const chat = (): Promise<string> =>
  game.page.evaluate(() => {
    const texts: string[] = [];
    const read = (node: Untyped): void => {
      if (node.text) texts.push(node.text);
      node.children.forEach(read);
    };
    const find = (node: Untyped): void => (node.chatScroller ? read(node.chatScroller) : node.children.forEach(find));
    find((window as Untyped).stage);
    return texts.join('\n');
  });
/** A panel that fills the screen takes the place of the field HUD until it is closed. */
async function visit(button: string): Promise<void> {
  await game.tap(button);
  await hudShows(false);
  await game.tap('closeBtn');
  await hudShows(true);
}
const hudShows = (shown: boolean): Promise<unknown> => (shown ? game.find('chatGrp') : game.gone('chatGrp'));
async function say(words: string): Promise<void> {
  await game.tap('chatEdit');
  await game.page.keyboard.type(words);
  await game.tap('chatSendBtn');
  await expect.poll(chat).toContain(`兰若:${words}`);
}

test('over the world lies the HUD: it talks, opens panels and the town, and is there again after a lost connection', async () => {
  expect(await text('mapLabel')).toBe('青云原');
  await expect.poll(() => text('taskTitleLabel')).toBe('角色达到30级');
  await game.tap('taskGrp'); // its reward
  await expect.poll(() => text('taskTitleLabel')).toBe('强化装备3次');
  await say('hello <b>');
  await visit('bagImg');
  await visit('taskGrp');

  await game.tap('townBtn');
  await game.find('bossImg');
  await hudShows(false);
  await game.tap('battleSceneBtn');
  await game.gone('bossImg');

  for (const player of game.sandbox.state.players) player.wire.cut();
  await game.tap('confirmBtn');
  await expect.poll(chat).toSatisfy((lines: string) => lines.includes('欢迎来到') && !lines.includes('hello'));
  await expect.poll(() => text('taskTitleLabel')).toBe('强化装备3次');
  await visit('bagImg');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
