import type { Feature } from '../../../app/Feature';
import * as Panel from '../../../ids/panels';
import { TreasureGetRewardUI } from './TreasureGetRewardUI';

export const draw = {
  panels: { [Panel.Panel_TreasureGetRewardUI]: TreasureGetRewardUI },
} satisfies Feature;
