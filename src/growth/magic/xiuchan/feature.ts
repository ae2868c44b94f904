import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/xiuchan';
import { Panel_XiuchanUI } from '../../../ids/panels';
import { XiuchanMsgHdlr } from './XiuchanMsgHdlr';
import { XiuchanUI } from './XiuchanUI';

export const xiuchan = {
  panels: { [Panel_XiuchanUI]: XiuchanUI },
  handlers: [XiuchanMsgHdlr],
  dots,
} satisfies Feature;
