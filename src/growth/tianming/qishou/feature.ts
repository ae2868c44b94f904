/*
 * Gathers what this folder adds to the program into one object: panel classes by their ids, cell
 * classes and dot rules.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/qishou';
import * as Panel from '../../../ids/panels';
import { GetSyDanUI } from './GetSyDanUI';
import { HunhuoCell } from './HunhuoCell';
import { QishouCell } from './QishouCell';
import { QishouGongmingUI } from './QishouGongmingUI';
import { QishouHunhuoDetailUI } from './QishouHunhuoDetailUI';
import { QishouHunhuoUI } from './QishouHunhuoUI';
import { QishouShoulingUI } from './QishouShoulingUI';
import { QishouZizhiUI } from './QishouZizhiUI';
import { ShoulingCell } from './ShoulingCell';

/**
 * The satisfies check compares the object with Feature but keeps its exact type. A panel listed as
 * small must also stand under panels, which holds for the four here; cells are keyed by their
 * class names.
 */
export const qishou = {
  panels: {
    [Panel.Panel_GetSyDanUI]: GetSyDanUI,
    [Panel.Panel_QishouShoulingUI]: QishouShoulingUI,
    [Panel.Panel_QishouHunhuoUI]: QishouHunhuoUI,
    [Panel.Panel_QishouHunhuoDetailUI]: QishouHunhuoDetailUI,
    [Panel.Panel_QishouZizhiUI]: QishouZizhiUI,
    [Panel.Panel_QishouGongmingUI]: QishouGongmingUI,
  },
  smallPanels: [Panel.Panel_GetSyDanUI, Panel.Panel_QishouHunhuoDetailUI, Panel.Panel_QishouZizhiUI, Panel.Panel_QishouGongmingUI],
  cells: { HunhuoCell, QishouCell, ShoulingCell },
  dots,
} satisfies Feature;
