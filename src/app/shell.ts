import { Panel_GmUI, Panel_ReconnectUI } from '../ids/panels';
import * as dots from './dot/shellDots';
import type { Feature } from './Feature';
import { FuncNoticeMsgHdlr } from './FuncNoticeMsgHdlr';
import { GmMsgHdlr } from './GmMsgHdlr';
import { GmUI } from './GmUI';
import { MainScene } from './MainScene';
import { ReconnectUI } from './sys/ReconnectUI';
import { TimeMsgHdlr } from './TimeMsgHdlr';

/** The shell's own part, written as a feature's. */
export const shell = {
  panels: { [Panel_GmUI]: GmUI, [Panel_ReconnectUI]: ReconnectUI },
  scenes: [MainScene],
  dots,
  handlers: [TimeMsgHdlr, GmMsgHdlr, FuncNoticeMsgHdlr],
} satisfies Feature;
