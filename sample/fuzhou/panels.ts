import { NetTimer } from '../../src/app/NetTimer';
import { BagType_Fuzhou } from '../../src/common/item/itemTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playSyzygy } from '../syzygy/panels';
import { playXiuchan } from '../xiuchan/panels';

/** Id, kind and quality, with attributes that grow with the quality. */
const talisman = ([id, itemId, quality]: readonly number[]): object => ({
  id,
  itemId,
  quality,
  count: 1,
  advAttrs: [
    { ck: 1, cv: 100 * quality! },
    { ck: 2, cv: 10 * quality! },
    { ck: 3, cv: 5 * quality! },
  ],
});
const tempered = (...values: number[]): object[] => values.map((cv, i) => ({ ck: i + 1, cv }));

/** The role wears one of the first kind and one of the second, which is tempered to its top; four lie in the bag, and one of these is locked. */
export function wearFuzhou(): void {
  const spare = [
    [3, 14225, 6],
    [4, 14222, 3],
    [5, 14223, 4],
    [6, 14231, 2],
  ];
  server.push('BagInfoNty', { bagType: BagType_Fuzhou, items: spare.map(talisman) });
  const worn = [
    [1, 14224, 5],
    [2, 14228, 4],
  ];
  server.push('XiuchanFuzhouBagNty', { lockIds: [5], worn: worn.map(talisman) });
  server.push('XiuchanFuzhouInfoNty', {
    lv: 3,
    exp: 30,
    infos: [
      { type: 1, equipId: 1, attrs: tempered(900, 120, 15), zhouyinLv: 2, zhouyinExp: 25 },
      { type: 2, equipId: 2, attrs: tempered(2400, 240, 120), zhouyinLv: 8, zhouyinExp: 0 },
    ],
  });
}
/** One expedition is over, one runs, the others wait. */
export function sendBeasts(): void {
  const now = NetTimer.ins().getServerTime();
  server.push('XiuchanChuzhengNty', {
    tasks: [
      { id: 1, status: 2 },
      { id: 2 },
      { id: 3, status: 1, finishTime: now + 900, unitIds: [2] },
      { id: 4 },
      { id: 5, status: 2, rewarded: true },
    ],
    refreshTimes: 3,
    finishTimes: 1,
  });
}
export function playFuzhou(): void {
  playXiuchan();
  wearFuzhou();
  playSyzygy();
  sendBeasts();
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_XiuchanJuningUI]: { data: {}, prepare: playFuzhou },
  [Panel.Panel_XiuchanFuzhouSelUI]: { data: { selIndex: 1 }, prepare: playFuzhou },
  [Panel.Panel_XiuchanFuzhouTipUI]: { data: { id: 1 }, prepare: playFuzhou },
};
