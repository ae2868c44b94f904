/*
 * Supplies the fengmo panels with a half-developed role. Role, bag and system info are pushed in
 * turn, followed by a stock of items, and the samples build on that one state. Two panels need
 * more: one also runs an activity, the other changes the career afterwards.
 */
import { Activity_KaifuFengmoTreasure } from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/**
 * Keys count from 1, so [10, 8] becomes key 1 with 10 and key 2 with 8.
 */
const pairs = (values: readonly number[]): object[] => values.map((cv, i) => ({ ck: i + 1, cv }));
const hunyu = (id: number, itemId: number, quality: number): object => ({
  id,
  itemId,
  quality,
  advAttrs: pairs([300 * quality, 40 * quality, 20 * quality]),
});

/** A role that has raised some of everything; two hunyu are worn, and one is locked. */
export function playFengmo(): void {
  server.push('RoleInfoNty', { name: '云中君', career: 201, lv: 40, attrs: [] });
  const items = [
    [12621, 1],
    [12622, 2],
    [12623, 3],
    [12624, 3],
    [12626, 4],
    [12627, 5],
    [12628, 6],
  ].map(([itemId, quality], i) => hunyu(i + 1, itemId, quality));
  server.push('FengmoBagNty', { items });
  // Slots refer to the hunyu by id, not by itemId: slot 1 wears id 2, slot 2 wears id 5, and 0
  // leaves the others empty. Levels run from 0 to 5.
  const hunyuSlots = [1, 2, 3, 4, 5, 6].map((index) => ({ index, hunyuId: { 1: 2, 2: 5 }[index] ?? 0, lv: index - 1 }));
  const info = { lockIds: [1], hunyuSlots, lingqiaoInfo: pairs([10, 8, 7, 14]), juexueInfo: pairs([5, 2, 0, 1]), zhulingInfo: { lv: 4, exp: 40 } };
  server.push('FmSystemNty', { info });
  // Items 12601 to 12609 get 20 pieces each; 12610 is left out.
  for (let itemId = 12601; itemId < 12610; itemId++) server.push('BagItemChangeNty', { id: itemId, itemId, count: 20 });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_FengmoTreasureUI]: {
    prepare: () => {
      playFengmo();
      runActivities(Activity_KaifuFengmoTreasure);
    },
  },
  [Panel.Panel_FmChangeJobUI]: {
    prepare: () => {
      playFengmo();
      // This must follow playFengmo, which pushes career 201 and would otherwise overwrite the 101
      // set here.
      server.push('RoleInfoNty', { name: '云中君', career: 101, lv: 40, attrs: [] });
    },
  },
  [Panel.Panel_FmSystemActSkillTipUI]: { data: { skillId: 1503 }, prepare: playFengmo },
  [Panel.Panel_FmSystemHunyuTipUI]: { data: { id: 6, isShowDressBtn: true, partType: 1 }, prepare: playFengmo },
  [Panel.Panel_FmSystemLyUI]: { prepare: playFengmo },
  [Panel.Panel_FmSystemMapUI]: { prepare: playFengmo },
  [Panel.Panel_FmSystemSkillTipUI]: { data: { type: 1, skillId: 10802 }, prepare: playFengmo },
  [Panel.Panel_FmSystemUI]: { prepare: playFengmo },
};
