/*
 * Shows this week's ranking as a list and the role's own standing below it. The panel starts
 * blank, asks the server for the ranking and fills both parts from KingFightMgr when the reply has
 * come. It asks again when the state push announces a new week, so an open panel does not keep the
 * old ranking.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { placeText } from '../../../common/rank/place';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Group, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { KingFightMgr, type KingFightRank, State_New } from './KingFightMgr';
import { type RankParts, showRank, showStanding, showStars, type StandingParts, starsOf, victoryText } from './standing';

/** The server names more places, but only these count. */
const LAST_LISTED = 49;

/** This week's ranking, with the role's own standing below. */
export class KingFightRankUI extends PanelUILayer implements StandingParts {
  readonly pskinName = 'kingFightRankUISkin';
  declare bgComp?: BgComp;
  declare rankScroller: Scroller;
  declare selfRankLabel: Label;
  declare selfWinLabel: Label;
  declare starComp: Group;
  declare lvImg: Image;
  declare lvBgImg: Image;
  declare lvNameImg: Image;
  declare gradeImg: Image;
  private readonly ranks = new ArrayCollection<KingFightRank>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.rankScroller, { dp: this.ranks, ir: KingFightRankItem_IR, irsn: 'kingfight_rank_item01' });
    // Clears the own part before the request, so the skin's preset texts and stars are not seen
    // while the reply is on its way.
    this.clearOwn();
    this.ask();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_KINGFIGHT_KingFightStateNty, () => {
      // The state push also comes for other states; the ranking is asked for anew only when a week
      // begins.
      if (KingFightMgr.ins().getKingFightState() === State_New) this.ask();
    });
  }
  private ask(): void {
    this.requestMsg(Net.NetMsg_KINGFIGHT_KingFightRank, { isCurRank: true }, () => {
      // The manager hands out a new array sorted by rank, so the order in which the server sent
      // the places does not matter. Its handler must have stored the reply before this runs.
      this.ranks.source = KingFightMgr.ins().getRankData();
      this.showOwn();
    });
  }
  private clearOwn(): void {
    this.selfRankLabel.text = this.selfWinLabel.text = '';
    showStanding(this, 0);
    for (const star of starsOf(this.starComp)) star.visible = false;
  }
  private showOwn(): void {
    // Only the place comes from the ranking. Wins, stars, segment and grade come from the last
    // info push.
    const mgr = KingFightMgr.ins();
    this.selfRankLabel.text = placeText(mgr.getOwnerRank(), { to: LAST_LISTED });
    this.selfWinLabel.text = victoryText(mgr.getVictoryCount());
    showStars(this.starComp, mgr.getLv(), mgr.getStar());
    showStanding(this, mgr.getLv(), mgr.getGradeLv());
  }
}

export class KingFightRankItem_IR extends ItemRenderer<KingFightRank> implements RankParts {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare winLabel: Label;
  declare starComp: Group;
  declare lvImg: Image;
  declare lvBgImg: Image;
  declare lvNameImg: Image;
  declare gradeImg: Image;

  override dataChanged(): void {
    showRank(this, this.data);
    // Each row shows the segment and stars of its own entry, since a reused row would otherwise
    // keep those of another role.
    showStars(this.starComp, this.data.segment, this.data.star);
  }
}
