/*
 * Shows the zhaoling panels on the state of playXiantong, with a free call waiting and a count of
 * 3. The result panel gets a finished list of ten prizes as data, so no call has to be made.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playXiantong } from '../xiantong/panels';

function prepare(): void {
  playXiantong();
  server.push('XianTongTreasureNty', { isFree: true, count: 3 });
}
/** All of a call for ten. */
const itemList = [2511, 2523, 2501, 2505, 2503, 2506, 2523, 2504, 2501, 2505].map((itemId) => ({ itemId, count: 1, quality: 5 }));

export const samples: Record<number, Sample> = {
  [Panel.Panel_XiantongDetailTipUI]: { data: { typeId: 3, lv: 1, star: 1 }, prepare },
  [Panel.Panel_XiantongZhaolingResultUI]: { data: { type: 3, itemList }, prepare },
  [Panel.Panel_XiantongZhaolingRewardUI]: { prepare },
  [Panel.Panel_XiantongZhaolingUI]: { prepare },
};
