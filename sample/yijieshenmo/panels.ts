/*
 * Shows the shenmo panels with a role, a filled bag and pushed messages on the owned shenmo, their
 * souls and their skills. All entries share playShenmo, which is exported for other samples too.
 * Panels that look at one shenmo also receive its id as data.
 */
import { AuxType_yijieshenmo } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';
import { playRole } from '../role/panels';

/** Two shenmo, one of them in the fight; the third can be activated. */
export function playShenmo(): void {
  playRole();
  fillBag();
  server.push('Aux2InfoNty', {
    lines: [
      {
        auxType: AuxType_yijieshenmo,
        instances: [
          { typeId: 1, lv: 5, exp: 30, star: 3 },
          { typeId: 2, lv: 1 },
        ],
        battles: [1, 0, 0, 0],
        pillCount: 12,
      },
    ],
  });
  // Numbers the values from 1, so [7, 4, 10, 2] becomes soul 1 at level 7 up to soul 4 at level 2.
  // soulCnt below is their sum, 23, and has to be changed along with them.
  const pairs = (values: number[]): { ck: number; cv: number }[] => values.map((cv, i) => ({ ck: i + 1, cv }));
  server.push('ShenmoYinghunNty', { infos: [{ typeId: 1, souls: pairs([7, 4, 10, 2]), soulCnt: 23, tactics: pairs([2, 1]) }] });
  const skills = [11501, 11513, 11525].map((skillId, i) => ({ index: i + 1, skillId }));
  server.push('ShenmoSkillNty', { infos: [{ typeId: 1, skills }] });
}

/**
 * Opens on shenmo 2, the one not yet in the fight; battles repeats what playShenmo pushes.
 */
const lineup = { auxType: AuxType_yijieshenmo, typeId: 2, battles: [1, 0, 0, 0] };
export const samples: Record<number, Sample> = {
  [Panel.Panel_SubYinghunDetailUI]: { data: { auxId: 1 }, prepare: playShenmo },
  [Panel.Panel_SubYJSMYingHunUI]: { data: { auxId: 1 }, prepare: playShenmo },
  [Panel.Panel_YijieshenmoTacticsUI]: { data: { auxId: 1 }, prepare: playShenmo },
  [Panel.Panel_YJSMBattleUI]: { data: lineup, prepare: playShenmo },
  [Panel.Panel_YJSMSkillViewUI]: { prepare: playShenmo },
  [Panel.Panel_YJSMUI]: { prepare: playShenmo },
};
