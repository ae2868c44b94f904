import { Panel_GmUI } from '../ids/panels';
import type { Feature } from './Feature';
import { FuncNoticeMsgHdlr } from './FuncNoticeMsgHdlr';
import { GmMsgHdlr } from './GmMsgHdlr';
import { GmUI } from './GmUI';
import { MainScene } from './MainScene';
import { TimeMsgHdlr } from './TimeMsgHdlr';

/** The shell's own part, written as a feature's. */
export const shell = {
  panels: { [Panel_GmUI]: GmUI },
  scenes: [MainScene],
  handlers: [TimeMsgHdlr, GmMsgHdlr, FuncNoticeMsgHdlr],
} satisfies Feature;
