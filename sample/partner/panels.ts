/*
 * Prepares partners and their intimacy for the partner panels, and exports that preparation for
 * other samples. The role and bag come first, then the partners, then the intimacy that points to
 * them by id.
 */
import { AuxType_partner } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';
import { playRole } from '../role/panels';

/** Four partners, two of them in the fight; the others can be activated. The second is ready for a break in intimacy. */
export function playPartners(): void {
  playRole();
  fillBag();
  // Fields may be left out; the server sample reads a missing skillXiLianCnt as 0.
  const instances = [
    { typeId: 1, lv: 12, exp: 30, extraExp: 10, skillXiLianCnt: 3 },
    { typeId: 2, lv: 6, skillXiLianCnt: 5 },
    { typeId: 3, lv: 1 },
    { typeId: 4, lv: 5, exp: 10 },
  ];
  server.push('Aux2InfoNty', { lines: [{ auxType: AuxType_partner, instances, battles: [1, 2] }] });
  // Partners 3 and 4 have no entry, just as the server makes one only when intimacy is first asked
  // for.
  const intimacy = [
    { auxId: 1, lv: 2, exp: 40 },
    { auxId: 2, lv: 1, exp: 50 },
  ];
  server.push('IntimacyInfoNty', { auxType: AuxType_partner, intimacy });
}

const ofLine = { auxType: AuxType_partner, typeId: 1 };
/**
 * The battle panel opens for partner 4, which is not yet among the fighters 1 and 2.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_PartnerBattleUI]: { data: { auxType: AuxType_partner, typeId: 4, battles: [1, 2] }, prepare: playPartners },
  [Panel.Panel_PartnerDetailUI]: { data: { typeId: 1 }, prepare: playPartners },
  [Panel.Panel_PartnerIntimacyUI]: { data: { selId: 1 }, prepare: playPartners },
  [Panel.Panel_PartnerQiyuanTipUI]: { prepare: playPartners },
  [Panel.Panel_PartnerTotalAttrUI]: { data: ofLine, prepare: playPartners },
  [Panel.Panel_PartnerUI]: { prepare: playPartners },
};
