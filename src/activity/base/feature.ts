/*
 * Ties three panel ids to the classes that show them and lists the module's message handler;
 * `satisfies` checks the shape against `Feature` while the object keeps its own exact type.
 */
import type { Feature } from '../../app/Feature';
import { Panel_ActivityShowUI, Panel_RedPacketBaseTipUI, Panel_RedPacketBaseUI } from '../../ids/panels';
import { ActivityMsgHdlr } from './ActivityMsgHdlr';
import { RedPacketBaseTipUI } from './RedPacketBaseTipUI';
import { RedPacketBaseUI } from './RedPacketBaseUI';
import { ActivityShowUI } from './show/ActivityShowUI';

export const activity = {
  panels: {
    [Panel_ActivityShowUI]: ActivityShowUI,
    [Panel_RedPacketBaseTipUI]: RedPacketBaseTipUI,
    [Panel_RedPacketBaseUI]: RedPacketBaseUI,
  },
  handlers: [ActivityMsgHdlr],
} satisfies Feature;
