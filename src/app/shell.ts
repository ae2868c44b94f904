import * as Panel from '../ids/panels';
import * as dots from './dot/shellDots';
import type { Feature } from './Feature';
import { FuncNoticeMsgHdlr } from './FuncNoticeMsgHdlr';
import { GmMsgHdlr } from './GmMsgHdlr';
import { GmUI } from './GmUI';
import { MainScene } from './MainScene';
import { PreventCheatUI } from './sys/PreventCheatUI';
import { ReconnectUI } from './sys/ReconnectUI';
import { SysDescScrollerUI, SysDescUI } from './sys/SysDescUI';
import { SysForenoticeTipUI } from './sys/SysForenoticeTipUI';
import { SysForenoticeUI } from './sys/SysForenoticeUI';
import { SysSettingUI } from './sys/SysSettingUI';
import { TimeMsgHdlr } from './TimeMsgHdlr';

/** The shell's own part, written as a feature's. */
export const shell = {
  panels: {
    [Panel.Panel_GmUI]: GmUI,
    [Panel.Panel_ReconnectUI]: ReconnectUI,
    [Panel.Panel_SysDescUI]: SysDescUI,
    [Panel.Panel_SysForenoticeUI]: SysForenoticeUI,
    [Panel.Panel_SysForenoticeTipUI]: SysForenoticeTipUI,
    [Panel.Panel_SysDescScrollerUI]: SysDescScrollerUI,
    [Panel.Panel_PreventCheatUI]: PreventCheatUI,
    [Panel.Panel_SysSetting]: SysSettingUI,
  },
  scenes: [MainScene],
  dots,
  handlers: [TimeMsgHdlr, GmMsgHdlr, FuncNoticeMsgHdlr],
} satisfies Feature;
