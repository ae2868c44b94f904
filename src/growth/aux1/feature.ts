import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/aux1';
import { Panel_FootprintPreviewUI } from '../../ids/panels';
import { AuxMsgHdlr } from './AuxMsgHdlr';
import { FootprintPreviewUI } from './FootprintPreviewUI';
import { regAuxLines } from './lines';
import { auxItems, auxLooks } from './looks';

export const aux1 = {
  panels: { [Panel_FootprintPreviewUI]: FootprintPreviewUI },
  dots,
  handlers: [AuxMsgHdlr],
  start: regAuxLines,
  items: auxItems,
  looks: auxLooks,
} satisfies Feature;
