/*
 * Shows the current throw, its combination and its rewards, and offers three ways on: take the
 * prize, roll one die again, or buy the best combination. All figures come from LuckyDiceMgr and
 * LuckyDiceCfg; the panel itself keeps only the selected die, the combination shown last and its
 * timers. The offer methods return nothing when there is nothing to sell or ask, and otherwise a
 * description whose callback sends the request. Requests that change the dice pass through roll,
 * so that the clips spin before the new faces appear, and the playback's busy state holds back
 * offers in the meantime.
 */
import type { Params } from '../../../app/contracts';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import { show } from '../../../common/item/cellParts';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { askWhile, type Question } from '../../../common/tip/confirm';
import { addMcToGrp } from '../../../common/uiEffect';
import { fontTag } from '../../../common/uiRichText';
import { DEF_ANIM } from '../../../common/uiValues';
import type { MCAdv } from '../../../engine/mc/MCAdv';
import { Activity_WonderfulLuckyDice } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import type { Timer } from '../../../platform/Clock';
import { escapeText } from '../../../platform/text/markup';
import { ArrayCollection, type Button, type Group, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { hasGold, type Sale, sellWhile } from '../../../shop/pay';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { Playback } from '../../base/draw/Playback';
import { WonderfulActivityUtil } from '../WonderfulActivityUtil';
import type { DieCell } from './DieCell';
import { dieFace, DIE } from './dieClip';
import { LuckyDiceCfg } from './LuckyDiceCfg';
import { LuckyDiceMgr } from './LuckyDiceMgr';
import { LuckyDiceType_IR } from './LuckyDiceType_IR';

/**
 * Combinations are numbered from 1, the best; 0 means that no throw lies on the table.
 */
const Type_Best = 1;
/** A throw that brings so little that nobody minds losing it. */
const Type_Poor = 4;
/** Milliseconds that the dice roll, and that the effect of a combination stays. */
const ROLLS = 800;
const CHEERS = 1000;
const GREEN = '00ff00';
const RED = 'ff0000';
/** The key under which "don't ask again" is kept. */
const CHANGE = 'luckyDiceChange';

/**
 * Fills a text in a single pass, so a placeholder word inside an inserted name is not replaced
 * again, and a dollar sign in it has no special effect. With PARAM1 given as "Pair" and NUM as
 * "50", "PARAM1 for NUM" becomes "Pair for 50"; a placeholder without an entry stays as it is.
 */
const fill = (key: string, words: Readonly<Record<string, string>>): string => SN.GS(key).replace(/PARAM\d?|NUM/g, (word) => words[word] ?? word);
const large = (markup: string): string => `<font size="22">${markup}</font>`;

/** Five dice: the better their combination, the richer the reward. Gold rolls a die anew, or buys the best combination. */
export class SubLuckyDiceUI extends PanelUILayer<TabData | void> {
  readonly pskinName = 'subLuckyDiceUISkin';
  declare startBtn: Button;
  /** Shown while a throw lies on the table. */
  declare detailGrp: Group;
  declare typeLabel: Label;
  declare descLabel: Label;
  declare oneKeyBtn: Button;
  declare oneKeyCostLabel: Label;
  declare drawBtn: Button;
  declare changeDescLabel: Label;
  declare changeCostLabel: Label;
  declare typeMcGrp: Group;
  declare diceCompList: Parts<DieCell>;
  declare typeScroller: Scroller;
  declare cntLabel: Label;
  declare timeTickLabel: Label;
  declare rewardScroller: Scroller;
  /** The combination that was shown last. */
  private diceType = 0;
  /** The player has asked for the best combination: from then on a new one is celebrated. */
  private isShow = false;
  /**
   * True while a combination lies on the table; without one no die can be selected and no change
   * button shows.
   */
  private selFlag = false;
  /** The die that can be rolled anew, from 0. */
  private selIndex = 0;
  private readonly types = new ArrayCollection<number>();
  /**
   * One clip for each die, in the order of diceCompList, so an index means the same die in both
   * lists.
   */
  private clips: MCAdv[] = [];
  private cheer?: Timer;
  private rolling?: Timer;
  private readonly playback = new Playback(this, () => this.refresh());

  private get planId(): number {
    return act(Activity_WonderfulLuckyDice).plan();
  }
  private nameOf(type: number): string {
    return LuckyDiceCfg.ins().getName(this.planId, type);
  }
  private get nextChangeCost(): number | undefined {
    // The price depends on how many changes were made: after two, the third is looked up. When
    // undefined, there is no further change for sale, and the buttons and labels for it are
    // hidden.
    return LuckyDiceCfg.ins().getChangeCost(this.planId, LuckyDiceMgr.ins().getChangeCount() + 1);
  }

  protected override initCommon(): void {
    this.bindTap(this.oneKeyBtn, () => sellWhile(this, () => this.bestOffer()));
    this.bindTap(this.drawBtn, () => askWhile(this, () => this.prizeOffer()));
    this.bindTap(this.startBtn, () => this.throwAll());
    const layout = new HorizontalLayout({ gap: 8 });
    this.bindList(this.typeScroller, { dp: this.types, ir: LuckyDiceType_IR, irsn: 'lucky_dice_type_item', layout });
    this.clips = this.diceCompList.map((die, i) => this.initDie(die, i));
  }
  private initDie(die: DieCell, index: number): MCAdv {
    this.bindTap(die.touchGrp, () => this.select(index), false);
    this.bindTap(die.changeBtn, () => sellWhile(this, () => this.changeOffer(index), CHANGE));
    return addMcToGrp(die.mcGrp, DIE);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_WONDERFULACTIVITY_onLuckDiceNty, () => this.playback.redraw());
  }

  protected override refresh(): void {
    const cfg = LuckyDiceCfg.ins();
    const mgr = LuckyDiceMgr.ins();
    this.cntLabel.text = `${mgr.getCount()}/${cfg.getMaxCount()}`;
    show(mgr.isCanStart(), this.startBtn);
    show(!mgr.isCanStart(), this.detailGrp);
    // Before each fresh throw the selection goes back to the first die.
    if (mgr.isCanStart()) this.selIndex = 0;
    // Has to run before refreshDice, because it sets selFlag, which decides there whether a change
    // button is shown.
    this.refreshDetail();
    this.refreshDice();
    this.types.replaceAll(cfg.getTypes(this.planId));
    // With no throw on the table the type is 0, and the rewards of the best combination are shown
    // instead.
    const rewards = cfg.getReward(this.planId, mgr.getDiceType() || Type_Best);
    rewardStrip(this.rewardScroller, rewards, { irsn: 'reward_auxitem08', ir: RewardAuxItem_IR, gap: 8 });
    this.countdown(
      this.timeTickLabel,
      () => act(Activity_WonderfulLuckyDice).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  private refreshDetail(): void {
    const cfg = LuckyDiceCfg.ins();
    const type = LuckyDiceMgr.ins().getDiceType();
    // A timer left from an earlier effect would otherwise hide the new clip too soon and bring the
    // price back in the middle of it.
    this.cheer?.stop();
    show(false, this.typeMcGrp, this.changeDescLabel, this.changeCostLabel);
    this.selFlag = type > 0;
    // Celebrates a change only once: going from type 3 to type 1 counts as new, but the next
    // refresh finds 1 in both places and does not.
    const isNew = this.isShow && type !== this.diceType && type !== Type_Poor;
    // Stored only after the comparison above, which needs the previous value.
    this.diceType = type;
    // An empty table ends the celebrating until the best combination is asked for again. The texts
    // below are left alone, as detailGrp is hidden when a throw can be started.
    if (!type) return void (this.isShow = false);
    this.typeLabel.text = this.nameOf(type);
    this.descLabel.text = `(${cfg.getDesc(this.planId, type)})`;
    this.oneKeyCostLabel.text = this.inGold(cfg.getOneKeyCost(this.planId));
    this.changeCostLabel.text = this.inGold(this.nextChangeCost);
    if (isNew) this.celebrate(type);
    else this.showChangePrice();
  }
  /** A price in gold, in words; nothing for what is not sold. */
  private inGold(price: number | undefined): string {
    return price === undefined ? '' : price + SN.GS('gold');
  }
  private showChangePrice(): void {
    show(this.nextChangeCost !== undefined, this.changeDescLabel, this.changeCostLabel);
  }
  private celebrate(type: number): void {
    const clip = WonderfulActivityUtil.getLuckyDiceTypeMc(type);
    if (!clip) return;
    show(true, this.typeMcGrp);
    addMcToGrp(this.typeMcGrp, clip, 0, 0, 'type', 1);
    // The change price takes the place of the effect when the time is up. The timer is kept so
    // that refreshDetail can stop it if a refresh comes sooner.
    this.cheer = this.after(CHEERS, () => {
      show(false, this.typeMcGrp);
      this.showChangePrice();
    });
  }
  private refreshDice(): void {
    const points = LuckyDiceMgr.ins().getNumList();
    // A die without a point count, or with 0, shows face 1.
    this.clips.forEach((clip, i) => clip.gotoAndPlay(dieFace(points[i] || 1), -1));
    for (const { changeBtn } of this.diceCompList) tapMeans(changeBtn, points, this.nextChangeCost);
    this.refreshSelection();
  }
  private refreshSelection(): void {
    // At most one button is visible: that of the selected die, and only while a combination lies
    // there and a further change has a price.
    this.diceCompList.forEach(({ changeBtn }, i) => show(this.selFlag && i === this.selIndex && this.nextChangeCost !== undefined, changeBtn));
  }
  private select(index: number): void {
    if (!this.selFlag) return;
    this.selIndex = index;
    this.refreshSelection();
  }

  /** Lets these dice roll until the server's answer is shown. */
  private roll<Id extends number>(request: Id, params: Params<Id>, clips: readonly MCAdv[]): void {
    // Spins the given clips for 800 milliseconds, then sets every die to the manager's points. The
    // faces are set before done is called, so the playback counts as finished only when the result
    // can be seen.
    const play = (_reply: unknown, done: () => void): void => {
      for (const clip of clips) clip.playAnimation(DEF_ANIM, -1);
      this.rolling = this.after(ROLLS, () => {
        this.refreshDice();
        done();
      });
    };
    // Breaking off stops the timer, so a late callback cannot touch the dice any more.
    this.playback.send(request, params, { play, stop: () => this.rolling?.stop() });
  }
  private throwAll(): void {
    // The count is checked here first, so without throws left the player gets a hint and no
    // request is sent.
    if (LuckyDiceMgr.ins().getCount() > 0) this.roll(Net.NetMsg_WONDERFULACTIVITY_LuckDiceThrow, undefined, this.clips);
    else SN.AMTK('at_count_not_enough');
  }
  private tellBest(type: number): void {
    SN.AMT(fill('lucky_dice_best_tip', { PARAM: this.nameOf(type) }));
  }
  private bestOffer(): Sale | void {
    // During a roll the manager may already hold a combination that the dice do not show yet, so
    // no offer is made from it.
    if (this.playback.busy) return;
    const type = LuckyDiceMgr.ins().getDiceType();
    const cost = LuckyDiceCfg.ins().getOneKeyCost(this.planId);
    // Whoever already has the best combination is told so instead of being sold it again.
    if (type === Type_Best) return this.tellBest(type);
    if (cost === undefined) return;
    // Set when the offer is put together, so that refreshDetail can recognise the bought
    // combination as a new one.
    this.isShow = true;
    // The names go into markup, so they are escaped first; the order of the array matches the two
    // variables.
    const [now, best] = [type, Type_Best].map((one) => escapeText(this.nameOf(one)));
    const ask = fill('lucky_dice_one_key_tip', { PARAM1: fontTag(GREEN, now!), NUM: fontTag(RED, cost), PARAM2: best! });
    return { ask, price: cost, send: () => this.roll(Net.NetMsg_WONDERFULACTIVITY_LuckDiceOncePer, undefined, this.clips) };
  }
  private prizeOffer(): Question | void {
    if (this.playback.busy) return; // nobody has seen yet what lies there
    const name = fontTag(RED, escapeText(this.nameOf(LuckyDiceMgr.ins().getDiceType())));
    // Goes out directly and not through roll, since taking the prize spins no dice.
    const draw = (): void => this.requestOnce(Net.NetMsg_WONDERFULACTIVITY_LuckDiceReward, undefined);
    return { msg: large(fill('lucky_dice_draw_tip', { PARAM: name })), confirmFunc: draw };
  }
  private changeOffer(index: number): Sale | void {
    const type = LuckyDiceMgr.ins().getDiceType();
    if (this.playback.busy) return;
    const price = this.nextChangeCost;
    // With the best combination and enough gold the player gets only the message, so a change
    // cannot spoil the throw.
    if (type === Type_Best && hasGold(price)) return this.tellBest(type);
    // Only the die in question spins. The third die has index 2 in clips and is sent to the server
    // as 3.
    const send = (): void => this.roll(Net.NetMsg_WONDERFULACTIVITY_LuckDiceChange, { index: index + 1 }, [this.clips[index]!]);
    const sale = { price, send };
    // No question is asked when the throw is poor, as little can be lost, or when the gold does
    // not suffice for the change.
    if (type === Type_Poor || !hasGold(price)) return sale;
    // Any other throw could get worse, so the question names the combination that is at stake;
    // price and callback stay the same.
    return { ...sale, ask: large(fill('lucky_dice_change_tip', { PARAM: fontTag(RED, escapeText(this.nameOf(type))) })) };
  }
}
