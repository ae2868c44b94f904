/*
 * Prepares the armour panels. The bag is filled first, then a companion of level 4 is pushed and
 * after it the armour that it wears, both under the same `auxType` and `typeId`, which also go
 * into the data of three panels.
 */
import { ArmourTypeList } from '../../src/growth/aux1/armour/armourKinds';
import { AuxType_tianxian } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

const auxType = AuxType_tianxian;
const typeId = 1;
/** A companion with four parts of armour and some gems. */
export function playArmour(): void {
  fillBag();
  server.push('Aux2InfoNty', { lines: [{ auxType, instances: [{ typeId, lv: 4 }], battles: [typeId] }] });
  const gems = [
    { ck: 1, cv: 10111 },
    { ck: 2, cv: 10118 },
  ];
  // Stage and star follow from the part so that they differ: part 1 gets stage 2 and star 1, part
  // 3 gets stage 1 and star 3.
  const armours = ArmourTypeList.slice(0, 4).map((partType) => ({ partType, stage: 1 + (partType % 3), star: partType % 4, cuilianLv: 2, gems }));
  server.push('ArmourInfoNty', { auxType, aux2Armours: [{ typeId, armours }] });
}
const site = { auxType, typeId, partType: 1, site: 1 };

export const samples: Record<number, Sample> = {
  [Panel.Panel_ArmourUI]: { data: { auxType, typeId }, prepare: playArmour },
  [Panel.Panel_ArmourGemChoiceUI]: { data: site, prepare: playArmour },
  [Panel.Panel_ArmourGemComposeUI]: { data: site, prepare: playArmour },
  [Panel.Panel_ArmourGemTipUI]: { data: { itemId: 10142 }, prepare: playArmour },
};
