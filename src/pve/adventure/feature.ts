import type { Feature } from '../../app/Feature';
import { Panel_AdventureUI } from '../../ids/panels';
import { AdventureUI } from './AdventureUI';

export const adventure = {
  // pending: `rewards` of kind 13 and `followUp` of `FightType_JZWD`
  panels: { [Panel_AdventureUI]: AdventureUI },
} satisfies Feature;
