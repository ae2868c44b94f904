/*
 * Fills the client with made-up escort data so that each escort panel can be shown alone. The
 * samples table pairs a panel id with a prepare step and, where the panel needs it, its opening
 * data. Preparation pushes server messages through the test server, and the road panel also hands
 * a list of carts straight to YabiaoMgr. Times are counted from the present second, so the carts
 * are under way whenever a panel is opened.
 */
import * as Panel from '../../src/ids/panels';
import { YabiaoMgr } from '../../src/pvp/arena/escort/YabiaoMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

const now = (): number => Math.floor(Date.now() / 1000);
const names = ['苏小小', '陆长庚', '白玉京', '柳如是', '花想容', '沈星河', '叶知秋'];
const person = (i: number) => ({ name: names[i]!, roleId: 30001 + i, fighting: 1_800_000 - 90_000 * i, guildName: '青云盟' });
const fight = (logType: number, status: number, quality: number, index: number) => ({
  ...person(index),
  logType,
  status,
  quality,
  index,
  career: 1 + (index % 4),
  logTime: now() - 60 * index,
});

/** The own cart comes in `seconds`, or came so long ago; it was robbed once and defended once. */
export function playEscort(seconds = 240): void {
  // A negative value for seconds puts endTime in the past while isAward is still 0, which is the
  // state the reward panel is shown in.
  server.push('YabiaoNty', { quality: 4, isAward: 0, endTime: now() + seconds, multiple: 1, startTime: now() - 600 });
  server.push('YabiaoUpdateNty', { snatchCount: 1, escortCount: 1, count: 2 });
  // The last entry uses person 20 % 7 = 6, the seventh name, logged six minutes ago.
  server.push('YabiaoLogUpNty', { logs: [fight(2, 1, 4, 0), fight(2, 2, 4, 1), fight(1, 1, 3, 2), fight(1, 2, 5, 3), fight(2, 3, 2, 20 % 7)] });
}
/** Seven carts on the road, of which nothing can be taken from the first any more. */
export const carts = () =>
  names.map((_name, i) => ({
    ...person(i),
    quality: 1 + (i % 5),
    endTime: now() + 60 * (i + 1),
    snatchList: Array.from({ length: i ? 0 : 3 }, () => person(6)),
  }));

function playRoad(): void {
  playEscort();
  YabiaoMgr.ins().initYabiaoSideInfo(carts());
}
const opponent = { ...person(0), roleName: '苏小小', quality: 4 };
const prepare = (): void => playEscort();
export const samples: Record<number, Sample> = {
  [Panel.Panel_YabiaoUI]: { prepare: playRoad },
  [Panel.Panel_YabiaoQualityUI]: { prepare },
  [Panel.Panel_YabiaoRecordUI]: { prepare },
  [Panel.Panel_YabiaoRewardUI]: { prepare: () => playEscort(-5) },
  [Panel.Panel_YabiaoLanjieUI]: { prepare, data: opponent },
  [Panel.Panel_YabiaoRevengeUI]: { prepare, data: { ...opponent, index: 0, career: 2 } },
};
