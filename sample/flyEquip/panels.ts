import { EquipSrc_Fly } from '../../src/common/item/equipSrc';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playFly, playFlyEvents } from '../fly/panels';
import { raiseHuashens } from '../huashen/panels';

/** Nine pieces are worn; one that fits the last slot and two spare ones lie in the bag. */
function wearFlyEquip(): void {
  const itemIds = [6201, 6202, 6103, 6104, 6105, 6106, 6107, 6108, 6109, 6110, 6101, 6102];
  const equipments = itemIds.map((itemId, i) => ({ id: i + 1, itemId, equipSrc: EquipSrc_Fly, count: 1 }));
  server.push('EquipmentBagNty', { equipments });
  server.push('FlyEquipInfoNty', { worn: itemIds.slice(0, 9).map((_, i) => ({ ck: i + 1, cv: i + 1 })) });
}

function playFlyEquip(): void {
  playFly();
  wearFlyEquip();
}
/** Prepares all that the pages of the ascension show. */
function playAllOfFly(): void {
  playFlyEvents();
  wearFlyEquip();
  raiseHuashens();
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_FlyEquipFenjieUI]: { prepare: playFlyEquip },
  [Panel.Panel_FlyEquipSuitTipUI]: { prepare: playFlyEquip },
  [Panel.Panel_FlyUI]: { prepare: playAllOfFly },
  [Panel.Panel_FlyEquipTipUI]: { data: { itemId: 6201, id: 1 }, prepare: playFlyEquip },
};
