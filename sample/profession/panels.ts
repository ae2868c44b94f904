/*
 * Pushes the state of a role past its change of profession and lists the panels that show it. The
 * pieces are built once and shared by the bag and the worn list, which keeps their ids in step.
 * Panel_ChangeProfessionSelUI is prepared with the bag alone, since it belongs before the change.
 */
import * as Panel from '../../src/ids/panels';
import { EquipSrc_Awake } from '../../src/role/equip/slots';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/** A role after its change of profession, with some of everything that came with it. */
export function playTransferred(): void {
  fillBag();
  server.push('RoleInfoNty', { id: 7, name: '云中君', career: 101, lv: 32, vip: 3, fighting: 286_000, attrs: [] });
  // The index gives the ids 100 to 105.
  const pieces = [5101, 5202, 5203, 5104, 5105, 5301].map((itemId, i) => ({ id: 100 + i, itemId, quality: 8, count: 1, equipSrc: EquipSrc_Awake }));
  server.push('EquipmentBagNty', { equipments: pieces });
  // Slot numbers run from 1 and point at piece ids, so slot 1 holds 100 and slot 5 holds 104. The
  // sixth piece, item 5301, stays unworn.
  server.push('AwakeGoldEquipNty', { infos: pieces.slice(0, 5).map(({ id }, i) => ({ ck: i + 1, cv: id })) });
  // Becomes runes 1, 2 and 3 at levels 5, 4 and 4.
  server.push('FuyinInfoNty', { fuyins: [5, 4, 4].map((cv, i) => ({ ck: i + 1, cv })) });
  server.push('XiulianNty', {
    xiulianItems: [
      { id: 1, layer: 1, exp: 30 },
      { id: 2, layer: 0, exp: 50 },
      { id: 3, layer: 3, exp: 0 },
    ],
  });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_AwakeGoldEquipDetailedTipUI]: { data: { itemId: 5101 }, prepare: playTransferred },
  [Panel.Panel_AwakeGoldEquipTipUI]: { data: { itemId: 5301 }, prepare: playTransferred },
  [Panel.Panel_AwakeTreasureUI]: { prepare: playTransferred },
  [Panel.Panel_ChangeCareerNewUI]: { prepare: playTransferred },
  [Panel.Panel_ChangeProfessionSelUI]: { prepare: fillBag },
  [Panel.Panel_ChangeProfessionUI]: { prepare: playTransferred },
  [Panel.Panel_FuyinSettingUI]: { prepare: playTransferred },
  [Panel.Panel_FuyinUI]: { prepare: playTransferred },
  [Panel.Panel_XiulianUI]: { prepare: playTransferred },
};
