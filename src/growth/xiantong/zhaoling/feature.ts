/*
 * Gathers the panels, message handler, town icon and dot rules of zhaoling in one record for the
 * app. The icon in the town opens the main panel and carries the badge for a possible call.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/zhaoling';
import { Badge } from '../../../ids/badges';
import { Func_XiantongZhaoling } from '../../../ids/functions';
import * as Panel from '../../../ids/panels';
import { XiantongDetailTipUI } from './XiantongDetailTipUI';
import { XiantongZhaolingMsgHdlr } from './XiantongZhaolingMsgHdlr';
import { XiantongZhaolingResultUI } from './XiantongZhaolingResultUI';
import { XiantongZhaolingRewardUI } from './XiantongZhaolingRewardUI';
import { XiantongZhaolingUI } from './XiantongZhaolingUI';

/**
 * Panels are keyed by their ids, and both ids in smallPanels have their class in panels as well.
 * With satisfies the record is checked against Feature but keeps its own narrower type.
 */
export const zhaoling = {
  panels: {
    [Panel.Panel_XiantongDetailTipUI]: XiantongDetailTipUI,
    [Panel.Panel_XiantongZhaolingResultUI]: XiantongZhaolingResultUI,
    [Panel.Panel_XiantongZhaolingRewardUI]: XiantongZhaolingRewardUI,
    [Panel.Panel_XiantongZhaolingUI]: XiantongZhaolingUI,
  },
  smallPanels: [Panel.Panel_XiantongDetailTipUI, Panel.Panel_XiantongZhaolingResultUI],
  handlers: [XiantongZhaolingMsgHdlr],
  townIcons: {
    draws: [
      icon('xiantongZhaolingGrp', [], Panel.Panel_XiantongZhaolingUI, {
        place: 2,
        func: Func_XiantongZhaoling,
        dot: Badge.XiantongZhaolingCall,
        icon: '01xiantongzhaoling',
      }),
    ],
  },
  dots,
} satisfies Feature;
