import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/hjtx';
import * as Panel from '../../../ids/panels';
import { HJTXCell } from './HJTXCell';
import { HJTXLayerRewardUI } from './HJTXLayerRewardUI';
import { HJTXMsgHdlr } from './HJTXMsgHdlr';
import { HJTXUI } from './HJTXUI';
import { HuanjingMonopolyUI } from './HuanjingMonopolyUI';
import { MonopolyMsgHdlr } from './MonopolyMsgHdlr';

export const hjtx = {
  panels: {
    [Panel.Panel_HJTXUI]: HJTXUI,
    [Panel.Panel_HJTXLayerRewardUI]: HJTXLayerRewardUI,
    [Panel.Panel_HuanjingMonopolyUI]: HuanjingMonopolyUI,
  },
  handlers: [HJTXMsgHdlr, MonopolyMsgHdlr],
  cells: { HJTXCell },
  dots,
} satisfies Feature;
