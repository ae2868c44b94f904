/*
 * Runs the egg board: the player picks a hammer and taps an egg, the eggs break and show their
 * items, and new eggs grow in when the server has laid them out. A tap goes through `onEggClick`
 * and `breakEggs` to `playback`, which gets the request along with the animation, the way to stop
 * it and the notice of the gains. The state comes from CDLRMgr, while `viewRewardInfos` keeps the
 * rewards as drawn last. An animation ends by calling `done`, either when all items are seen or
 * after the new eggs have grown.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { ItemRecord } from '../../../common/item/records';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip, onRewardList2Notify } from '../../../common/item/uiItemTip';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { confirm } from '../../../common/tip/confirm';
import { addMcToGrp, removeMcFromGrp } from '../../../common/uiEffect';
import { stageTween } from '../../../common/uiMotion';
import { setContainerGrey } from '../../../common/uiTouch';
import { Activity_KaifuCDLR_1152, Activity_KaifuCDLRRecharge } from '../../../ids/activities';
import { LocalMsg_CDLR_SwitchTab } from '../../../ids/localMessages';
import { NetMsg_ACTIVITY_onTreasureAward, NetMsg_BAG_onItemChange, NetMsg_CDLR_onInfosNty } from '../../../ids/netMessages';
import { Panel_SysDescScrollerUI } from '../../../ids/panels';
import { backOut, Tween } from '../../../platform/Tween';
import type { Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { act } from '../../base/act';
import { Playback } from '../../base/draw/Playback';
import { CDLRCfg } from './CDLRCfg';
import { type BoardReward, CDLRMgr, type Egg } from './CDLRMgr';
import type { Breaking, EggCell } from './EggCell';
import * as Hunt from './values';

const { zdch, lshch } = Hunt.UseItemType;
const Tab_Recharge = 576;
/** The effect on the big reward, and the width of the cell that it was drawn for. */
const SHINE = { clip: 'UI_117', width: 75 };
const HAMMER_OF_ALL = 'UI_162';
/**
 * With zdch the clip on the egg starts at once; with lshch the eggs wait until the effect over the
 * whole board has played for `WaitLshchActionT`.
 */
const breakings: Record<Hunt.Hammer, Breaking> = {
  [zdch]: { clip: 'UI_142', time: Hunt.BreakingTime, delay: 0 },
  [lshch]: { clip: 'UI_160', time: Hunt.BreakingTime2, delay: Hunt.WaitLshchActionT },
};
const shortages: Record<Hunt.Hammer, string> = { [zdch]: 'cdlr_zdch_not_enough', [lshch]: 'cdlr_lshch_not_enough' };

/** Six eggs with six rewards in them. */
export class SubCDLRMainUI extends PanelUILayer {
  readonly pskinName = 'subCDLRMainUISkin';
  declare timeTickLabel: Label;
  declare ruleLabel: Label;
  declare rewardViewLabel: Label;
  declare rewardGrpList: Parts<Group, 6, 0>;
  declare rewardItemList: Parts<ItemCell, 6, 0>;
  declare gotImgList: Parts<Image, 6, 0>;
  declare eggGrpList: Parts<EggCell, 1, 0>;
  /** Effects that cover the whole board play here. */
  declare mcGrp: Group;
  declare zdchGrp: Group;
  declare zdchGouImg: Image;
  declare zdchNumLabel: Label;
  declare lshchGrp: Group;
  declare lshchGouImg: Image;
  declare lshchNumLabel: Label;
  /**
   * The hammer for one egg is the choice at the start even if the bag holds none; the count is
   * checked at the tap on an egg.
   */
  private useItemType: Hunt.Hammer = zdch;
  private readonly playback = new Playback(this, () => this.redraw());
  /** The rewards as they were drawn last. */
  private viewRewardInfos: readonly BoardReward[] = [];
  /**
   * Noted when the animation starts and read when the new eggs have grown, because by then the
   * rewards of the old board may be gone.
   */
  private isGotBigReward = false;

  protected override initCommon(): void {
    this.bindLink(this.ruleLabel, () => openPanel(Panel_SysDescScrollerUI, { key: 'cdlr_desc' }));
    this.bindLink(this.rewardViewLabel, () => openPanel(Panel_SysDescScrollerUI, { key: 'cdlr_reward_desc' }));
    this.bindTap(this.zdchGrp, () => this.chooseHammer(zdch));
    this.bindTap(this.lshchGrp, () => this.chooseHammer(lshch));
    this.eggGrpList.forEach((egg, i) => this.bindTap(egg, () => this.onEggClick(i)));
    this.rewardItemList.forEach((cell, i) => this.bindTap(cell, () => this.showTip(i), false));
    this.countdown(this.timeTickLabel, CDLRMgr.ins().getActivityEndTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
  }
  protected override regNetMsgHdlrs(): void {
    // Goes through `playback` and not straight to `redraw`, as in `refresh`.
    this.addNetMsgHdlr(NetMsg_CDLR_onInfosNty, () => this.playback.redraw());
    // The bag changes nothing but the hammer counts, so eggs and rewards are left alone.
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, () => this.refreshHammers());
  }
  private showTip(i: number): void {
    // Takes the rewards as drawn, so that the tip fits the item in the cell even if CDLRMgr
    // already holds newer ones. Id 0 is an empty cell and has no tip.
    const reward = this.viewRewardInfos[i];
    if (reward?.id) loadCommonItemTip(reward.id);
  }

  protected override refresh(): void {
    this.refreshHammers();
    this.playback.redraw();
  }
  private redraw(): void {
    // At the first drawing there is nothing earlier to compare with, so marks of rewards won
    // before the panel opened appear without popping up.
    this.refreshRewardItems(this.viewRewardInfos.length > 0);
    this.refreshEggs();
  }
  private refreshEggs(): void {
    // A place without an egg passes undefined, which takes the picture away.
    this.eggGrpList.forEach((egg, i) => egg.showEgg(CDLRMgr.ins().getEggInfo(i + 1)));
  }
  private refreshHammers(): void {
    show(this.useItemType === zdch, this.zdchGouImg);
    show(this.useItemType === lshch, this.lshchGouImg);
    this.zdchNumLabel.text = String(CDLRMgr.ins().getZdchNum());
    this.lshchNumLabel.text = String(CDLRMgr.ins().getLshchNum());
  }
  /** `animate`: marks of rewards that were just won pop up. */
  private refreshRewardItems(animate = false): void {
    const rewards = CDLRMgr.ins().getRewards();
    const groups = this.rewardGrpList;
    const marks = this.gotImgList;
    this.rewardItemList.forEach((cell, i) => {
      // A missing reward is drawn as item 0 that is not won, which also clears the mark and the
      // grey of an earlier board.
      const { id, num, isGot } = rewards[i] ?? { id: 0, num: 0, isGot: false };
      initRewardItem1(cell, id, num);
      show(false, cell.nameLabel);
      this.showMark(marks[i]!, isGot, animate);
      setContainerGrey(groups[i]!, isGot);
    });
    if (rewards.length) {
      const shine = addMcToGrp(this.rewardItemList[0], SHINE.clip, 0, 0, SHINE.clip);
      // Fits the effect to the cell: in a cell 90 wide it is scaled by 90 / 75 = 1.2.
      shine.scaleX = shine.scaleY = this.rewardItemList[0].width / SHINE.width;
    }
    // From here on the tips and the check for the big reward go by this list, until the next
    // drawing.
    this.viewRewardInfos = rewards;
  }
  private showMark(mark: Image, isGot: boolean, animate: boolean): void {
    // Must be read before `show` changes `visible`. A mark that is already seen does not pop up
    // again, so drawing the same rewards twice stays still.
    const pops = animate && isGot && !mark.visible;
    // Ends a pop that is half way, which would otherwise work against the scale set below.
    Tween.removeTweens(mark);
    show(isGot, mark);
    mark.scaleX = mark.scaleY = pops ? 0 : Hunt.GotImgScale;
    if (pops) stageTween(mark).to({ scaleX: Hunt.GotImgScale, scaleY: Hunt.GotImgScale }, Hunt.GotImgScaleT, backOut);
  }

  private itemOf(hammer: Hunt.Hammer): number {
    return hammer === zdch ? CDLRCfg.ins().getZdchItemId() : CDLRCfg.ins().getLshchItemId();
  }
  private countOf(hammer: Hunt.Hammer): number {
    return hammer === zdch ? CDLRMgr.ins().getZdchNum() : CDLRMgr.ins().getLshchNum();
  }
  /** Recharging brings more hammers, while its activity runs. */
  private askForHammers(hammer: Hunt.Hammer): void {
    // While the recharge activity is closed there is no use in leading to its tab, so the ways to
    // get or buy the item open at once, without a question.
    if (!act(Activity_KaifuCDLRRecharge).isOpen()) return ShopUtil.openItemSrcOrBuyUI(this.itemOf(hammer));
    confirm({ msg: SN.GS(shortages[hammer]), confirmFunc: () => SN.DLM(LocalMsg_CDLR_SwitchTab, { tabType: Tab_Recharge }) });
  }
  /** A second tap comes back to the hammer for a single egg. */
  private chooseHammer(hammer: Hunt.Hammer): void {
    // Taking up a hammer needs at least one in the bag; a tap on the chosen one skips this check,
    // so it can be put back with none left.
    if (this.useItemType !== hammer && this.countOf(hammer) < 1) return this.askForHammers(hammer);
    // With lshch chosen, a tap on either hammer ends at zdch. With zdch chosen, a tap on zdch
    // changes nothing.
    this.useItemType = this.useItemType === hammer ? zdch : hammer;
    this.refreshHammers();
  }
  private onEggClick(i: number): void {
    // Held in a constant, so that the question further down is about this hammer even if the
    // choice changes before the answer.
    const hammer = this.useItemType;
    const egg = CDLRMgr.ins().getEggInfo(i + 1);
    // Comes before the count of hammers: a tap on a broken egg or during a playback must not open
    // the way to buy more.
    if (!egg || egg.isBreak || this.playback.busy) return;
    if (this.countOf(hammer) < 1) return this.askForHammers(hammer);
    // One lshch is spent on whatever eggs are left, so with fewer than `RewardNum` of them the
    // player is asked first. The panel may be closed before the answer, hence the look at
    // `closed`.
    if (hammer === zdch || CDLRMgr.ins().getLeftEggs().length >= Hunt.RewardNum) this.breakEggs(egg, hammer);
    else confirm({ msg: SN.GS('cdlr_not_enough_6'), confirmFunc: () => !this.closed && this.breakEggs(egg, hammer) });
  }
  private breakEggs({ index }: Egg, hammer: Hunt.Hammer): void {
    // Noted before the request goes out, because by the time of the answer CDLRMgr may hold the
    // eggs after the breaking or a new board. With eggs 1, 3 and 5 left, lshch gives [1, 3, 5]
    // whichever of them was tapped.
    const broken =
      hammer === zdch
        ? [index]
        : CDLRMgr.ins()
            .getLeftEggs()
            .map((egg) => egg.index);
    // The tapped egg is named for both hammers; the full list of places stays here and serves the
    // animation.
    const ask = { activityId: Activity_KaifuCDLR_1152, param1: index, param2: hammer };
    this.playback.send(NetMsg_ACTIVITY_onTreasureAward, ask, {
      play: ({ itemList }, done) => this.playActions(hammer, broken, itemList, done),
      stop: () => this.settle(),
      gains: ({ itemList }) => onRewardList2Notify(itemList),
    });
  }

  /** The eggs at these places give the items in their order. */
  private playActions(hammer: Hunt.Hammer, places: readonly number[], items: readonly ItemRecord[], done: () => void): void {
    // These are the rewards as drawn before this breaking, so a big reward that is not yet won
    // here but lies among the items was won just now.
    const [big] = this.viewRewardInfos;
    // Id and count must both fit, since a small reward may be the same item in another number:
    // with 10 pieces as the big reward, a single piece does not count.
    this.isGotBigReward = !!big && !big.isGot && items.some(({ itemId, count }) => itemId === big.id && count === big.num);
    if (hammer === lshch) this.playHammerOfAll();
    // Eggs whose item is not yet seen. With six places, the sixth call of `seen` brings it to 0
    // and goes on to the end.
    let left = places.length;
    const seen = (): void => {
      if (--left === 0) this.endBreak(done);
    };
    // Items belong to the places by order and not by number: with places [2, 4], the second item
    // goes to egg 4, which is cell 3 counted from 0. An egg without an item still reports `seen`,
    // so it does not hold up the end.
    places.forEach((place, k) => this.eggGrpList[place - 1]?.break(items[k], breakings[hammer], seen));
  }
  private playHammerOfAll(): void {
    const { mcGrp } = this;
    // The fade of an earlier effect may still be running and would dim the new one.
    Tween.removeTweens(mcGrp);
    mcGrp.alpha = 1;
    addMcToGrp(mcGrp, HAMMER_OF_ALL, 0, 0, HAMMER_OF_ALL, 1);
    // This fade is not part of the count of eggs; the breaking ends when the items are seen,
    // whether or not the effect is gone.
    stageTween(mcGrp)
      .wait(Hunt.LshchActionT)
      .to({ alpha: 0 }, Hunt.ItemFade)
      .call(() => this.clearBoardEffect());
  }
  private clearBoardEffect(): void {
    this.mcGrp.alpha = 1;
    removeMcFromGrp(this.mcGrp, HAMMER_OF_ALL);
  }
  private endBreak(done: () => void): void {
    // At least one egg has just been broken, so a board of whole eggs must be a new one. Otherwise
    // the eggs stay as they are and the playback ends here.
    if (CDLRMgr.ins().isResetEggsAfterBreak()) this.playEggsResetAction(done);
    else done();
  }
  private playEggsResetAction(done: () => void): void {
    // The eggs grow one after another by place, so the last to start is also the last to finish,
    // and its end stands for all of them.
    const last = this.eggGrpList.length - 1;
    const end = (): void => {
      // Told after the new eggs have grown, so that the text speaks of a board the player already
      // sees.
      SN.AMTK(this.isGotBigReward ? 'cdlr_got_big_reward' : 'cdlr_reward_reset');
      done();
    };
    this.eggGrpList.forEach((egg, i) =>
      egg.renew(
        () => CDLRMgr.ins().getEggInfo(i + 1),
        i,
        () => i === last && end(),
      ),
    );
  }
  /** The player has left in the middle. */
  private settle(): void {
    Tween.removeTweens(this.mcGrp);
    this.clearBoardEffect();
    for (const egg of this.eggGrpList) egg.settle();
    // Must follow the loop: an egg's own `settle` leaves the picture that the animation gave it,
    // so the pictures are taken from CDLRMgr again.
    this.refreshEggs();
  }
}
