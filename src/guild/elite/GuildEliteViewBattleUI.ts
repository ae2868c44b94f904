/*
 * Shows the battles of the own guild's elite in the current round, both sides in each row, with a
 * button to watch one that is undecided. The manager is asked on opening and then every five
 * seconds; the push that answers triggers a redraw, and refresh copies the manager's list into the
 * collection that the rows are drawn from.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { switchToBattleOn } from '../../common/event/switchToBattleOn';
import { fillRole } from '../../common/rank/person';
import { sameId } from '../../engine/ids';
import { LocalMsg_Battle_Start } from '../../ids/localMessages';
import { NetMsg_GUILD_onGuildEliteLookBattleNty } from '../../ids/netMessages';
import { ArrayCollection, type Button, Component, type Image, type Label, type Parts, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { type EliteBattle, GuildEliteMgr, WATCHED_FIGHTS } from './GuildEliteMgr';
import { GuildEliteUtil } from './GuildEliteUtil';
import { watchBattle } from './watchBattle';

/** Seconds between two looks at the battles. */
const REFRESH = 5;
/** The height of a member's cell in pixels. */
const ITEM_HEIGHT = 92;
/**
 * How many fighters a side has room for. showSide cuts longer lists to this number and centres
 * shorter ones in the height it gives.
 */
const PLACES = 3;

/** The battles that the own guild's elite fights in this round. */
export class GuildEliteViewBattleUI extends PanelUILayer {
  static readonly WIN_IMG = '305shengli';
  static readonly FAIL_IMG = '305shibai';
  readonly pskinName = 'guildEliteViewBattleUISkin';
  protected override readonly redrawsOn = [NetMsg_GUILD_onGuildEliteLookBattleNty];
  declare bgComp: BgComp;
  declare battleScroller: Scroller;
  declare noneLabel: Label;
  private readonly rows = new ArrayCollection<EliteBattle>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 6 });
    this.bindList(this.battleScroller, { dp: this.rows, ir: GuildEliteViewBattleItem_IR, irsn: 'guildelite_viewbattle_item01', layout });
    GuildEliteMgr.ins().reqBattles();
    this.poll(REFRESH, () => GuildEliteMgr.ins().reqBattles());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn(WATCHED_FIGHTS));
  }
  protected override refresh(): void {
    const battles = GuildEliteMgr.ins().getBattles();
    this.noneLabel.visible = !battles.length;
    // The copy keeps the collection from working on the manager's own array.
    this.rows.replaceAll([...battles]);
  }
}

/**
 * Can be missing; showSide then leaves the name blank and hides the fighters.
 */
type Side = EliteBattle['teammate'];

export class GuildEliteViewBattleItem_IR extends PanelRow<EliteBattle> {
  declare typeImg: Image;
  declare guildNameLabel1: Label;
  declare guildNameLabel2: Label;
  declare winImg1: Image;
  declare winImg2: Image;
  declare viewBtn: Button;
  declare teammateCompList: Parts<EliteFighterCell>;
  declare opponentCompList: Parts<EliteFighterCell>;

  protected override onUIComplete(): void {
    this.bindTap(this.viewBtn, () => watchBattle(this.data.reportId, this.data.startTick), false);
  }
  override dataChanged(): void {
    const { memberType, teammate, opponent, winId, reportId } = this.data;
    // A winId of 0 means that the battle has no result yet.
    const isDecided = Number(winId) !== 0;
    this.typeImg.source = GuildEliteUtil.memberTypeToImgUrl(memberType);
    // With winId and reportId both 0, neither button nor pictures show. Once there is a reportId
    // the button appears, and a winId replaces it with the pictures.
    this.viewBtn.visible = !isDecided && Number(reportId) !== 0;
    this.winImg1.visible = this.winImg2.visible = isDecided;
    this.showSide(teammate, this.guildNameLabel1, this.winImg1, this.teammateCompList);
    this.showSide(opponent, this.guildNameLabel2, this.winImg2, this.opponentCompList);
  }
  private showSide(side: Side, nameLabel: Label, winImg: Image, cells: readonly EliteFighterCell[]): void {
    const members = side?.members.slice(0, PLACES) ?? [];
    nameLabel.text = side?.guildName ?? '';
    // Before the result this picks the losing picture for a side with a guild, which nobody sees
    // because dataChanged hides both pictures until then.
    winImg.source = sameId(this.data.winId, side?.guildId) ? GuildEliteViewBattleUI.WIN_IMG : GuildEliteViewBattleUI.FAIL_IMG;
    cells.forEach((cell, i) => {
      // Set in both directions, because a row can be given a battle with more or fewer fighters
      // than the one before.
      cell.visible = i < members.length;
      // Centres the column. With two members the offset is (3 - 2) * 92 / 2 = 46, so the cells
      // stand at 46 and 138; with three they stand at 0, 92 and 184.
      cell.y = ((PLACES - members.length) * ITEM_HEIGHT) / 2 + i * ITEM_HEIGHT;
      // A cell without a member keeps its old content, which is harmless to the eye as it was
      // hidden above.
      if (members[i]) fillRole(cell, members[i]);
    });
  }
}

/** Somebody on one of the two sides. */
export class EliteFighterCell extends Component {
  declare headImg: Image;
  declare nameLabel: Label;
}
