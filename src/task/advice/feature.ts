/*
 * Registers the advice panel and, when the feature starts, prepares the config of the strategy
 * tree.
 */
import type { Feature } from '../../app/Feature';
import { Panel_StrengthenUI } from '../../ids/panels';
import { StrengthenUI } from './StrengthenUI';
import { SubStrategyTreeCfg } from './SubStrategyTreeCfg';

export const advice = {
  panels: { [Panel_StrengthenUI]: StrengthenUI },
  start: () => SubStrategyTreeCfg.ins().init(),
} satisfies Feature;
