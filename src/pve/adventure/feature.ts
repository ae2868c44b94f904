import type { Feature } from '../../app/Feature';
import { Panel_AdventureUI } from '../../ids/panels';
import { AdventureUI } from './AdventureUI';
import { UnitCell } from './lineup/UnitCell';

export const adventure = {
  // pending: `rewards` of kind 13 and `followUp` of `FightType_JZWD`
  cells: { UnitCell },
  panels: { [Panel_AdventureUI]: AdventureUI },
} satisfies Feature;
