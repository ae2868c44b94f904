/*
 * Provides sample data for the fly skill tip, made by the tip's own genTipData for a pet, with no
 * prepare step.
 */
import { Aux2FlySkillTipUI } from '../../src/growth/aux2/Aux2FlySkillTipUI';
import { AuxType_pet } from '../../src/ids/auxTypes';
import { Panel_Aux2FlySkillTipUI } from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';

export const samples: Record<number, Sample> = {
  [Panel_Aux2FlySkillTipUI]: { data: Aux2FlySkillTipUI.genTipData(1, AuxType_pet, 2, 1) },
};
