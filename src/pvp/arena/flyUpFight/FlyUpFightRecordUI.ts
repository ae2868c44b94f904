/*
 * Lists the player's fights with the change of score each one brought. Setting up the panel
 * requests the log; the message handler stores it in FlyUpFightMgr, and the callback then turns
 * each entry into a row. The rows keep the order in which the server sent them.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import * as CommonUtil from '../../../common/CommonUtil';
import { fillWords } from '../../../common/fillMarkup';
import { paintPlace } from '../../../common/rank/place';
import { NetMsg_FLYUPFIGHT_ViewFlyHegemonyLog } from '../../../ids/netMessages';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { FlyUpFightMgr } from './FlyUpFightMgr';

interface FightRecord {
  name: string;
  /** By how much the fight has changed the score; not below 0 for a win. */
  score: number;
  /** Server seconds. */
  recordTime: number;
  /**
   * Position in the log, counted from 0; the row uses it only to paint its background.
   */
  order: number;
}

/** The player's latest fights in the fly-up fight. */
export class FlyUpFightRecordUI extends PanelUILayer {
  readonly pskinName = 'flyUpFightRecordUISkin';
  declare bgComp?: BgComp;
  declare recordScroller: Scroller;
  private readonly records = new ArrayCollection<FightRecord>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.recordScroller, { dp: this.records, ir: FlyUpFightRecordItem_IR, irsn: 'flyUpFight_record_item' });
    this.requestMsg(NetMsg_FLYUPFIGHT_ViewFlyHegemonyLog, undefined, () => this.showRecords());
  }
  private showRecords(): void {
    const logs = FlyUpFightMgr.ins().getRecordInfo();
    this.records.source = logs.map(({ name, score, challengeTick }, order) => ({ name, score, recordTime: challengeTick, order }));
  }
}

export class FlyUpFightRecordItem_IR extends ItemRenderer<FightRecord> {
  declare bgImg: Image;
  declare recordLabel: Label;
  declare timeLabel: Label;

  override dataChanged(): void {
    const { name, score, recordTime, order } = this.data;
    paintPlace({ bgImg: this.bgImg }, order);
    // The sign alone decides the wording, and 0 counts as a win. A score of -12 picks the fail
    // text and shows 12, because the sentence itself tells the direction.
    const key = score >= 0 ? 'flyupfight_win_log' : 'flyupfight_fail_log';
    this.recordLabel.htmlText = fillWords(SN.GS(key), { NAME: name, SCORE: Math.abs(score) });
    this.timeLabel.text = CommonUtil.flyUpFightTimestampStr(recordTime);
  }
}
