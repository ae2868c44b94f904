import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillWords } from '../../../common/fillMarkup';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_ARENA_HistoryLog, NetMsg_ARENA_HistoryLogNty } from '../../../ids/netMessages';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { ArenaMgr } from './ArenaMgr';

interface ArenaLog {
  name: string;
  /** The player was the one who attacked. */
  attack: boolean;
  /** By how much the fight has changed the place. */
  score: number;
  order: number;
}

/** The player's latest fights in the arena. */
export class ArenaLogUI extends PanelUILayer {
  readonly pskinName = 'arenaLogUISkin';
  protected override readonly redrawsOn = [NetMsg_ARENA_HistoryLogNty];
  declare bgComp?: BgComp;
  declare logScroller: Scroller;
  private readonly logs = new ArrayCollection<ArenaLog>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.logScroller, { dp: this.logs, ir: ArenaLogItem_IR, irsn: 'arenalog_item01' });
    this.requestMsg(NetMsg_ARENA_HistoryLog, undefined);
  }
  protected override refresh(): void {
    this.logs.source = ArenaMgr.ins()
      .getHistoryLogs()
      .map(({ name, score, attack }, order) => ({ name, score, attack: isAttack(attack, score), order }));
  }
}
/** The role attacked. Not every server tells that; then each fight that changed something counts as an attack. */
const isAttack = (attack: boolean | undefined, score: number): boolean => attack ?? score !== 0;

/** One fight. The cup is for whoever won it as he should: the attacker by rising, the defender by losing nothing. */
export class ArenaLogItem_IR extends ItemRenderer<ArenaLog> {
  declare bgImg: Image;
  declare logLabel: Label;
  declare cupImg: Image;

  override dataChanged(): void {
    const { name, attack, score, order } = this.data;
    const rose = score > 0;
    this.bgImg.source = order % 2 ? '86huangdi' : '86baidi';
    const key = attack ? (rose ? 'arena_log1' : 'arena_log2') : rose ? 'arena_log3' : 'arena_log4';
    this.logLabel.htmlText = fillWords(SN.GS(key), { NAME: name, SCORE: Math.abs(score) });
    this.cupImg.visible = attack === rose;
    UIUtil.followLabel(this.logLabel, this.cupImg);
  }
}
