import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/zcjb';
import { Panel_ZcjbActivityUI } from '../../../ids/panels';
import { ZcjbActivityUI } from './ZcjbActivityUI';
import { ZcjbMsgHdlr } from './ZcjbMsgHdlr';
import { ZcjbStepCell } from './ZcjbProgressItem_IR';

export const zcjb = {
  panels: { [Panel_ZcjbActivityUI]: ZcjbActivityUI },
  handlers: [ZcjbMsgHdlr],
  cells: { ZcjbStepCell },
  dots,
} satisfies Feature;
