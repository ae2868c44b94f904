import { afterEach, expect, test } from 'vitest';
import { Activity_KaifuXiyouTreasure } from '../../src/ids/activities';
import { Status_Code9 } from '../../src/ids/statuses';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const control = (switches: object): Promise<unknown> => fetch(`${game.sandbox.url}control`, { method: 'POST', body: JSON.stringify(switches) });
const luck = async (): Promise<number> => Number((await game.find('luckyLabel')).text);
const closeList = async (button: string): Promise<void> => {
  await game.tap(button, 'treasureGetRewardUISkin');
  await game.gone('itemScroller');
};

test('a wheel turns once and ten times, stands a refusal, and closes with its activity', async () => {
  game = await Game.enterWorld();
  await game.endActivities({ but: [Activity_KaifuXiyouTreasure] });
  await game.tap('townBtn');
  await game.tap('xiyouTreasureGrp');
  await game.tap('goldOneBtn');
  await closeList('drawBtn1');
  expect(await luck()).toBe(2);
  await game.tap('goldTenBtn');
  await closeList('drawBtn1');
  expect(await luck()).toBe(22);

  await control({ refuse: { TreasureAwardReq: Status_Code9 } });
  await game.tap('goldOneBtn');
  await expect.poll(async () => (await game.find('msgLabel')).text).toBe('元宝不足');
  await control({ refuse: {} });
  await game.tap('goldOneBtn');
  await closeList('drawBtn1');
  expect(await luck()).toBe(24);

  await control({ activities: { [Activity_KaifuXiyouTreasure]: false } });
  await game.gone('luckyLabel');
  await game.gone('xiyouTreasureGrp');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
