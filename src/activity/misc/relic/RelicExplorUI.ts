/*
 * Shows one area of the ruins at a time and starts explorations in it. initCommon reads the area
 * ids of the running plan, binds the buttons and then calls selectTab, which sets selectId; what
 * is drawn or done later goes by that id. Progress is not kept here: taps send requests or start
 * fights, the server pushes new counts into RelicExplorMgr, and the push makes refreshMap draw
 * them. The ids must be read before the first selectTab, because places, pictures and locks are
 * derived from them.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { BattleUtil } from '../../../battle/BattleUtil';
import { BaseCnst } from '../../../boot/BaseCnst';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { show } from '../../../common/item/cellParts';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { bindArrows } from '../../../common/lists/PreAndNextBtn';
import { addMcToGrp } from '../../../common/uiEffect';
import { Activity_BgRelicExplor, Activity_KaifuRelicExplor } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { FightType_RelicExplor } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_RelicExplorLogUI, Panel_Shop } from '../../../ids/panels';
import { Shop_Relic } from '../../../ids/shops';
import { Ev_Change } from '../../../platform/events';
import type { Button, CheckBox, Group, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import { ShopTab_Relic } from '../../../shop/base/playShopTabs';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { payGold } from '../../../shop/pay';
import { RelicExplorCfg } from './RelicExplorCfg';
import { RelicExplorMgr } from './RelicExplorMgr';
import { QUARTERS, RelicExplorUtil } from './RelicExplorUtil';
import type { RelicMapItem } from './RelicMapItem';

const POSITIONS = ['260xibeifang', '260dongbeifang', '260xinanfang', '260dongnanfang'];
/** Rewards that the strip holds, and their size in pixels. */
const VISIBLE = 5;
const WIDTH = 84;
const GAP = 8;

/** Ruins of three areas: each exploration costs gold and brings a fight, and a whole area opens its box. It begins with the area of a quarter, or with the first one. */
export class RelicExplorUI extends PanelUILayer<{ quarterId: number } | void> {
  readonly pskinName = 'relicExplorUISkin';
  declare bgComp: BgComp;
  declare preExplorBtn: Button;
  declare midExplorBtn: Button;
  declare superExplorBtn: Button;
  declare bgImg: Image;
  declare mapItemList: Parts<RelicMapItem, 4>;
  declare boxImg: Image;
  /** Points at the box when it can be opened. */
  declare mcGrp: Group;
  declare progressLabel: Label;
  declare skipBattleCheck: CheckBox;
  declare shopBtn: Button;
  declare logBtn: Button;
  declare rewardScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  private readonly fightType = FightType_RelicExplor;
  /**
   * Area ids of the current plan, in the order of the three buttons. An area's place in this list
   * also chooses its pictures.
   */
  private ids: readonly number[] = [];
  /** The area that is shown. */
  private selectId = 0;

  /**
   * A getter, so that the buttons are read from the skin's parts when they are needed and not when
   * the object is built.
   */
  private get areaBtns(): Button[] {
    return [this.preExplorBtn, this.midExplorBtn, this.superExplorBtn];
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_BgRelicExplor, Activity_KaifuRelicExplor));
    this.ids = RelicExplorCfg.ins().getAllIds(RelicExplorUtil.getPlanId(RelicExplorUtil.getActivityId()));
    // A plan with fewer areas than buttons gives undefined for the rest, and initAreaBtn hides
    // those.
    this.areaBtns.forEach((button, i) => this.initAreaBtn(button, this.ids[i]));
    this.mapItemList.forEach((item, i) => {
      item.posImg.source = POSITIONS[i]!;
      this.bindTap(item.touchBtn, () => this.explore(i));
    });
    addMcToGrp(this.mcGrp, BaseCnst.FINGER_CLICK_RESKEY, 0, 0, BaseCnst.FINGER_CLICK_RESKEY);
    this.bindTap(this.mcGrp, () => this.openBox());
    this.skipBattleCheck.on(Ev_Change, () => this.onSkipChange());
    this.bindPanel(this.shopBtn, Panel_Shop, { tabType: ShopTab_Relic });
    this.bindPanel(this.logBtn, Panel_RelicExplorLogUI);
    ShopUtil.reqDataAndCallback(Shop_Relic);
    // Uses || because 0 stands for no area. Opened with quarter row 201 it begins with area 2;
    // opened without data, getAreaOf(0) finds no row and the first id of the plan is taken, or 0
    // if the plan is empty.
    this.selectTab(RelicExplorCfg.ins().getAreaOf(this.data?.quarterId ?? 0) || (this.ids[0] ?? 0));
    bindArrows(this, this.preBtn, this.nextBtn, this.rewardScroller); // it follows the list that is there by now
  }
  private initAreaBtn(button: Button, area: number | undefined): void {
    show(area !== undefined, button);
    if (area === undefined) return;
    button.label = RelicExplorCfg.ins().getName(area);
    // The tap is bound to the area's id, not to the place of the button.
    this.bindTap(button, () => this.selectTab(area));
  }
  protected override regNetMsgHdlrs(): void {
    // The counts on the map change only through this push, so an exploration or an opened box
    // shows here once the server has reported it.
    this.addNetMsgHdlr(Net.NetMsg_RELICEXPLOR_onRelicsGuanqiaInfoNty, () => this.refreshMap());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([this.fightType]));
  }
  protected override regDots(): void {
    // The box badges have to be numbered in a row from FirstRelicBox on, in the order of the
    // buttons.
    this.areaBtns.forEach((button, i) => this.regDot(Badge.FirstRelicBox + i, button));
  }

  /**
   * Makes an area the current one. selectId has to be set first, since refreshMap and the checks
   * below it read it and take no argument. The rewards depend on the area alone, so the strip is
   * filled here and not in refreshMap, which also runs on each push.
   */
  private selectTab(area: number): void {
    this.selectId = area;
    // The button of the shown area is disabled, which marks it as chosen and keeps it from being
    // chosen again.
    this.areaBtns.forEach((button, i) => (button.enabled = this.ids[i] !== area));
    this.refreshMap();
    const look = { irsn: 'reward_auxitem03', ir: RewardAuxItem_IR, gap: GAP, centre: [VISIBLE, WIDTH, GAP] as const };
    rewardStrip(this.rewardScroller, RelicExplorCfg.ins().getRewardDisplay(area), look);
  }
  /**
   * Gives the place from 0 on, or -1 for an area outside the plan; for -1 the picture's address
   * comes out empty.
   */
  private id2index = (area: number): number => this.ids.indexOf(area);
  /** The chosen area can be explored: the one before it is complete. */
  private isUnlocked = (): boolean => this.id2index(this.selectId) === 0 || RelicExplorMgr.ins().isPass(this.selectId - 1);
  /**
   * Draws everything that depends on progress for the current area. It changes no progress itself,
   * so it can be run again at any time after selectId is set.
   */
  private refreshMap(): void {
    const area = this.selectId;
    const mgr = RelicExplorMgr.ins();
    this.bgImg.source = RelicExplorUtil.getBgUrl(this.id2index(area));
    this.mapItemList.forEach((item, i) => this.refreshQuarter(item, i));
    this.progressLabel.text = `${mgr.getPassSmallCount(area)}/${QUARTERS}`;
    show(mgr.canOpenBox(area), this.mcGrp);
    this.boxImg.source = mgr.isGotGift(area) ? '260baoxiang1' : '260baoxiang';
    // The tick belongs to the area, so changing the tab must load the stored choice of the new
    // one.
    this.skipBattleCheck.selected = mgr.getSkip(area);
  }
  /**
   * The map items count from 0 and the quarters of the table from 1, hence i + 1 throughout. A
   * quarter without a needed count is hidden and left undrawn.
   */
  private refreshQuarter(item: RelicMapItem, i: number): void {
    const area = this.selectId;
    const cfg = RelicExplorCfg.ins();
    const mgr = RelicExplorMgr.ins();
    const need = cfg.getAreaTime(area, i + 1);
    show(need !== undefined, item);
    if (need === undefined) return;
    item.bgImg.source = RelicExplorUtil.getMapUrls(this.id2index(area))[i]!;
    item.costLabel.text = String(cfg.getEachCost(area, i + 1) ?? '');
    // The count is capped for display: 5 explorations where 2 are needed read as 2/2.
    item.progressLabel.text = `${Math.min(mgr.getAreaTime(area, i + 1), need)}/${need}`;
    show(mgr.isSmallPass(area, i + 1), item.hasDrawImg);
    // In a locked area the price is hidden, while the progress stays visible.
    show(this.isUnlocked(), item.costGrp);
  }

  /**
   * Explores the quarter at place i of the current area. The lock is tested before payGold, so
   * nobody is asked to pay for an area that is still closed. The fight or the sweep sits in the
   * callback, so it starts only when payGold lets it: with 14 gold and a price of 15 there is no
   * fight.
   */
  private explore(i: number): void {
    const area = this.selectId;
    const cfg = RelicExplorCfg.ins();
    if (!this.isUnlocked()) return SN.AMTK('relicexplor_please_pass_pre');
    // Both ways of exploring name the quarter by its row: place 3 of area 1 is number 4, and so
    // row 104.
    const id = cfg.getId(area, i + 1);
    payGold(cfg.getEachCost(area, i + 1), () => {
      if (this.skipBattleCheck.selected) BattleUtil.reqDungeonCleanout(this.fightType, id);
      else BattleUtil.challengeByHand(this.fightType, id);
    });
  }
  /**
   * Sweeping asks for the whole area to be complete, not just the quarter that is tapped.
   */
  private checkCanSkip = (): boolean => RelicExplorMgr.ins().isPass(this.selectId);
  /**
   * Runs after the box has already changed its state, so a tick that is not allowed has to be
   * taken back here.
   */
  private onSkipChange(): void {
    if (this.skipBattleCheck.selected && !this.checkCanSkip()) {
      SN.AMTK('relicexplor_pass_all_to_skip');
      this.skipBattleCheck.selected = false;
    }
    // Stored after the check, so that a refused tick is remembered as false.
    RelicExplorMgr.ins().setSkip(this.selectId, this.skipBattleCheck.selected);
  }
  /**
   * Asks again whether the box can be opened, as the progress may have changed since the finger
   * was shown. The request carries the id of the box row, not that of the area.
   */
  private openBox(): void {
    if (RelicExplorMgr.ins().canOpenBox(this.selectId))
      this.requestOnce(Net.NetMsg_RELICEXPLOR_RecRelicsBoxReward, { boxId: RelicExplorCfg.ins().getBoxId(this.selectId) });
  }
}
