/*
 * Shows the ranking of players on one tab and the weekly reward of each stage on the other. The
 * ranking is requested from the server when the panel is set up, while the stages come from the
 * config each time their tab is chosen. Both kinds of row draw their stage icon and stars through
 * showStage.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { serverName } from '../../../common/rank/person';
import { ordinal, paintPlace, placeText, type PlaceColors } from '../../../common/rank/place';
import * as UIUtil from '../../../common/UIUtil';
import type { Messages } from '../../../ids/messages';
import { NetMsg_FLYUPFIGHT_onFlyHegemonyUserInfoNty, NetMsg_FLYUPFIGHT_ViewFlyHegemonyRank } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { FlyUpFightCfg } from './FlyUpFightCfg';
import { FlyUpFightMgr } from './FlyUpFightMgr';

const Tab_Rank = 516;
const Tab_Weekly = 517;
const LISTED = 100;
const colors: PlaceColors = [0xe60404, 0xfa01fd, 0x0188b5, 0x6a3705];

/** The ranking of the fly-up fight, and what each stage wins a week. */
export class FlyUpFightRankUI extends TabHubUI {
  readonly pskinName = 'flyUpFightRankUISkin';
  /**
   * This push redraws the player's own place and score; the ranking list is filled only by the
   * request in initCommon.
   */
  protected override readonly redrawsOn = [NetMsg_FLYUPFIGHT_onFlyHegemonyUserInfoNty];
  declare rankBtn: Button;
  declare weeklyBtn: Button;
  declare rankGrp: Group;
  declare rankScroller: Scroller;
  declare selfRankLabel: Label;
  declare selfScoreLabel: Label;
  declare weeklyGrp: Group;
  declare weeklyScroller: Scroller;
  protected override readonly tabSound = false;
  private readonly ranks = new ArrayCollection<Messages['FlyHegemonyRankInfo']>();
  private readonly stages = new ArrayCollection<number>();

  protected override get firstTab(): number {
    return Tab_Rank;
  }
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_Rank, button: this.rankBtn },
      { id: Tab_Weekly, button: this.weeklyBtn },
    ];
  }
  protected override initCommon(): void {
    this.bindList(this.rankScroller, { dp: this.ranks, ir: FlyUpFightFlyUpRankItem_IR, irsn: 'flyUpFight_rank_item01' });
    this.bindList(this.weeklyScroller, { dp: this.stages, ir: FlyUpFightWeeklyRankItem_IR, irsn: 'flyUpFight_rank_item02' });
    super.initCommon();
    // The callback takes no reply but reads the manager, so it relies on the request's own handler
    // having stored the ranks first.
    this.requestMsg(NetMsg_FLYUPFIGHT_ViewFlyHegemonyRank, undefined, () => {
      // A copy, so that changes to the list's source cannot reach the manager's array.
      this.ranks.source = [...FlyUpFightMgr.ins().getRankInfo()];
    });
  }
  protected override refresh(): void {
    super.refresh();
    this.selfRankLabel.text = placeText(FlyUpFightMgr.ins().getRank(), { to: LISTED, ordinal: true });
    this.selfScoreLabel.text = String(FlyUpFightMgr.ins().getScore());
  }
  /**
   * The base goes first because the groups follow this.tabType and not the argument.
   */
  override selTab(tabType: number): void {
    super.selTab(tabType);
    this.rankGrp.visible = this.tabType === Tab_Rank;
    this.weeklyGrp.visible = this.tabType === Tab_Weekly;
    if (this.weeklyGrp.visible) this.stages.source = FlyUpFightCfg.ins().getLvIds();
  }
}

/**
 * Both row classes have these two fields, so they can pass themselves.
 */
interface StageParts {
  lvImg: Image;
  starComp: Group;
}
/**
 * Stage 3 gives the icon '220icon031'. A stage whose config has no stars hides the whole star
 * group.
 */
function showStage({ lvImg, starComp }: StageParts, stage: number, star: number): void {
  lvImg.source = `220icon0${stage}1`;
  starComp.visible = FlyUpFightCfg.ins().getMaxStarNum(stage) > 0;
  UIUtil.refreshFlyUpFightStarComp(starComp, star, stage);
}

export class FlyUpFightFlyUpRankItem_IR extends ItemRenderer<Messages['FlyHegemonyRankInfo']> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;
  declare lvImg: Image;
  declare starComp: Group;

  override dataChanged(): void {
    const { rank, name, roleId, score } = this.data;
    paintPlace(this, rank, { colors, text: ordinal });
    this.nameLabel.text = serverName(name, roleId);
    this.scoreLabel.text = String(score);
    // The message carries no stage, so it is worked out from place and score: place 11 with 3500
    // points gives stage 4 with 3 stars in the tests, as the top stage is limited to ten players.
    showStage(this, ...FlyUpFightCfg.ins().getLvAndStarLv(rank, score));
  }
}

/** A stage: what it takes, and what it wins each week. */
export class FlyUpFightWeeklyRankItem_IR extends ItemRenderer<number> {
  declare bgImg: Image;
  declare nameLabel: Label;
  declare scoreLabel: Label;
  declare rankLabel: Label;
  declare lvImg: Image;
  declare starComp: Group;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    const cfg = FlyUpFightCfg.ins();
    // The row's data is a config id, not a stage number; several ids can share one stage and
    // differ in stars.
    const id = this.data;
    const stage = cfg.getLv(id);
    const star = cfg.getStarLv(id);
    // Only the background is handed over, so rankLabel stays free for the place the stage
    // requires.
    paintPlace({ bgImg: this.bgImg }, id);
    this.nameLabel.text = cfg.getLvName(id);
    // The quality is one above the stage, so stage 1 takes the colour of quality 2.
    this.nameLabel.textColor = UIUtil.getQualityColorLCBG(stage + 1);
    this.scoreLabel.text = String(cfg.getScore(id));
    this.rankLabel.text = String(cfg.getRank(id) || ''); // most stages ask for no place
    showStage(this, stage, star);
    // A reward row with star 0 fits any star of its stage; without a fitting row the strip gets an
    // empty list.
    rewardStrip(this.rewardScroller, cfg.getWeeklyReward(stage, star), { irsn: 'reward_item11', gap: 8, centre: [3, 74, 8] });
  }
}
