/*
 * Sample data for the bag and item tip panels, keyed by panel id. Most fill the bag first; the
 * footprint tip plays a role instead, and the roast tip has data only. The alternative gift panel
 * takes a bare number, hence the cast.
 */
import { AuxType_pet } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { fillBag } from '../common/panels';
import { playRole } from '../role/panels';

export const samples: Record<number, Sample> = {
  [Panel.Panel_BagUI]: { prepare: fillBag },
  [Panel.Panel_ItemTipUI]: { data: { itemId: 1001 }, prepare: fillBag },
  [Panel.Panel_ItemTipUI_Bag]: { data: { itemId: 1011 }, prepare: fillBag },
  [Panel.Panel_AuxItemTipUI]: { data: { itemId: 1013 }, prepare: fillBag },
  [Panel.Panel_AuxFootprintTipUI]: { data: { skinId: 1 }, prepare: playRole },
  [Panel.Panel_RoastItemTip]: { data: { id: 5, itemId: 1012, count: 2, ownerId: 8, ownerName: '青衣' } },
  [Panel.Panel_ItemComposeUI]: { data: { itemId: 1007, auxType: AuxType_pet }, prepare: fillBag },
  [Panel.Panel_AlternativeGiftUI]: { data: 1003 as never, prepare: fillBag },
};
