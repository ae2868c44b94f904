import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/peach';
import { Panel_PeachPartyUI } from '../../../ids/panels';
import { PeachCell } from './PeachCell';
import { PeachPartyMsgHdlr } from './PeachPartyMsgHdlr';
import { PeachPartyUI } from './PeachPartyUI';

export const peach = {
  panels: { [Panel_PeachPartyUI]: PeachPartyUI },
  handlers: [PeachPartyMsgHdlr],
  cells: { PeachCell },
  dots,
} satisfies Feature;
