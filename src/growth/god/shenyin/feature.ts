/*
 * Gathers the seal pages into one object for the app: panel classes by id, cells by class name,
 * the message handler and the badge rules.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/shenyin';
import { Panel_ShenyinActiveDetailUI, Panel_ShenyinUI } from '../../../ids/panels';
import { ShenyinActiveDetailUI } from './ShenyinActiveDetailUI';
import { ShenyinCell } from './ShenyinCell';
import { ShenyinUI } from './ShenyinUI';
import { ZhenfaMsgHdlr } from './ZhenfaMsgHdlr';
import { ZhenweiAttrCell, ZhenweiCell } from './ZhenweiCell';

/**
 * Checked against Feature by `satisfies`, which keeps the exact types of the entries.
 */
export const shenyin = {
  panels: { [Panel_ShenyinUI]: ShenyinUI, [Panel_ShenyinActiveDetailUI]: ShenyinActiveDetailUI },
  cells: { ShenyinCell, ZhenweiCell, ZhenweiAttrCell },
  handlers: [ZhenfaMsgHdlr],
  dots,
} satisfies Feature;
