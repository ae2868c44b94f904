/*
 * Draws an entry of either log, branching on the entry's own `logType`. Only fights have a status;
 * its look and its reaction to a tap both depend on `canRevenge`, so the link and the action
 * agree.
 */
import { UILayerMgr } from '../../app/UILayerMgr';
import type { ChestFightLog } from '../../growth/xiantong/miji/MijiFightMgr';
import { MijiFightUtil } from '../../growth/xiantong/miji/MijiFightUtil';
import { Panel_CommonRecordUI, Panel_XiantongMijiRevengeUI } from '../../ids/panels';
import { ItemRenderer, type Label } from '../../platform/ui/controls';
import type { MineContendLog } from '../../pvp/arena/lingmai/LingmaiMgr';
import { LingmaiUtil } from '../../pvp/arena/lingmai/LingmaiUtil';
import * as CommonUtil from '../CommonUtil';
import { openPanel } from '../openPanel';
import { canRevenge, statusColor } from './fightStatus';

export const Log_MijiFight = 1;
export const Log_Lingmai = 2;
/**
 * The outer `logType` names the log and fixes the type of `logData`. A fight record has a
 * `logType` of its own, which tells who attacked; the two must not be mixed up.
 */
export type LogEntry = { logType: typeof Log_MijiFight; logData: ChestFightLog } | { logType: typeof Log_Lingmai; logData: MineContendLog };

/** One entry of a log. For a player who was robbed, its status is a link to the revenge. */
export class CommonRecord_IR extends ItemRenderer<LogEntry> {
  declare timeLabel: Label;
  declare logLabel: Label;
  declare logStatusLabel: Label;

  protected override onUIComplete(): void {
    // Added once, while `revenge` reads `data` at the time of the tap and so acts on the entry
    // shown then.
    this.logStatusLabel.aett(() => this.revenge());
  }
  override dataChanged(): void {
    const { data } = this;
    // Set for both kinds, so a row that is given another entry does not keep the old state.
    this.logStatusLabel.visible = data.logType === Log_MijiFight;
    if (data.logType === Log_MijiFight) return this.showFight(data.logData);
    const { time, userName, fromServerId, mineId } = data.logData;
    this.timeLabel.text = CommonUtil.timestampStr(time);
    this.logLabel.htmlText = LingmaiUtil.logFormat(userName, fromServerId, mineId);
  }
  private showFight(log: ChestFightLog): void {
    this.timeLabel.text = CommonUtil.timestampStr(log.logTime);
    this.logLabel.htmlText = MijiFightUtil.logFormat(log.logType, log.name, log.roleId, log.itemId);
    this.logStatusLabel.htmlText = MijiFightUtil.logStatusFormat(log.logType, log.status);
    this.logStatusLabel.textColor = statusColor(log);
    // Kind 2 with status 1 can be tapped; kind 2 with status 3 is drawn without underline and
    // ignores touches.
    this.logStatusLabel.underline = this.logStatusLabel.touchEnabled = canRevenge(log);
  }
  private revenge(): void {
    const { logType, logData } = this.data;
    // The first test also narrows `logData` to a fight, which `canRevenge` and the revenge panel
    // need.
    if (logType !== Log_MijiFight || !canRevenge(logData)) return;
    // The log closes before the revenge panel opens; `logData` was taken from the row beforehand.
    UILayerMgr.ins().releaseUILayerById(Panel_CommonRecordUI);
    openPanel(Panel_XiantongMijiRevengeUI, { info: logData });
  }
}
