import type { Feature } from '../../../app/Feature';
import { Panel_TianxianTreasurePreviewUI, Panel_TianxianTreasureUI, Panel_XingjunTreasureUI } from '../../../ids/panels';
import { TianxianTreasurePreviewUI } from './TianxianTreasurePreviewUI';
import { TianxianTreasureUI } from './TianxianTreasureUI';
import { XingjunTreasureUI } from './XingjunTreasureUI';

export const aux2Treasure = {
  panels: {
    [Panel_TianxianTreasurePreviewUI]: TianxianTreasurePreviewUI,
    [Panel_TianxianTreasureUI]: TianxianTreasureUI,
    [Panel_XingjunTreasureUI]: XingjunTreasureUI,
  },
} satisfies Feature;
