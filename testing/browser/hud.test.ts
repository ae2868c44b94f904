import { afterEach, beforeEach, expect, test } from 'vitest';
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
    const read = (node: any): void => {
      if (node.text) texts.push(node.text);
      node.children.forEach(read);
    };
    const find = (node: any): void => (node.chatScroller ? read(node.chatScroller) : node.children.forEach(find));
    find((window as any).stage);
    return texts.join('\n');
  });

test('over the world lies the HUD: it opens panels, talks, and is there again after a lost connection', async () => {
  expect(await text('mapLabel')).toBe('青云原');
  await expect.poll(() => text('taskTitleLabel')).toBe('角色达到31级');
  await game.tap('chatEdit');
  await game.page.keyboard.type('hello <b>');
  await game.tap('chatSendBtn');
  await expect.poll(chat).toContain('兰若:hello <b>');

  await game.tap('taskGrp');
  await game.find('equipBtn');
  await expect(game.page.evaluate(isShown, 'taskGrp')).resolves.toBe(false);
  await game.tap('closeBtn');
  await game.find('taskGrp');

  for (const player of game.sandbox.state.players) player.wire.cut();
  await game.tap('confirmBtn');
  await expect.poll(() => text('taskTitleLabel'), { timeout: 30_000 }).toBe('角色达到31级');
  await expect.poll(chat).toContain('欢迎来到');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});

/** Runs in the page. */
function isShown(name: string): boolean {
  const search = (node: any): boolean => node.visible && (!!node[name]?.shown || node.children.some(search));
  return search((window as any).stage);
}
