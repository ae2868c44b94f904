/*
 * Fills the destiny panels with fixed data. One shared preparation plays the role, fills the bag
 * and then pushes stars, connections, soul fires and fates under the same auxType, and every entry
 * of the table uses it.
 */
import { AuxType_devilring80 } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';
import { playRole } from '../role/panels';

const auxType = AuxType_devilring80;
/** Four stars shine, one of them at the top; the others can be woken. */
function playDestiny(): void {
  playRole();
  fillBag();
  const stars = [
    { idx: 1, lv: 4, exp: 30 },
    { idx: 3, lv: 10, exp: 0 },
    { idx: 5, lv: 0, exp: 10 },
    { idx: 6, lv: 2, exp: 0 },
  ];
  server.push('TmUpgradeInfoNty', { auxType, tmUpgradeInfos: stars });
  // Each star gets a connection, whose level follows from its place in the list: stars 1, 3, 5 and
  // 6 have levels 2, 3, 4 and 5.
  server.push('TmGangedInfoNty', { auxType, tmGangedInfos: stars.map(({ idx }, i) => ({ idx, lv: i + 2, exp: 0 })) });
  const fires = [1, 2, 3].map((idx) => ({ idx, lv: 3, exp: 0 }));
  server.push('TmHunhuoInfoNty', { auxType, tmHunhuoInfos: [...fires, { idx: 4, lv: 2, exp: 20 }], point: 4 });
  // The first fate is 45 in both lists, as after a change that had it locked.
  const tmChangeFateInfo = { lv: 2, energy: 65, curFates: [45, 62, 81, 50], newFates: [45, 12, 93, 70] };
  server.push('TmChangeFateInfoNty', { auxType, tmChangeFateInfo });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_ChangeFateSkillTipUI]: { data: { id: 5 }, prepare: playDestiny },
  [Panel.Panel_ChangeFateUI]: { prepare: playDestiny },
  [Panel.Panel_ConnectUI]: { prepare: playDestiny },
  [Panel.Panel_DestinyUI]: { prepare: playDestiny },
  [Panel.Panel_PetDestinyDetailUI]: { data: { typeId: 1 }, prepare: playDestiny },
  [Panel.Panel_SoulFireUI]: { prepare: playDestiny },
  [Panel.Panel_soulFireSkillUI]: { data: { id: 2 }, prepare: playDestiny },
};
