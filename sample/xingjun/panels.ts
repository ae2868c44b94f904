/*
 * Sets up a role and a bag, then plays two xingjun and the spirits of the first for the xingjun
 * panels. The typeId 8001 ties the messages and the samples together.
 */
import { AuxType_xingjun } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';
import { playRole } from '../role/panels';

/** Two xingjun, one of them in the fight; the third can be activated. */
export function playXingjun(): void {
  playRole();
  fillBag();
  // The second has no exp or starExp, so the panels also meet fields that are left out.
  const instances = [
    { typeId: 8001, lv: 5, exp: 30, extraExp: 10, star: 3, starExp: 40, stage: 2, stageExp: 60, ziZhiPromoteCnt: 3 },
    { typeId: 8002, lv: 1, star: 6, stage: 1, stageExp: 100 },
  ];
  server.push('Aux2InfoNty', { lines: [{ auxType: AuxType_xingjun, instances, battles: [8001, 0, 0, 0] }] });
  const attrs = [
    { site: 1, attrType: 2, value: 210, star: 3 },
    { site: 2, attrType: 1, value: 3000, star: 4 },
    { site: 3, attrType: 7, value: 30, star: 0 },
  ];
  // Part 1 gets three attrs, part 2 the last two and part 3 the last one.
  const parts = [1, 2, 3].map((partType) => ({ xingjunId: 8001, partType, attrs: attrs.slice(partType - 1) }));
  server.push('XjSpiritNty', { xjSpiritInfo: parts });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_XingjunBattleUI]: { data: { auxType: AuxType_xingjun, typeId: 8002, battles: [8001, 0, 0, 0] }, prepare: playXingjun },
  [Panel.Panel_XingjunDetailUI]: { data: { typeId: 8001 }, prepare: playXingjun },
  [Panel.Panel_XingjunUI]: { prepare: playXingjun },
  [Panel.Panel_XingjunYuanmaiUI]: { data: { auxIdSel: 8001 }, prepare: playXingjun },
};
