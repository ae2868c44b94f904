/*
 * Sample setups for the destiny panels, which all share one prepare step. It builds a role and its
 * bag, then pushes the destiny state and adds what two neighbouring features need. The destiny
 * push stands in a function of its own, so that other samples can use it without the rest.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';
import { raiseQishous } from '../qishou/panels';
import { playShengqis } from '../shengqi/panels';
import { playRole } from '../role/panels';

/** Two bodies are active, the first one has eaten much. */
export function raiseTianming(): void {
  server.push('TianMing2Nty', {
    tmLv: 12,
    tyLv: 6,
    zhenShen: [
      { id: 1, lv: 1, used: [2, 2, 1] },
      { id: 2, lv: 0, used: [1, 0, 0] },
    ],
    skillInfo: [
      { id: 1, lv: 2 },
      { id: 2, lv: 1 },
    ],
  });
}
function play(): void {
  playRole();
  fillBag();
  raiseTianming();
  raiseQishous();
  playShengqis();
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_Tianming]: { prepare: play },
  [Panel.Panel_TianmingZhenshenUI]: { prepare: play },
  [Panel.Panel_TianmingHuyouUI]: { prepare: play },
  [Panel.Panel_TianmingDuantiUI]: { prepare: play },
  [Panel.Panel_TianmingHuyouSkillTipUI]: { data: { skillId: 1 }, prepare: play },
  [Panel.Panel_TianmingZhenshenDetailUI]: { data: { id: 1 }, prepare: play },
  [Panel.Panel_TianmingHuyouDetailUI]: { prepare: play },
  [Panel.Panel_TianmingDetailUI]: { prepare: play },
};
