import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/zhaoling';
import * as Panel from '../../../ids/panels';
import { XiantongDetailTipUI } from './XiantongDetailTipUI';
import { XiantongZhaolingMsgHdlr } from './XiantongZhaolingMsgHdlr';
import { XiantongZhaolingResultUI } from './XiantongZhaolingResultUI';
import { XiantongZhaolingRewardUI } from './XiantongZhaolingRewardUI';
import { XiantongZhaolingUI } from './XiantongZhaolingUI';

export const zhaoling = {
  panels: {
    [Panel.Panel_XiantongDetailTipUI]: XiantongDetailTipUI,
    [Panel.Panel_XiantongZhaolingResultUI]: XiantongZhaolingResultUI,
    [Panel.Panel_XiantongZhaolingRewardUI]: XiantongZhaolingRewardUI,
    [Panel.Panel_XiantongZhaolingUI]: XiantongZhaolingUI,
  },
  smallPanels: [Panel.Panel_XiantongDetailTipUI, Panel.Panel_XiantongZhaolingResultUI],
  handlers: [XiantongZhaolingMsgHdlr],
  dots,
} satisfies Feature;
