/*
 * Runs the card game after a won plunder. The prize is fixed before the panel opens: whichever
 * card is chosen gets the first item of the stored notice, and the other two show random prizes of
 * the same quality. The clock in `update` counts down twice, first for the choice, which is made
 * at random if the player does not make it, then for closing. `choose` sets `selIndex`, which
 * blocks further choices, stops the lifting of cards and starts their turning. Leaving by a tap or
 * by time goes through `leave`.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { GainTipsNty } from '../../../battle/battleRecord';
import { BattleUtil } from '../../../battle/BattleUtil';
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { Reward_Item } from '../../../common/item/itemTypes';
import type { ItemRecord, RewardList, TypedReward } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';
import { MathUtil } from '../../../engine/MathUtil';
import * as Attr from '../../../ids/attrTypes';
import { FightType_MijiFight } from '../../../ids/fightTypes';
import { Sound_RewardPanel } from '../../../ids/sounds';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Group, Label, Parts } from '../../../platform/ui/controls';
import { type GainReward, GainTipsNty2Reward, onNotifyReward } from '../../../role/GainReward';
import type { MijiCardCell } from './MijiCardCell';
import { MijiFightCfg } from './MijiFightCfg';
import { MijiFightMgr } from './MijiFightMgr';

/** Cards turn about their middle: so much of their width a second, down to an edge. */
const TURNS = 2.5;
/**
 * Cards are never narrowed to 0; at this width the back is exchanged for the face.
 */
const EDGE = 0.1;
const LIFTED = 1.05;
const MIDDLE = [320, 568] as const;
const TICK_COLOUR = '0cff00';
const SPARKS = 'UI_136';

/** Beside experience and money. */
const points = new Set([
  Attr.AttrType_ArenaPoints,
  Attr.AttrType_BuddyPoints,
  Attr.AttrType_TeacherPoints,
  Attr.AttrType_GuildGinsengFruit,
  Attr.AttrType_GuildPeach,
  Attr.AttrType_GuildZhuGuo,
  Attr.AttrType_GuildGodStone,
  Attr.AttrType_GuildFineIron,
  Attr.AttrType_GuildCrystal,
  Attr.AttrType_HeavenPoints,
  Attr.AttrType_DemonPoints,
  Attr.AttrType_MysteryShopPoints,
  Attr.AttrType_TreasurePoints,
  Attr.AttrType_XianYu,
  Attr.AttrType_Intimacy,
]);

/** A won plunder: the player turns one of three cards, and finds the fragment that he has taken. */
export class XiantongMijiFightWinUI extends PanelUILayer {
  readonly pskinName = 'xiantongMijiFightWinUISkin';
  /** Seconds for the choice, and again until the panel closes. */
  static readonly TICK_NUM = 10;
  declare bkImg: SceneNode;
  declare winGrp: Group;
  declare rewardItemList: Parts<MijiCardCell, 3>;
  declare tipLabel1: Label;
  declare tipLabel2: Label;
  declare tipLabel3: Label;
  declare tickLabel: Label;
  tick = XiantongMijiFightWinUI.TICK_NUM;
  /** Seconds until the other two cards turn too. */
  firstTick = 0.3;
  /** Seconds since the panel has opened. */
  skipTime = 0;
  /** The chosen card, from 1. */
  selIndex = 0;
  private isShowOpenTween = false;
  /** The other cards show their faces, and the chosen one does. */
  private isScaleXAdd = false;
  private isScaleXAdd2 = false;
  /**
   * Taken once, when the panel is created, so the notice must be in the manager by then. The
   * fields below are filled in the order they are written: `drawReward` needs this one and
   * `rewardList` needs `drawReward`.
   */
  private readonly notice = MijiFightMgr.ins().getGainTipsNty();
  readonly drawReward = XiantongMijiFightWinUI.GainTipsNty2Reward2(this.notice);
  readonly rewardList = this.drawReward.itemlist.map((data): TypedReward => ({ type: Reward_Item, data }));
  /** What the other two cards show. */
  private readonly _displayReward = this.drawDecoys();

  /** All that a fight brought beside the fragment. */
  static GainTipsNty2Reward1(notice: GainTipsNty): GainReward {
    // The fragment is told apart only by being the first item. Here it is cut off, while
    // `GainTipsNty2Reward2` keeps nothing else; `slice` leaves the notice itself unchanged.
    const reward = GainTipsNty2Reward({ ...notice, itemlist: notice.itemlist.slice(1) });
    return { ...reward, attr_type_reward: reward.attr_type_reward.filter(({ attr_type }) => points.has(attr_type)), extraKvs: {} };
  }
  static gainTipsNty2RewardList(notice?: GainTipsNty | null): TypedReward[] {
    if (!notice) return [];
    const reward = XiantongMijiFightWinUI.GainTipsNty2Reward1(notice);
    // Of the points that were let through, only these go into the list, so `AttrType_XianYu` has
    // to stay in the set `points` as well.
    const jades = reward.attr_type_reward.filter(({ attr_type }) => attr_type === Attr.AttrType_XianYu);
    return BattleUtil.BattleReward2RewardList({ ...reward, attr_type_reward: jades });
  }
  /** The fragment. */
  static GainTipsNty2Reward2(notice?: GainTipsNty | null): Pick<GainReward, 'itemlist'> {
    // Without a notice the list is empty, which makes `update` leave the panel at once.
    return { itemlist: notice?.itemlist.slice(0, 1) ?? [] };
  }
  static GainTipsNty2Reward3(notice?: GainTipsNty | null): { itemlist: ItemRecord | undefined } {
    return { itemlist: notice?.itemlist[0] };
  }

  private drawDecoys(): RewardList {
    const quality = BagCfg.ins().getItemQuality(MijiFightMgr.ins().getFragItemId());
    const prizes = MijiFightCfg.ins().getRewardByQuality(quality);
    // Both draws are made from the whole list, so the two cards may show the same prize. Without
    // prizes for this quality there are none, and `fillCards` hides the item on those cards.
    return prizes.length ? [0, 1].map(() => prizes[MathUtil.randInRange(0, prizes.length - 1)]!) : [];
  }
  private get others(): MijiCardCell[] {
    // `selIndex` counts from 1: with 2 chosen, these are the cards at 0 and 2. Their order decides
    // which decoy each one shows.
    return this.rewardItemList.filter((_, i) => i + 1 !== this.selIndex);
  }

  protected override initCommon(): void {
    this.bindTap(
      this.bkImg,
      () => {
        // Before a card is chosen, a tap on the background does nothing, so the choice cannot be
        // skipped by accident.
        if (this.selIndex) this.leave();
      },
      false,
    );
    this.rewardItemList.forEach((card, i) => {
      show(false, card.selImg, card.itemComp);
      this.bindTap(card.topImg, () => this.choose(i + 1), false);
      card.itemComp.iconImg.aett(() => this.openTip(card));
    });
    UIUtil.backOutAct(this.winGrp, ...MIDDLE, ...MIDDLE, 0.3, 300);
    SN.playEffect(Sound_RewardPanel);
  }
  protected override refresh(): void {
    const [prize] = this.drawReward.itemlist;
    show(!this.selIndex, this.tipLabel1, this.tipLabel2);
    show(!!this.selIndex, this.tipLabel3);
    if (prize) {
      const cfg = BagCfg.ins();
      const won = UIUtil.fontTag(cfg.getItemQualityColorLCBGStr(prize.itemId), `${cfg.getItemName(prize.itemId)}*${prize.count}`);
      this.tipLabel3.htmlText = SN.GS('xiantong_miji_fight_win_reward_tip') + won;
    }
    this.showTick();
  }
  private showTick(): void {
    const then = SN.GS(this.selIndex ? 'xiantong_miji_fight_close_tip' : 'xiantong_miji_fight_select_tip');
    // Rounded up, so 9.2 seconds left read as 10, and held at 0 for the frame in which the time
    // runs below it.
    this.tickLabel.htmlText = UIUtil.fontTag(TICK_COLOUR, Math.max(Math.ceil(this.tick), 0)) + then;
  }

  override update(dt: number): void {
    super.update(dt);
    this.tick -= dt;
    // With no prize there is nothing to choose, so the panel closes on its first frame. Otherwise
    // time closes it only after a choice.
    if (!this.rewardList.length || (this.tick < 0 && this.selIndex)) return this.leave();
    // Time is up without a choice. `choose` sets the clock back to 10, so the lines below already
    // show the closing text and begin to turn the cards.
    if (this.tick < 0) this.choose(MathUtil.randInRange(1, this.rewardItemList.length));
    this.showTick();
    if (this.isShowOpenTween) this.turnCards(dt);
  }
  /** One card after the other is lifted while the player thinks. */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (this.selIndex) return;
    this.skipTime += dt;
    // After 1 second the remainder is 1 and the first card is lifted, after 2 the second, after 3
    // it is 0 and the third. Rounding absorbs steps that are not exactly a second long.
    const lifted = Math.round(this.skipTime) % this.rewardItemList.length;
    this.rewardItemList.forEach((card, i) => (card.scaleX = card.scaleY = (i + 1) % this.rewardItemList.length === lifted ? LIFTED : 1));
  }

  private choose(index: number): void {
    // A card turns only once per panel; later taps and the random choice both stop here. The test
    // for a prize also secures the `rewardList[0]` used below.
    if (this.selIndex || !this.rewardList.length) return;
    // Must be set before `fillCards` and `refresh`, as both depend on it: the former through
    // `others`, the latter for its texts.
    this.selIndex = index;
    this.tick = XiantongMijiFightWinUI.TICK_NUM;
    this.isShowOpenTween = true;
    // One card may still be lifted; the turning starts from the plain size.
    for (const card of this.rewardItemList) card.scaleX = card.scaleY = 1;
    // The faces are filled before the first step of turning, because `turn` only takes `topImg`
    // away and puts nothing in its place.
    this.fillCards(this.rewardItemList[index - 1]!);
    this.refresh();
    // The fragment is reported here, once the card is chosen, and not when the panel opens.
    onNotifyReward({ reward: this.drawReward });
  }
  private fillCards(chosen: MijiCardCell): void {
    show(true, chosen.selImg, chosen.itemComp);
    UIUtil.initWinRewardItem1(chosen.itemComp, this.rewardList[0]!);
    UIUtil.addParticleToGrp(chosen, SPARKS, 0, 0, SPARKS);
    this.others.forEach((card, i) => {
      const decoy = this._displayReward[i];
      show(!!decoy, card.itemComp);
      if (decoy) UIUtil.initRewardItem1(card.itemComp, decoy[0]!, decoy[1]!);
    });
  }
  private turnCards(dt: number): void {
    // From 1 down to 0.1 at 2.5 a second takes 0.36 seconds, and as long again to open. The other
    // cards follow 0.3 seconds later with a state of their own.
    this.isScaleXAdd2 = turn([this.rewardItemList[this.selIndex - 1]!], TURNS * dt, this.isScaleXAdd2);
    this.firstTick -= dt;
    if (this.firstTick < 0) this.isScaleXAdd = turn(this.others, TURNS * dt, this.isScaleXAdd);
  }

  private openTip(card: MijiCardCell): void {
    if (!this.selIndex) return;
    // The chosen card is not among `others`, so its search gives -1, no decoy is found and the tip
    // of the real prize opens.
    const decoy = this._displayReward[this.others.indexOf(card)];
    if (decoy) UIUtil.loadCommonItemTip(decoy[0]!);
    else UIUtil.loadCommonWinRewardItemTip(this.rewardList[0]!);
  }
  /** Only once, however often it is asked for. */
  private leave(): void {
    if (this.closed) return;
    this.close();
    // Comes after the close, and the check for `closed` above keeps it from running twice when a
    // tap and the clock coincide.
    BattleUtil.doIt_afterResult(FightType_MijiFight, 1);
  }
}

/** One step of cards that turn over. True once their faces are up and grow. */
function turn(cards: readonly MijiCardCell[], step: number, isFaceUp: boolean): boolean {
  // At 50 frames a second a step is 2.5 * 0.02 = 0.05. The bounds catch the last step, so a
  // finished card stays at 1 however often this is called.
  for (const card of cards) card.scaleX = isFaceUp ? Math.min(card.scaleX + step, 1) : Math.max(card.scaleX - step, EDGE);
  // All cards of the group must have reached the edge before any of them changes its face.
  if (isFaceUp || cards.some(({ scaleX }) => scaleX > EDGE)) return isFaceUp;
  for (const { topImg } of cards) topImg.visible = false;
  // The faces start to grow only with the next call, so the caller has to keep this result.
  return true;
}
