/*
 * Registers the jigsaw activity with the app: its two panels, its message handler, its dot rules
 * and a town icon that opens the hub panel and carries the jigsaw badge.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/jigsaw';
import { Activity_KaifuJigsaw } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import type { LocalMsg_JIGSAW_changeTabType } from '../../../ids/localMessages';
import { Panel_JigsawBuQianBuyUI, Panel_JigsawUI } from '../../../ids/panels';
import { JigsawBuQianBuyUI } from './JigsawBuQianBuyUI';
import { JigsawMsgHdlr } from './JigsawMsgHdlr';
import { JigsawUI } from './JigsawUI';

/**
 * Merges into the shared interface, so the payload of this local message has one declared type for
 * sender and receiver alike.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** The tab that the open hub is to show, and which picture was seen before. */
    [LocalMsg_JIGSAW_changeTabType]: { tabType: number; currIndex: number };
  }
}

/**
 * `satisfies` checks the shape against Feature but keeps the exact type of each entry.
 */
export const jigsaw = {
  panels: { [Panel_JigsawUI]: JigsawUI, [Panel_JigsawBuQianBuyUI]: JigsawBuQianBuyUI },
  handlers: [JigsawMsgHdlr],
  townIcons: {
    draws: [icon('jigsawGrp', Activity_KaifuJigsaw, Panel_JigsawUI, { dot: Badge.Jigsaw })],
  },
  dots,
} satisfies Feature;
