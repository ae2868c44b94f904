/*
 * Sets up a role with a filled bag, then plays the messages for the xiantong panels: the
 * instances, the bag of books and jades, and what is worn. The messages refer to one another by
 * id, so an id changed in one must be changed in the others. The samples share this one setting
 * and differ in the data they open with.
 */
import { BagType_Xiantong } from '../../src/common/item/itemTypes';
import { AuxType_xiantong } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';
import { playRole } from '../role/panels';

/** Two xiantong, one of them in the fight with two books and two soul jades; the third can be activated. */
export function playXiantong(): void {
  playRole();
  fillBag();
  // Battles holds typeIds, so the 1 in it is the first instance of the list.
  server.push('Aux2InfoNty', {
    lines: [
      {
        auxType: AuxType_xiantong,
        instances: [
          {
            typeId: 1,
            lv: 5,
            exp: 30,
            extraExp: 10,
            skillUpStar: 3,
            skillXiLianCnt: 7,
            passiveSkillIds: [7301, 7305, 7307],
            passiveAvailableSkillIds: [7303, 7305, 7308],
          },
          { typeId: 2, lv: 1, skillUpStar: 6 },
        ],
        battles: [1, 0, 0, 0],
        pillCount: 12,
      },
    ],
  });
  // The values come to 1600, 1100 and 600, and the jades share this one array.
  const attrs = [1, 2, 15].map((ck, i) => ({ ck, cv: 1600 - 500 * i }));
  const yuhun = (id: number, itemId: number, quality: number, lv = 0): object => ({
    id,
    itemId,
    quality,
    lv,
    count: 1,
    equipSrc: 43,
    advAttrs: attrs,
  });
  const miji = (id: number, itemId: number, quality: number, lv = 0): object => ({ id, itemId, quality, lv, count: 1, equipSrc: 36 });
  // Ids 1 to 4 are books and 11 to 15 are jades; two jades have the itemId 11421 and differ in
  // level.
  const things = [
    miji(1, 11301, 4, 2),
    miji(2, 11303, 4),
    miji(3, 11302, 6),
    miji(4, 11305, 3),
    yuhun(11, 11411, 4, 3),
    yuhun(12, 11412, 5),
    yuhun(13, 11421, 5, 1),
    yuhun(14, 11414, 5),
    yuhun(15, 11421, 5),
  ];
  server.push('BagInfoNty', { bagType: BagType_Xiantong, items: things });
  server.push('XianTongBookInfoNty', { info: { wearingInfo: [{ xiantongId: 1, bookUIds: [1, 2] }] } });
  // Slot 1 gets jade 11 and slot 2 gets jade 12, both from the bag sent before.
  const yuhuns = [11, 12].map((cv, i) => ({ ck: i + 1, cv }));
  server.push('YuhunWearingInfoNty', { yuhunWearingInfo: [{ xiantongId: 1, yuhuns }] });
}

/**
 * The battle panel opens for instance 2, which is not yet in the fight; the 7 of the tip equals
 * the skillXiLianCnt of instance 1.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_XiantongBattleUI]: { data: { auxType: AuxType_xiantong, typeId: 2, battles: [1, 0, 0, 0] }, prepare: playXiantong },
  [Panel.Panel_XiantongDetailUI]: { data: { typeId: 1 }, prepare: playXiantong },
  [Panel.Panel_XiantongStarItemSourceUI]: { data: { itemId: 2511 }, prepare: playXiantong },
  [Panel.Panel_XiantongTotalAttrUI]: { data: { auxType: AuxType_xiantong, typeId: 1 }, prepare: playXiantong },
  [Panel.Panel_XiantongUI]: { prepare: playXiantong },
  [Panel.Panel_XiantongRenameUI]: { data: { auxType: AuxType_xiantong, typeId: 1, name: '灵芝童子' }, prepare: playXiantong },
  [Panel.Panel_XiantongSkillXilianUI]: { data: { typeId: 1 }, prepare: playXiantong },
  [Panel.Panel_XiantongXilianTipUI]: { data: { xilianCnt: 7 }, prepare: playXiantong },
};
