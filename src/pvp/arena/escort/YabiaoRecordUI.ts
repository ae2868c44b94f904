/*
 * Lists the logged robberies, newest first, and leads from a row to the revenge panel. A push of
 * new logs redraws the list from `YabiaoMgr`. Each row turns its record into texts and lets
 * `canRevenge` decide whether its status works as a link.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import type { BgComp } from '../../../boot/ui/BgComp';
import * as CommonUtil from '../../../common/CommonUtil';
import { openPanel } from '../../../common/openPanel';
import { canRevenge, statusColor } from '../../../common/record/fightStatus';
import { NetMsg_YABIAO_YabiaoLogUpNty } from '../../../ids/netMessages';
import { Panel_YabiaoRecordUI, Panel_YabiaoRevengeUI } from '../../../ids/panels';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { type ConvoyRecord, YabiaoMgr } from './YabiaoMgr';
import { YabiaoUtil } from './YabiaoUtil';

/** Whom the player has robbed, and who robbed the player. */
export class YabiaoRecordUI extends PanelUILayer {
  readonly pskinName = 'yabiaoRecordUISkin';
  protected override readonly redrawsOn = [NetMsg_YABIAO_YabiaoLogUpNty];
  declare bgComp: BgComp;
  declare recordScroller: Scroller;
  private readonly records = new ArrayCollection<ConvoyRecord>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.recordScroller, { dp: this.records, ir: YabiaoRecord_IR, irsn: 'yabiaorecord_item' });
  }
  /** Lists the robberies. The HUD's button has no reason to point at them any more. */
  protected override refresh(): void {
    // Done at each redraw and not just on opening, since logs that arrive while the panel is open
    // can raise the flag again.
    YabiaoMgr.ins().setIsShowBeiLanjieBtn(false);
    // `toSorted` makes a copy, so the array stored in the manager keeps its order. Of the times
    // 100 and 300, the second comes first.
    this.records.source = YabiaoMgr.ins()
      .getYabiaoLogs()
      .toSorted((a, b) => b.logTime - a.logTime);
  }
}

/** One fight; whoever was robbed can take revenge. */
export class YabiaoRecord_IR extends PanelRow<ConvoyRecord> {
  declare timeLabel: Label;
  declare logLabel: Label;
  declare logStatusLabel: Label;

  protected override onUIComplete(): void {
    this.bindTap(this.logStatusLabel, () => this.revenge());
  }
  override dataChanged(): void {
    const { logType, logTime, name, roleId, quality, status } = this.data;
    this.timeLabel.text = CommonUtil.timestampStr(logTime);
    this.logLabel.htmlText = YabiaoUtil.logFormat(logType, name, roleId, quality);
    this.logStatusLabel.htmlText = YabiaoUtil.logStatusFormat(logType, status);
    this.logStatusLabel.textColor = statusColor(this.data);
    // One value sets both, so a status is underlined exactly when it can be tapped.
    this.logStatusLabel.underline = this.logStatusLabel.touchEnabled = canRevenge(this.data);
  }
  private revenge(): void {
    // The tap is bound once for the row, whatever record it shows later, so the present record is
    // checked again.
    if (!canRevenge(this.data)) return;
    // All values are taken out first, so nothing is read from the row once its panel is released.
    // `name` becomes `roleName`, the key the road also uses for its opponents.
    const { index, name: roleName, fighting, guildName, career, quality, roleId } = this.data;
    UILayerMgr.ins().releaseUILayerById(Panel_YabiaoRecordUI);
    openPanel(Panel_YabiaoRevengeUI, { index, roleName, fighting, guildName, career, quality, roleId });
  }
}
