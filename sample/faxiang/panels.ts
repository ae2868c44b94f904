/*
 * Shows the faxiang panels with a role that owns three of them and has books for one. The role and
 * the bag are played first, then the faxiang, the open slots and the books are pushed as separate
 * messages. Panels about a single faxiang open on 2401, the one furthest developed.
 */
import { AuxType_faxiang } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';
import { playRole } from '../role/panels';

/** Three faxiang, two of them in slots; the fourth can be activated. */
export function playFaxiang(): void {
  playRole();
  fillBag();
  // In battles the position is the slot and 0 an empty one: 2401 stands in the first, 2402 in the
  // third, and 2403 in none.
  server.push('Aux2InfoNty', {
    lines: [
      {
        auxType: AuxType_faxiang,
        instances: [
          { typeId: 2401, skillUpStar: 4, lv: 3, exp: 20, stage: 2, stageExp: 160 },
          { typeId: 2402, skillUpStar: 1, lv: 1, stage: 0, stageExp: 180 },
          { typeId: 2403, skillUpStar: 1, lv: 1 },
        ],
        battles: [2401, 0, 2402, 0, 0],
        pillCount: 3,
      },
    ],
  });
  // Three of the five slots are open, so the second is open and still empty.
  server.push('FaxiangZhanweiInfoNty', { zhanweiIds: [1, 2, 3] });
  const books = [10621, 10622, 10623].map((ck, i) => ({ ck, cv: i + 1 }));
  server.push('FaxianBookNty', { infos: [{ typeId: 2401, books }] });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_FaxiangBattleSelUI]: { data: { index: 2 }, prepare: playFaxiang },
  [Panel.Panel_FaxiangDetailUI]: { data: { typeId: 2401 }, prepare: playFaxiang },
  [Panel.Panel_FaxiangSkillSelUI]: { data: { typeId: 2401 }, prepare: playFaxiang },
  [Panel.Panel_FaxiangSkillTipUI]: { data: { bookId: 10621, bookLv: 1, typeId: 2401 }, prepare: playFaxiang },
  [Panel.Panel_FaxiangUI]: { prepare: playFaxiang },
};
