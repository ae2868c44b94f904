import type { Feature } from '../../../app/Feature';
import { Panel_HappyActivityUI } from '../../../ids/panels';
import { HappyActivityUI } from './HappyActivityUI';

export const happy = {
  panels: { [Panel_HappyActivityUI]: HappyActivityUI },
  // pending: `followUp` of `FightType_ChallengeActivity16`; its ladder is a `LadderTab`
} satisfies Feature;
