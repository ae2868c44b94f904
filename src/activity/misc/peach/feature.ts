/*
 * Registers the peach party with the app: its panel, message handler, cell and dot rules, and a
 * town icon that opens the panel for either of the two activities and carries the PeachPartyDraw
 * dot.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/peach';
import { Activity_BgPeachParty, Activity_KaifuPeachParty } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_PeachPartyUI } from '../../../ids/panels';
import { PeachCell } from './PeachCell';
import { PeachPartyMsgHdlr } from './PeachPartyMsgHdlr';
import { PeachPartyUI } from './PeachPartyUI';

export const peach = {
  panels: { [Panel_PeachPartyUI]: PeachPartyUI },
  handlers: [PeachPartyMsgHdlr],
  cells: { PeachCell },
  townIcons: {
    draws: [icon('peachPartyGrp', [Activity_KaifuPeachParty, Activity_BgPeachParty], Panel_PeachPartyUI, { dot: Badge.PeachPartyDraw })],
  },
  dots,
} satisfies Feature;
