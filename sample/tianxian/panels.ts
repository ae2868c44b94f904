/*
 * Sample setups for the tianxian panels, all prepared by one function that pushes the tianxian
 * line and then the souls of the first one. The tip panels take their data from the static
 * builders of the real panel classes, so the samples follow the shape those classes produce.
 */
import { Aux2SkillTip2UI } from '../../src/growth/aux2/Aux2SkillTip2UI';
import { Aux2SkillTipUI } from '../../src/growth/aux2/Aux2SkillTipUI';
import { TianxianDetailTipUI } from '../../src/growth/aux2/tianxian/TianxianDetailTipUI';
import { AuxType_tianxian } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';
import { playRole } from '../role/panels';

/** Two tianxian, one of them in the fight; the third can be activated. */
export function playTianxian(): void {
  playRole();
  fillBag();
  server.push('Aux2InfoNty', {
    lines: [
      {
        auxType: AuxType_tianxian,
        instances: [
          { typeId: 1, lv: 5, exp: 30, extraExp: 10, star: 3, stage: 2, stageExp: 20 },
          { typeId: 2, lv: 1, star: 6, stage: 1 },
        ],
        battles: [1, 0, 0, 0],
        pillCount: 12,
      },
    ],
  });
  // Slot 1 has already risen to level 3 and the others wait at 2, which agrees with upgradeId 2
  // below: the slots rise in turn. Only the first slot holds any exp.
  const slots = [3, 2, 2, 2, 2].map((lv, i) => ({ huahunId: i + 1, lv, exp: i ? 0 : 10 }));
  server.push('TianxianHuahunNty', { infos: [{ tianxianId: 1, stage: 1, slots, upgradeId: 2 }] });
}

const lineup = { auxType: AuxType_tianxian, typeId: 2, battles: [1, 0, 0, 0] };
/**
 * The values fall by 150 from one to the next: 1200, 1050, 900, 750, 600 and 450.
 */
const attrs = [1, 2, 3, 21, 23, 22].map((ck, i) => ({ ck, cv: 1200 - 150 * i }));
/**
 * The tip builders run when this module loads, before any prepare step, so they cannot count on
 * the pushed state.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_Aux2PillUI]: { data: { auxType: AuxType_tianxian }, prepare: playTianxian },
  [Panel.Panel_Aux2SkillTip2UI]: { data: Aux2SkillTip2UI.genTipData(AuxType_tianxian, 8802, 2, 2), prepare: playTianxian },
  [Panel.Panel_Aux2SkillTipUI]: { data: Aux2SkillTipUI.genTipData(1, AuxType_tianxian, 2, 8651), prepare: playTianxian },
  [Panel.Panel_PartnerChoiceUI]: { prepare: playTianxian },
  [Panel.Panel_TianxianBattleUI]: { data: lineup, prepare: playTianxian },
  [Panel.Panel_TianxianDetailTipUI]: { data: TianxianDetailTipUI.getAuxDetailTipData(3, 1, 0, 1, 0, attrs), prepare: playTianxian },
  [Panel.Panel_TianxianDetailUI]: { data: { typeId: 1 }, prepare: playTianxian },
  [Panel.Panel_TianxianSkillTipUI]: { data: { typeId: 1, skillId: 9001, stageLv: 1 }, prepare: playTianxian },
  [Panel.Panel_TianxianUI]: { prepare: playTianxian },
  [Panel.Panel_TianxianXianyuanUI]: { prepare: playTianxian },
};
