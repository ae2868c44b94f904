/*
 * Shows the eight diagrams, resonance and Hunyuan panels with a role that is partly grown. One
 * function fills the bag and pushes all three notices, and every panel uses it.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/**
 * Keys count from 1: [40, 0, 40] becomes 1: 40, 2: 0, 3: 40.
 */
const pairs = (values: number[]): { ck: number; cv: number }[] => values.map((cv, i) => ({ ck: i + 1, cv }));

/** Four elements have levels, the diagrams are half way, and the first chain can rise. */
export function playElements(): void {
  fillBag();
  // The element at level 12 carries no exp, the others 10; HunyuanLv runs 0, 1, 2, 0, 1.
  const infos = [6, 4, 12, 3, 0].map((lv, i) => ({ id: i + 1, lv, exp: lv < 12 ? 10 : 0, HunyuanLv: i % 3 }));
  server.push('WxlbInfoNty', { infos, wuxingPower: pairs([30, 12, 8, 0, 40]) });
  server.push('BaguaInfoNty', { infos: [3, 3, 2, 3, 2, 2, 3, 2].map((lv, i) => ({ id: i + 1, lv, exp: lv < 3 ? 10 * (i % 4) : 0 })), breakLv: 2 });
  server.push('ResonanceInfoNty', {
    infos: [
      { id: 1, lv: 1, powerDict: pairs([40, 0, 40]) },
      { id: 2, lv: 0, powerDict: pairs([0, 12]) },
    ],
  });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_EightDiasUI]: { prepare: playElements },
  [Panel.Panel_EleResoUI]: { prepare: playElements },
  [Panel.Panel_HunyuanUI]: { prepare: playElements },
};
