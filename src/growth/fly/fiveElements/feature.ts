/*
 * Gathers the panels, cells, message handler and dot rules of the five elements into one feature
 * object.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/fiveElements';
import { Panel_EightDiasUI, Panel_EleResoUI, Panel_HunyuanUI } from '../../../ids/panels';
import { DiaCell } from './DiaCell';
import { EightDiasUI } from './EightDiasUI';
import { EleCell } from './EleCell';
import { EleResoUI } from './EleResoUI';
import { HunyuanUI } from './HunyuanUI';
import { LingbaoMsgHdlr } from './LingbaoMsgHdlr';
import { PowerCell } from './PowerCell';

/**
 * `satisfies` checks the shape against `Feature` but keeps the exact keys and classes in the type.
 */
export const fiveElements = {
  panels: { [Panel_EightDiasUI]: EightDiasUI, [Panel_HunyuanUI]: HunyuanUI, [Panel_EleResoUI]: EleResoUI },
  cells: { DiaCell, EleCell, PowerCell },
  handlers: [LingbaoMsgHdlr],
  dots,
} satisfies Feature;
