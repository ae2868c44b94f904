import type { Feature } from '../../../app/Feature';
import * as Panel from '../../../ids/panels';
import { GodPetDialLogUI } from './GodPetDialLogUI';
import { GodTreasureUI } from './GodTreasureUI';
import { TreasureRewardTipUI } from './TreasureRewardTipUI';
import { TreasureUI } from './TreasureUI';
import { ZhanwenTreasureUI } from './ZhanwenTreasureUI';

export const treasure = {
  panels: {
    [Panel.Panel_GodPetDialLogUI]: GodPetDialLogUI,
    [Panel.Panel_GodTreasureUI]: GodTreasureUI,
    [Panel.Panel_TreasureRewardTipUI]: TreasureRewardTipUI,
    [Panel.Panel_TreasureUI]: TreasureUI,
    [Panel.Panel_ZhanwenTreasureUI]: ZhanwenTreasureUI,
  },
} satisfies Feature;
