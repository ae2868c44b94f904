/*
 * Lists the teams of a season ranking and shows the own team's place, score and grade beside it.
 * The data comes in two ways: as the answer to a request made at set-up, and as a push that may
 * replace it later. Both fill the same labels through showOwn and swap the source of one shared
 * collection. Each row then draws itself from its Place alone, so a place without a team still has
 * its number and reward.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillMarkup } from '../../../common/fillMarkup';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { openPanel } from '../../../common/openPanel';
import { getShortFcValueStr } from '../../../common/uiFormat';
import * as Net from '../../../ids/netMessages';
import { Panel_StrongestTeamOnceMarsUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { showRankReward } from '../rewardRow';
import { StrongestTeamCfg } from './StrongestTeamCfg';
import { StrongestTeamMgr, type StrongestTeamRankRecord } from './StrongestTeamMgr';
import { StrongestTeamUtil } from './StrongestTeamUtil';

interface Place {
  /** The team that holds the place, if any. */
  rank: StrongestTeamRankRecord | null;
  /** The place in the list, from 0. */
  index: number;
}

/** The teams by their score in this season. */
export class SubStrongestTeamRankUI extends PanelUILayer {
  readonly pskinName = 'subStrongestTeamSeasonRankUISkin';
  declare rankScroller: Scroller;
  declare selfRankLabel: Label;
  /** The floor too, once it is known. */
  declare selfScoreLabel: Label;
  declare selfDanLabel: Label;
  declare winnersBtn: Button;
  /**
   * Both messages replace its source and leave the collection itself in place, so the binding made
   * in initCommon goes on holding.
   */
  private readonly places = new ArrayCollection<Place>();

  protected override initCommon(): void {
    this.bindList(this.rankScroller, { dp: this.places, ir: SubStrongestTeamSeasonRankItem_IR, irsn: 'strongestTeamSeasonRank_item' });
    this.bindTap(this.winnersBtn, () => this.openWinners());
    this.requestMsg(Net.NetMsg_STRONGESTTEAM_ViewStrongestTeamRank, undefined, ({ myRank, myScore, ranks }) => {
      this.showOwn(myRank, myScore, String(myScore));
      // The setting is a minimum. With 10 set and one team ranked there are ten rows, nine of them
      // with a null rank; with twelve teams there are twelve.
      const length = Math.max(GlobalUtil.ins().getValue('zqzd_rank_xuwei_num'), ranks.length);
      this.places.source = Array.from({ length }, (_, index) => ({ rank: ranks[index] ?? null, index }));
    });
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_STRONGEST_TEAM_onStrongestTeamSeasonRankInfoNty, ({ ranks }) => {
      // The own team is looked up by its id here. If it is not in the list, only the place label
      // changes, and score and grade keep what they showed last.
      const own = ranks.find(({ teamId }) => teamId === StrongestTeamMgr.ins().getSTeamId());
      if (own) this.showOwn(own.rank, own.score, floorAndScore(own.score));
      else this.selfRankLabel.text = SN.GS('rank_not_listed');
      // No padding here: there are as many rows as teams.
      this.places.source = ranks.map((rank, index) => ({ rank, index }));
    });
  }
  private showOwn(place: number, score: number, text: string): void {
    // Places count from 1, so 0 means that the team is not ranked.
    this.selfRankLabel.text = place ? String(place) : SN.GS('rank_not_listed');
    this.selfScoreLabel.text = text;
    this.selfDanLabel.text = StrongestTeamCfg.ins().getDanDesc(score);
  }
  /** Their list comes by push, before the answer. */
  private openWinners(): void {
    this.requestOnce(Net.NetMsg_STRONGESTTEAM_ViewStrongestTeamWinner, undefined, () => openPanel(Panel_StrongestTeamOnceMarsUI));
  }
}
/** The floor and the score, or the score alone where it leads to no floor. */
function floorAndScore(score: number): string {
  // In the sample tables 640 leads to floor 2 and reads "第2层 640分"; a score past the last floor
  // finds none and stays a bare number.
  const floor = StrongestTeamCfg.ins().getCengByScore(score);
  return floor ? fillMarkup(SN.GS('zqzd_rank_ceng_desc'), [floor, score]) : String(score);
}

export class SubStrongestTeamSeasonRankItem_IR extends ItemRenderer<Place> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare danImg: Image;
  declare scoreLabel: Label;
  /** Says that the place waits for a team. */
  declare vacantLabel: Label;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    const { rank: team, index } = this.data;
    // The index counts from 0, medals and rewards from 1. A place without a medal image shows its
    // number instead.
    const medal = StrongestTeamUtil.getRankImgSource(index + 1);
    this.bgImg.visible = index % 2 === 1;
    this.rankImg.visible = !!medal;
    this.rankImg.source = medal;
    this.rankLabel.text = medal ? '' : String(index + 1);
    // Set both ways on each change, so that a renderer given another place keeps nothing of the
    // one before.
    for (const part of [this.nameLabel, this.fcLabel, this.danImg, this.scoreLabel]) part.visible = !!team;
    this.vacantLabel.visible = !team;
    if (team) this.showTeam(team);
    // The reward hangs on the place and not on the team, so it is shown for vacant places too.
    showRankReward(this.rewardScroller, StrongestTeamCfg.ins().getRankRewardByRank(index + 1));
  }
  private showTeam({ teamName, fc, score }: StrongestTeamRankRecord): void {
    this.nameLabel.text = teamName;
    this.fcLabel.text = getShortFcValueStr(fc);
    this.danImg.source = StrongestTeamUtil.getDanImgSource(StrongestTeamCfg.ins().getDanId(score));
    this.scoreLabel.text = score + SN.GS('fen');
  }
}
