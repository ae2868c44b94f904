/*
 * Ties the panels, the message handler and the badge rules of the wedding into one object for the
 * app. Each panel id leads to the class that draws it, and three of the five ids are named again
 * as small panels. `satisfies` checks the shape against Feature but keeps the literal's own type.
 */
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/kuafuMarry';
import * as Panel from '../../ids/panels';
import { KuafuMarryBlessUI } from './KuafuMarryBlessUI';
import { KuafuMarryCandyTipUI } from './KuafuMarryCandyTipUI';
import { KuafuMarryMsgHdlr } from './KuafuMarryMsgHdlr';
import { KuafuMarryRankUI } from './KuafuMarryRankUI';
import { KuafuMarryTaskUI } from './KuafuMarryTaskUI';
import { KuafuMarryUI } from './KuafuMarryUI';

export const kuafuMarry = {
  panels: {
    [Panel.Panel_KuafuMarryUI]: KuafuMarryUI,
    [Panel.Panel_KuafuMarryRankUI]: KuafuMarryRankUI,
    [Panel.Panel_KuafuMarryTaskUI]: KuafuMarryTaskUI,
    [Panel.Panel_KuafuMarryBless]: KuafuMarryBlessUI,
    [Panel.Panel_KuafuMarryCandyTipUI]: KuafuMarryCandyTipUI,
  },
  smallPanels: [Panel.Panel_KuafuMarryRankUI, Panel.Panel_KuafuMarryTaskUI, Panel.Panel_KuafuMarryBless],
  handlers: [KuafuMarryMsgHdlr],
  dots,
} satisfies Feature;
