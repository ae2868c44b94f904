/*
 * Sample setups for the tiannv panels. The shared step builds a role, bag and stars, plays three
 * other lines through a helper and pushes the tiannv line itself with its skills.
 */
import * as Aux from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playLine } from '../aux1/panels';
import { fillBag } from '../common/panels';
import { playRole } from '../role/panels';
import { playStars } from '../starpower/panels';

/** Her four kinds; of the skills one is at its top and one is not learnt yet. */
export function playTiannv(): void {
  playRole();
  fillBag();
  playStars();
  for (const auxType of [Aux.AuxType_xianqi, Aux.AuxType_huanian, Aux.AuxType_lingqi]) playLine(auxType);
  // The index makes the ids: 3001 gets 10, 3002 gets 4 and 3003 gets 1. The two skill panels below
  // open with 3002 and 3003.
  const skills = [10, 4, 1].map((cv, i) => ({ ck: 3001 + i, cv }));
  server.push('AuxInfoNty', { auxType: Aux.AuxType_tiannv, info: { lv: 3, exp: 60, skinType: 2, skinId: 1, skills, awakeLv: 1 } });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_TiannvFamily]: { prepare: playTiannv },
  [Panel.Panel_TiannvSkillUI]: { data: { skillId: 3002 }, prepare: playTiannv },
  [Panel.Panel_TiannvSkillTipUI]: { data: { skillId: 3003 }, prepare: playTiannv },
  [Panel.Panel_TiannvComeUI]: { prepare: playRole },
};
