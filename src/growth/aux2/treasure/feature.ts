/*
 * Ties the panel ids of this folder to their classes and describes the town icons that lead to the
 * two draws. The preview has no icon of its own, as it is opened from the tianxian panel.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import { Activity_TreasureXingjunTreasure, Activity_TreasureXunbaoTreasure } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_TianxianTreasure } from '../../../ids/functions';
import { Panel_TianxianTreasurePreviewUI, Panel_TianxianTreasureUI, Panel_XingjunTreasureUI } from '../../../ids/panels';
import { TianxianTreasurePreviewUI } from './TianxianTreasurePreviewUI';
import { TianxianTreasureUI } from './TianxianTreasureUI';
import { XingjunTreasureUI } from './XingjunTreasureUI';

/**
 * The satisfies clause checks the shape against Feature yet keeps the exact type of the object.
 * The tianxian icon also names a function id, while the xingjun icon depends on its activity and
 * badge alone.
 */
export const aux2Treasure = {
  panels: {
    [Panel_TianxianTreasurePreviewUI]: TianxianTreasurePreviewUI,
    [Panel_TianxianTreasureUI]: TianxianTreasureUI,
    [Panel_XingjunTreasureUI]: XingjunTreasureUI,
  },
  townIcons: {
    draws: [
      icon('tianxianTreasureGrp', Activity_TreasureXunbaoTreasure, Panel_TianxianTreasureUI, {
        func: Func_TianxianTreasure,
        dot: Badge.TianxianTreasure,
      }),
      icon('xingjunTreasureGrp', Activity_TreasureXingjunTreasure, Panel_XingjunTreasureUI, { dot: Badge.XingjunTreasureFree }),
    ],
  },
} satisfies Feature;
