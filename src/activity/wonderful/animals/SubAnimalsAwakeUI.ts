/*
 * Shows one kun at a time in the stage it has reached, with its dial, its rewards and a preview of
 * its skill. The parts share animalId, and refreshTab draws them all from the managers for that
 * kun. Messages and claims go through refresh, which leaves it to the playback when refreshTab
 * runs, so a rate pushed during a draw is not given away before the reels rest. A draw is sent
 * through the same playback, rolls the reels to the answered rate, and then redraws.
 */
import { DotMgr } from '../../../app/dot/DotMgr';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { IconStrip } from '../../../common/lists/IconStrip';
import { openPanel } from '../../../common/openPanel';
import { picture } from '../../../common/picture';
import { confirm } from '../../../common/tip/confirm';
import { GREEN_COLOR1, RED_COLOR1 } from '../../../common/uiColors';
import type { Aux2SkillCell } from '../../../growth/aux2/Aux2SkillCell';
import { Aux2Util } from '../../../growth/aux2/Aux2Util';
import { TheKunCfg } from '../../../growth/god/kun/TheKunCfg';
import { TheKunMgr } from '../../../growth/god/kun/TheKunMgr';
import { DotEvent_AnimalsAwakeNumAni } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { Panel_SysDescUI, Panel_TheKunSkillTipUI } from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts, ProgressBar, Scroller } from '../../../platform/ui/controls';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import type { TabData } from '../../base/activityTabs';
import { act } from '../../base/act';
import { Playback } from '../../base/draw/Playback';
import { NumberReels } from '../../base/NumberReels';
import { AnimalsAwakeCfg } from './AnimalsAwakeCfg';
import { AnimalsAwakeMgr, AWAKE } from './AnimalsAwakeMgr';
import { AnimalTabItem_IR, isAnimalLit } from './AnimalTabItem_IR';
import type { AwakeRewardCell } from './AwakeRewardCell';

/** The `type` of the request that opens a kun and of the one that awakens it: the server knows how far it is. */
const AWAKE_TYPE = 1;
const SKILL_GRADE = 4;
/** Pixels from the top of the dial to what stands below it; the item that opens a kun needs more room. */
const BELOW_DIAL = 314;
const BELOW_ITEM = 374;
/**
 * Asked for at each use, so the page keeps no manager of its own.
 */
const mgr = (): AnimalsAwakeMgr => AnimalsAwakeMgr.ins();
const rechargeUnit = (): number => GlobalUtil.ins().getValue('animal_awake_up_recharge_rmb_unit');

/** Kun are opened with an item, fed with draws until their rate is full, and awakened. */
export class SubAnimalsAwakeUI extends PanelUILayer<TabData> {
  readonly pskinName = 'subAnimalsAwakeUISkin';
  protected override readonly redrawsOn = [
    'AnimalsAwakeUpNty',
    Net.NetMsg_THEKUN_onKunInfoNty,
    Net.NetMsg_THEKUN_KunUpgrade,
    Net.NetMsg_BAG_onItemChange,
  ];
  declare animalScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare kunImg: Image;
  declare skillComp: Aux2SkillCell;
  /** Seen until the kun is awake or waits for its item. */
  declare lotteryGrp: Group;
  declare stateLabel: Label;
  declare drawGrp: Group;
  declare tensScroller: Scroller;
  declare onesScroller: Scroller;
  declare lotteryBtn: Button;
  declare awakeGrp: Group;
  declare awakeBtn: Button;
  declare activeGrp: Group;
  declare itemComp: ItemCell;
  declare itemNameLabel: Label;
  declare itemCntLabel: Label;
  declare activeBtn: Button;
  declare bgImg2: Image;
  declare tipImg: Image;
  declare tipLabel: Label;
  declare belowGrp: Group;
  declare lotteryCntLabel: Label;
  declare unitLabel: Label;
  declare lotteryDescLabel: Label;
  declare awakeBar: ProgressBar;
  declare rewardItemList: Parts<AwakeRewardCell>;
  private animals!: IconStrip<{ animalId: number; sel: boolean }>;
  private reels!: NumberReels;
  /**
   * Holds redraws back from the sending of a draw until it is over; code that must show something
   * at once calls refreshTab directly.
   */
  private readonly playback = new Playback(this, () => this.refreshTab());
  animalId = 0;

  protected override initCommon(): void {
    this.initAnimals();
    this.initDial();
    this.initRewards();
    const kuns = TheKunCfg.ins().getKunIds();
    // Starts on the first kun that is not awake yet, on the first of all if every one is awake,
    // and on 0 if there are none.
    this.animalId = kuns.find((kunId) => !TheKunMgr.ins().isActive(kunId)) ?? kuns[0] ?? 0;
  }
  private initAnimals(): void {
    this.animals = new IconStrip(this, {
      scroller: this.animalScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: AnimalTabItem_IR,
      irsn: 'zeroYuanGift_titleitem',
      gap: 6,
      lit: isAnimalLit,
      item: (animalId, sel) => ({ animalId, sel }),
      picked: (animalId) => this.selAnimal(animalId),
    });
  }
  private initDial(): void {
    this.reels = new NumberReels(this, [this.tensScroller, this.onesScroller]);
    this.unitLabel.text = StrUtil.ins().getParamStr('animalsAwake_lottery_desc', rechargeUnit());
    this.addDotImg(this.lotteryBtn);
    this.addDotImg(this.awakeBtn);
    this.bindLink(this.lotteryDescLabel, () => openPanel(Panel_SysDescUI, { key: 'animals_awake_desc' }));
    this.bindTap(this.lotteryBtn, () => this.onLottery());
    this.bindTap(this.itemComp.iconImg, () => loadCommonItemTip(this.itemId));
    for (const button of [this.activeBtn, this.awakeBtn]) this.bindTap(button, () => this.awaken());
    this.bindTap(this.skillComp.iconImg, () => this.showBestSkill());
  }
  private initRewards(): void {
    this.rewardItemList.forEach((cell, i) => {
      cell.scaleX = cell.scaleY = 0.95;
      for (const part of [cell.iconImg, cell.hasDrawImg]) this.bindTap(part, () => this.onReward(i));
    });
  }
  protected override refresh(): void {
    this.playback.redraw();
  }
  protected override onDotsChanged(): void {
    // Only the strip is redrawn, since isAnimalLit decides its lights; the dots of the two buttons
    // are switched in refreshDial.
    this.animals.redraw();
  }

  /**
   * Looked up at each use, so the tap on the icon, bound once in initDial, shows the item of the
   * kun selected by then.
   */
  private get itemId(): number {
    return AnimalsAwakeCfg.ins().getActiveNeedItemIdByYishouId(this.animalId);
  }
  private selAnimal(animalId: number): void {
    if (animalId === this.animalId) return;
    // Has to come before animalId changes: rolled(), the stop callback of a draw, reads the rate
    // of the selected kun.
    this.playback.finish();
    this.animalId = animalId;
    this.refreshTab(); // at once, also while the reply to a draw is awaited
  }
  private refreshTab(): void {
    // The strip is filled first, because refreshDial asks before() for the neighbour, which is
    // read from the strip's ids.
    this.animals.show(TheKunCfg.ins().getKunIds(), this.animalId);
    this.kunImg.source = picture('huakun', TheKunCfg.ins().getKunResId(this.animalId));
    this.reels.set(mgr().getCurAwakeRate(this.animalId));
    this.refreshItem();
    this.refreshDial();
    this.refreshRewards();
    this.refreshSkill();
  }
  private refreshItem(): void {
    const { itemId } = this;
    const held = BagMgr.ins().getItemCountByItemId(itemId);
    initRewardItem1(this.itemComp, itemId, 1);
    show(false, this.itemComp.nameLabel);
    this.itemNameLabel.text = BagCfg.ins().getItemName(itemId);
    this.itemNameLabel.textColor = BagCfg.ins().getItemQualityColorLCBG(itemId);
    // Opening takes one piece, so 0/1 is red and 3/1 is green.
    this.itemCntLabel.text = `${held}/1`;
    this.itemCntLabel.textColor = held > 0 ? GREEN_COLOR1 : RED_COLOR1;
  }
  private refreshSkill(): void {
    const icon = picture('skill', TheKunCfg.ins().getSkillIcon(this.animalId));
    const look = { icon, frame: Aux2Util.getPassiveBg(SKILL_GRADE), type: '67beidong' };
    this.skillComp.showSkill({ ...look, level: SN.GS('animalsAwake_lvmax_preview') });
  }

  private showBestSkill(): void {
    const kunId = this.animalId;
    openPanel(Panel_TheKunSkillTipUI, { kunId, skillLv: TheKunCfg.ins().getAbilityMaxUpLv(kunId), isOnlyShow: true });
  }

  /**
   * The stages exclude each other: a full rate comes before feeding, and feeding before opening
   * with the item, so at most one of awakeGrp, drawGrp and activeGrp is seen. For example, a kun
   * being fed at rate 99 has isFed and shows the draws; at 100 isFull takes over, hides lotteryGrp
   * and shows the button that awakens it. A kun that fits none of them keeps lotteryGrp with a
   * text in place of the draws.
   */
  private refreshDial(): void {
    const kunId = this.animalId;
    const draws = mgr().getLotteryLaveCount();
    const isActive = TheKunMgr.ins().isActive(kunId);
    const isFull = mgr().isCanActive(kunId);
    const isFed = !isActive && !isFull && mgr().isCanAwake(kunId);
    const isNext = !isActive && !isFull && !isFed && mgr().isCanLinshiActive(kunId);
    show(isFull, this.awakeGrp);
    show(!isFull && !isNext, this.lotteryGrp);
    show(isFed, this.drawGrp);
    show(!isFed, this.stateLabel);
    show(isNext, this.activeGrp, this.bgImg2);
    show(!isNext, this.tipImg, this.tipLabel);
    this.belowGrp.y = isNext ? BELOW_ITEM : BELOW_DIAL;
    this.switchDotImg(this.lotteryBtn, isFed && draws > 0);
    this.switchDotImg(this.awakeBtn, isFull);
    // The names go in as the kun before and then this one: the text for kun 2 says that kun 1 has
    // to be awakened first.
    this.stateLabel.text = isActive ? this.textOf('animalsAwake_is_active', kunId) : this.textOf('animalsAwake_can_not_awake', this.before(), kunId);
    this.refreshLotteryCount(draws);
  }
  private textOf(key: string, ...kuns: number[]): string {
    return StrUtil.ins().getParamStr(key, ...kuns.map((kunId) => TheKunCfg.ins().getKunNameById(kunId)));
  }
  /**
   * The kun one place earlier in the strip. The first one looks at index -1, which holds nothing,
   * and so gets 0.
   */
  private before(): number {
    const { ids } = this.animals;
    return ids[ids.indexOf(this.animalId) - 1] ?? 0;
  }
  private refreshLotteryCount(draws: number): void {
    const unit = rechargeUnit();
    // What is left up to the next draw. With a unit of 100 and 250 recharged the remainder is 50,
    // so 50 are missing; at exactly 200 it is 0 and a whole 100 is missing. A unit of 0 gives NaN
    // as the remainder, which `|| 0` turns into 0.
    const missing = unit - (mgr().getCurRechargeRMB() % unit || 0);
    const [key, count] = draws > 0 ? ['animalsAwake_lottery_count', draws] : ['animalsAwake_lottery_count_desc', missing];
    this.lotteryCntLabel.text = StrUtil.ins().getParamStr(key, count);
  }

  /**
   * The place of an id in this list is the place of its cell, so refreshRewards and onReward must
   * both read it here.
   */
  private get rewardIds(): readonly number[] {
    return AnimalsAwakeCfg.ins().getAwakeRewardAllIds(this.animalId, act(this.data.activityId).plan());
  }
  private refreshRewards(): void {
    const bar = this.awakeBar;
    bar.labelFunction = (rate) => `${rate}%`;
    bar.maximum = AWAKE;
    bar.value = mgr().getCurAwakeRate(this.animalId);
    const ids = this.rewardIds;
    this.rewardItemList.forEach((cell, i) => {
      const id = ids[i];
      // Cells beyond the rewards of this plan are hidden, and onReward ignores their places as
      // well.
      show(id !== undefined, cell);
      if (id === undefined) return;
      cell.showRow(id, this.animalId);
      // Puts the middle of the cell's width at its share of the bar. With a bar at x 50 and 400
      // wide, a cell 80 wide and a reward at 25 of 100, x is 50 + 100 - 40 = 110.
      cell.x = bar.x + (bar.width * AnimalsAwakeCfg.ins().getAwakePercent(id)) / AWAKE - cell.width / 2;
    });
  }
  private onReward(place: number): void {
    const id = this.rewardIds[place];
    if (id === undefined) return;
    const [reward] = AnimalsAwakeCfg.ins().getAwakeRewards(id);
    // A reward that cannot be claimed now answers the tap with the tip of its first item, or with
    // nothing if it has no items.
    if (!mgr().isCanGetReward(id, this.animalId)) return reward && loadCommonItemTip(reward[0]);
    const claimed = (): void => {
      mgr().setGotRewards(id); // the push may come later
      this.refresh();
    };
    // Two quick taps send one claim, as the second falls while the first is unanswered.
    this.requestOnce(Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet, { activityId: this.data.activityId, cfgId: id }, claimed);
  }

  /** Awakens the kun, with its item or because its rate is full. */
  private awaken(): void {
    this.requestOnce(Net.NetMsg_KAIFUACTIVITY_AwakeUpKun, { kunId: this.animalId, awakeType: AWAKE_TYPE });
  }
  private onLottery(): void {
    // Checked before the playback is involved, so a tap without draws leads to the recharge
    // question and holds no redraw back.
    if (mgr().getLotteryLaveCount() <= 0) return confirm({ msg: SN.GS('at_count_not_enough_recharge'), confirmFunc: VipUtil.openRechargeUI });
    // Kept from the moment of the tap, because animalId may have changed when the reply comes; a
    // rate of 45 for kun 1 must not roll on the page of kun 2.
    const kunId = this.animalId;
    // Both branches end in done(), which tells the playback that this draw is over.
    const play = ({ rate }: { rate: number }, done: () => void): void => {
      if (kunId === this.animalId) this.setNumAni(rate, done);
      else done(); // the player has turned to another one
    };
    this.playback.send(Net.NetMsg_KAIFUACTIVITY_LotteryAwakeUpRate, { kunId }, { play, stop: () => this.rolled() });
  }
  /**
   * The button is locked for as long as the reels roll. At the end done() has to come before
   * refresh(): while the draw still counts as running, the redraw would be held back and the bar
   * would keep the old rate.
   */
  private setNumAni(rate: number, done: () => void): void {
    this.lotteryBtn.touchEnabled = false;
    this.reels.roll(rate, () => {
      this.rolled();
      done();
      this.refresh();
    });
  }
  /**
   * Serves both the normal end of a roll and the stop of a draw, so the button is given back
   * either way. The dot event is sent only when the kun has reached its full rate.
   */
  private rolled(): void {
    this.reels.stop();
    this.lotteryBtn.touchEnabled = true;
    if (mgr().getCurAwakeRate(this.animalId) >= AWAKE) DotMgr.ins().triggerDotEvent(DotEvent_AnimalsAwakeNumAni);
  }
}
