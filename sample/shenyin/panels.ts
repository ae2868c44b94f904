/*
 * Sends canned notices for the two seal panels, with four lists of state over the same eight
 * types.
 */
import { AttrType_Coin } from '../../src/ids/attrTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/** Some seals are active, one waits for a break; three stand in the formation. */
export function playFormation(): void {
  fillBag();
  server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_Coin, cv: 99_000 }] });
  const types = [1, 2, 3, 4, 5, 6, 7, 8];
  // The arrays are indexed one below the type: type 3 gets level 4 and exp 0, type 4 gets level 30
  // and exp 8.
  server.push('ZhenfaInfoNty', { libs: types.map((type, i) => ({ type, lv: [31, 30, 4, 30, 32, 30, 0, 0][i], exp: i % 2 ? 8 : 0 })) });
  server.push('ZhenqiInfoNty', { libs: types.map((type, i) => ({ type, lv: [3, 9, 9, 0, 0, 0, 0, 0][i], stage: [1, 0, 1, 0, 0, 0, 0, 0][i] })) });
  server.push('ZhenlingInfoNty', { libs: types.map((type, i) => ({ type, exp: 10, stage: [2, 1, 0, 1, 3, 1, 0, 0][i] })) });
  // Position to seal type. Seals 1, 4 and 5 have at least level 30 and spirit stage 1 above, which
  // the sample server demands of a seal in the formation.
  const info = [
    { ck: 1, cv: 1 },
    { ck: 2, cv: 4 },
    { ck: 5, cv: 5 },
  ];
  server.push('ShenZhenInfoNty', { info, count: 4 });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_ShenyinUI]: { prepare: playFormation },
  [Panel.Panel_ShenyinActiveDetailUI]: { data: { type: 1 }, prepare: playFormation },
};
