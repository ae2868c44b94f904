/*
 * Sells fireworks for gold on a page with a board of prizes, the size of the jackpot and a list of
 * its winners. Plan, prizes and prices come from the manager's activity, which need not be the one
 * the page was opened for. A draw goes from payment to the request, then to the burst in the sky,
 * and last to the list of prizes. Jackpot and winners are kept in the manager; the page copies
 * them when messages arrive.
 */
import { Activity_FestivalFireworksCelebration } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Group, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { act } from '../../base/act';
import { Playback } from '../../base/draw/Playback';
import { payGold } from '../../../shop/pay';
import type { BoardPrize, DrawWay } from './drawBoard';
import { DrawBoardUI } from './DrawBoardUI';
import { FireworksCelebrationCfg } from './FireworksCelebrationCfg';
import { FireworksCelebrationMgr } from './FireworksCelebrationMgr';
import { FireworkSky } from './FireworkSky';

/** Who won a share of the jackpot. */
export class JackpotRecord_IR extends ItemRenderer<{ desc: string }> {
  declare logLabel: Label;

  override dataChanged(): void {
    // The text is read as HTML, so names of players must be escaped before they get into `desc`;
    // `getLuckyRecords` hands them over that way.
    this.logLabel.htmlText = this.data.desc;
  }
}

/** Fireworks for gold, which may win a share of the jackpot. */
export class SubFireworksCelebrationUI extends DrawBoardUI {
  readonly pskinName = 'subFireworksCelebrationUISkin';
  declare jackpotLabel: Label;
  declare recordScroller: Scroller;
  /** The sky in which the fireworks burst. */
  declare fireGrp: Group;
  /**
   * Field initialisers run after the superclass constructor has returned, so that constructor
   * cannot read this id.
   */
  protected readonly activityId = this.data?.activityId ?? Activity_FestivalFireworksCelebration;
  private readonly records = new ArrayCollection<{ desc: string }>();
  private readonly playback = new Playback(this, () => this.refresh());
  private sky!: FireworkSky;

  /** That of the twin from which prizes are drawn, while both run. */
  private get plan(): number {
    return act(FireworksCelebrationMgr.ins().getActivityId()).plan();
  }
  protected override get ways(): DrawWay[] {
    return FireworksCelebrationCfg.ins().getDrawWaysByPlanId(this.plan);
  }
  protected override get board(): BoardPrize[] {
    return FireworksCelebrationMgr.ins().getShowRewards(this.plan);
  }
  protected override initCommon(): void {
    super.initCommon();
    this.sky = new FireworkSky(this, this.fireGrp);
    // The list is bound to this one collection, so later answers change its content and do not
    // replace the collection.
    this.bindList(this.recordScroller, { dp: this.records, ir: JackpotRecord_IR, irsn: 'treasurelog_item', layout: new VerticalLayout({ gap: 2 }) });
    this.askRecords();
  }
  protected override refresh(): void {
    super.refresh();
    this.refreshJackpot();
  }
  private refreshJackpot(): void {
    this.jackpotLabel.text = String(FireworksCelebrationMgr.ins().getJackpot());
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_FIREWORKSCELEBRATION_onFireworksCelebrationInfoNty, () => this.refreshJackpot());
    this.addNetMsgHdlr(Net.NetMsg_FIREWORKSCELEBRATION_FireworksCelebrationDraw, (drawn) => {
      // Only a draw that won a share calls for a new list of winners; other draws ask for nothing
      // more.
      if (FireworksCelebrationMgr.ins().isDrawJackpotReward(drawn)) this.askRecords();
    });
  }
  private askRecords(): void {
    this.requestMsg(Net.NetMsg_FIREWORKSCELEBRATION_FireworksCelebrationLogs, undefined, () =>
      this.records.replaceAll([...FireworksCelebrationMgr.ins().getLuckyRecords()]),
    );
  }
  /** The prizes are listed when the fireworks are over, which they would hide. */
  protected override draw({ needGold, times }: DrawWay): void {
    const { sky } = this;
    const play = {
      play: (_reply: unknown, done: () => void): void => sky.burst(done),
      stop: (): void => sky.clear(),
      gains: (reply: Messages['CelebrationLotteryRes']): void => FireworksCelebrationMgr.ins().showPrizes(reply),
    };
    // Nothing is sent or played before `payGold` calls back.
    payGold(needGold, () => this.playback.send(Net.NetMsg_FIREWORKSCELEBRATION_FireworksCelebrationDraw, { times }, play));
  }
}
