/*
 * Gathers what the two dice games of this folder, the illusion and the huanjing monopoly, add to
 * the program: panels by their ids, message handlers, the cell class, town icons and dot rules.
 * Both icons stand among the draws, and the illusion's alone carries a badge. `satisfies` checks
 * the object against Feature without widening its type.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/hjtx';
import { Activity_KaifuHJTX, Activity_KaifuHuanjingMonopoly } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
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
  townIcons: {
    draws: [
      icon('huanjingMonopolyGrp', Activity_KaifuHuanjingMonopoly, Panel.Panel_HuanjingMonopolyUI),
      icon('hjtxGrp', Activity_KaifuHJTX, Panel.Panel_HJTXUI, { dot: Badge.HJTXLoops }),
    ],
  },
  dots,
} satisfies Feature;
