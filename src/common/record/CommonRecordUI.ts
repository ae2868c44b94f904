/*
 * Shows one of two logs in the same list, chosen by the `logType` it is opened with. That choice
 * decides which message is listened to, whether a request is sent and which manager the entries
 * come from. An arriving message only triggers `refresh`, which rebuilds the whole list from the
 * manager.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { MijiFightMgr } from '../../growth/xiantong/miji/MijiFightMgr';
import { NetMsg_LINGMAI_ViewMineContendLog, NetMsg_XIANTONG_onChestFightLogNty } from '../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { LingmaiMgr } from '../../pvp/arena/lingmai/LingmaiMgr';
import { CommonRecord_IR, Log_Lingmai, Log_MijiFight, type LogEntry } from './CommonRecord_IR';

/** What happened to the player's books, or in the mines, newest first. */
export class CommonRecordUI extends PanelUILayer<{ logType?: number } | void> {
  readonly pskinName = 'commonRecordUISkin';
  declare bgComp?: BgComp;
  declare recordScroller: Scroller;
  /**
   * Opening the panel without data, or without a type, gives the fight log.
   */
  private readonly logType = this.data?.logType ?? Log_MijiFight;
  private readonly logs = new ArrayCollection<LogEntry>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 2, paddingTop: 1, paddingLeft: 1 });
    this.bindList(this.recordScroller, { dp: this.logs, ir: CommonRecord_IR, irsn: 'common_recorditem', layout });
    // No callback is passed, because the handler added in `regNetMsgHdlrs` listens for this same
    // message.
    if (this.logType === Log_Lingmai) this.requestMsg(NetMsg_LINGMAI_ViewMineContendLog, undefined);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(this.logType === Log_Lingmai ? NetMsg_LINGMAI_ViewMineContendLog : NetMsg_XIANTONG_onChestFightLogNty, () => this.refresh());
  }
  protected override refresh(): void {
    this.logs.source = this.logType === Log_Lingmai ? mineLogs() : fightLogs();
  }
}

/**
 * The spread makes a copy first, since `sort` works in place and would reorder the manager's own
 * array. Times 100 and 300 come out as 300, 100.
 */
const fightLogs = (): LogEntry[] =>
  [...MijiFightMgr.ins().getLogInfos()].sort((a, b) => b.logTime - a.logTime).map((logData) => ({ logType: Log_MijiFight, logData }));
const mineLogs = (): LogEntry[] =>
  [...LingmaiMgr.ins().getLogInfos()].sort((a, b) => b.time - a.time).map((logData) => ({ logType: Log_Lingmai, logData }));
