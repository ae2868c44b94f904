/*
 * Lists the battles that the own guild's elite has fought, with a replay link on each row. Opening
 * the panel requests the reports; showReports turns them into rows through recordRows, fills the
 * collection behind the scroller and sets the time label. A row keeps the whole report plus a post
 * number, and its renderer finds the battle again from those two.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { timestampStrShort } from '../../common/dateTexts';
import { switchToBattleOn } from '../../common/event/switchToBattleOn';
import { sortBy } from '../../common/lists/sortBy';
import { serverName } from '../../common/rank/person';
import * as UIUtil from '../../common/UIUtil';
import { sameId } from '../../engine/ids';
import { LocalMsg_Battle_Start } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import { NetMsg_GUILD_GuildEliteRecord } from '../../ids/netMessages';
import { ArrayCollection, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { GuildMgr } from '../GuildMgr';
import { WATCHED_FIGHTS } from './GuildEliteMgr';
import { GuildEliteUtil } from './GuildEliteUtil';
import { watchBattle } from './watchBattle';

type Report = Messages['GuildEliteRecordRes']['reports'][number];
interface RecordRow {
  info: Report;
  /**
   * Counts from 1: the battle's index in info.battleIds plus one, which is also the numbering of
   * the posts in GuildEliteUtil.
   */
  memberType: number;
}
/** The battle decided who came first. */
const Battle_Final = 2;

/** A report tells the battles of one round, post by post; those that were fought are listed, the latest first. */
export function recordRows(reports: readonly Report[]): RecordRow[] {
  // The post number has to be taken before the filter, because afterwards the index would no
  // longer tell the post. If the cv values of a report are 0, 7 and 9, the first battle is dropped
  // and the other two keep the posts 2 and 3.
  const rows = reports.flatMap((info) =>
    info.battleIds.map((battle, i) => ({ info, memberType: i + 1, battle })).filter(({ battle }) => Number(battle.cv) !== 0),
  );
  // Negating the time puts the latest report first. The battle was needed for the filter alone and
  // is left out of the row.
  return sortBy(rows, ({ info }) => -info.timeTick).map(({ info, memberType }) => ({ info, memberType }));
}

/** The battles of the own guild's elite. */
export class GuildEliteRecordUI extends PanelUILayer {
  static readonly WIN_IMG = '148sheng';
  static readonly FAIL_IMG = '148bai';
  readonly pskinName = 'guildEliteRecordUISkin';
  declare bgComp: BgComp;
  declare recordScroller: Scroller;
  declare timeLabel: Label;
  private readonly rows = new ArrayCollection<RecordRow>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 7 });
    this.bindList(this.recordScroller, { dp: this.rows, ir: GuildEliteRecordItem_IR, irsn: 'guildelite_record_item01', layout });
    this.timeLabel.text = '';
    this.requestMsg(NetMsg_GUILD_GuildEliteRecord, undefined, ({ reports }) => this.showReports(reports));
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn(WATCHED_FIGHTS));
  }
  private showReports(reports: readonly Report[]): void {
    // Takes the last report, in the order of the answer, that has a time above 0. This must read
    // the reports themselves, since the rows are sorted differently. If there is none, the label
    // stays blank.
    const last = reports.findLast(({ timeTick }) => timeTick > 0);
    this.rows.replaceAll(recordRows(reports));
    this.timeLabel.text = last ? timestampStrShort(last.timeTick) : '';
  }
}

export class GuildEliteRecordItem_IR extends PanelRow<RecordRow> {
  declare typeImg: Image;
  /** Says that this was the final. */
  declare typeLabel: Label;
  declare guildNameLabel1: Label;
  declare guildNameLabel2: Label;
  declare winImg1: Image;
  declare winImg2: Image;
  declare replayLabel: Label;

  private get battle(): Report['battleIds'][number] {
    // Turns the post number back into an index: post 1 reads battleIds[0].
    return this.data.info.battleIds[this.data.memberType - 1];
  }
  protected override onUIComplete(): void {
    UIUtil.underline(this.replayLabel);
    // The battle is looked up at the tap and not when binding, so a row that has been given other
    // data since then replays the battle it shows now.
    this.bindTap(this.replayLabel, () => watchBattle(this.battle.ck), false);
  }
  override dataChanged(): void {
    const { info, memberType } = this.data;
    const ownId = GuildMgr.ins().getGuildId();
    // Called once for each side, with that side's guild id. A battle whose cv matches neither id
    // gives both sides the losing picture.
    const picture = (guildId: number): string => (sameId(this.battle.cv, guildId) ? GuildEliteRecordUI.WIN_IMG : GuildEliteRecordUI.FAIL_IMG);
    this.typeImg.source = GuildEliteUtil.memberTypeToImgUrl(memberType);
    this.typeLabel.visible = info.battleType === Battle_Final;
    this.guildNameLabel1.text = serverName(GuildMgr.ins().getGuildName(), ownId);
    this.guildNameLabel2.text = serverName(info.guildName, info.guildId);
    this.winImg1.source = picture(ownId);
    this.winImg2.source = picture(info.guildId);
  }
}
