/*
 * Gathers what cultivation adds to the program: panels by their ids, cells by their names, the
 * message handler and the badge rules.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/xiuchan';
import * as Panel from '../../../ids/panels';
import { XcAdditionCell } from './XcAdditionCell';
import { XcDetailAdditionUI } from './XcDetailAdditionUI';
import { XcFofaUI } from './XcFofaUI';
import { XcFoqiDetailUI } from './XcFoqiDetailUI';
import { XcFoqiLineCell } from './XcFoqiLineCell';
import { XcTizhiUI } from './XcTizhiUI';
import { XcUpSucceedRateUI } from './XcUpSucceedRateUI';
import { XiuchanMsgHdlr } from './XiuchanMsgHdlr';
import { XiuchanUI } from './XiuchanUI';

/**
 * `satisfies` checks the shape and keeps the exact types of the entries. A new panel needs its
 * entry in `panels`, and one in `smallPanels` if it is to count as small, as four of the six do.
 */
export const xiuchan = {
  panels: {
    [Panel.Panel_XiuchanUI]: XiuchanUI,
    [Panel.Panel_XcFofaUI]: XcFofaUI,
    [Panel.Panel_XcFoqiDetailUI]: XcFoqiDetailUI,
    [Panel.Panel_XcUpSucceedRateUI]: XcUpSucceedRateUI,
    [Panel.Panel_XcTizhiUI]: XcTizhiUI,
    [Panel.Panel_XcDetailAdditionUI]: XcDetailAdditionUI,
  },
  smallPanels: [Panel.Panel_XcFofaUI, Panel.Panel_XcFoqiDetailUI, Panel.Panel_XcUpSucceedRateUI, Panel.Panel_XcDetailAdditionUI],
  cells: { XcAdditionCell, XcFoqiLineCell },
  handlers: [XiuchanMsgHdlr],
  dots,
} satisfies Feature;
