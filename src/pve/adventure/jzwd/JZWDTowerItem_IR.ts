/*
 * Draws one floor of the tower in a list and handles its buttons. The row's data is just the floor
 * number; the rest is read from JZWDCfg and JZWDMgr whenever dataChanged runs. The controls and
 * the inner stage list are bound once, and later changes only replace their contents.
 */
import { PanelRow } from '../../../app/PanelRow';
import { BattleUtil } from '../../../battle/BattleUtil';
import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { openPanel } from '../../../common/openPanel';
import { RewardType_JZWD } from '../../../common/reward/rewardKinds';
import * as UIUtil from '../../../common/UIUtil';
import { FightType_JZWD } from '../../../ids/fightTypes';
import { NetMsg_DRAGONDUNGEON_BuyDungeonChallenge } from '../../../ids/netMessages';
import { Panel_CommonRewardUI, Panel_JZWDPlayerUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { type Sale, sellWhile } from '../../../shop/pay';
import { JZWDCfg } from './JZWDCfg';
import { JZWDMgr } from './JZWDMgr';
import { JZWDRoleItem_IR } from './JZWDRoleItem_IR';

/** Where the list of stages begins: all of them, or only the holder's on a floor that is passed. */
const ALL_X = 7;
/**
 * Further right than the full list, because a single stage is left to show.
 */
const LAST_X = 198;

/** A floor: its holder, its stages and its reward. */
export class JZWDTowerItem_IR extends PanelRow<number> {
  declare bgImg: Image;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare roleScroller: Scroller;
  declare rewardImg: Image;
  declare gotImg: Image;
  declare dotImg: Image;
  declare infoBtn: Button;
  declare battleBtn: Button;
  declare countGrp: Group;
  declare countLabel: Label;
  declare addBtn: Button;
  /**
   * Bound to the scroller once; showStages swaps its source, so the list need not be bound again
   * for another floor.
   */
  private readonly stages = new ArrayCollection<{ guanqiaId: number }>();

  protected override onUIComplete(): void {
    // The floor is read at the moment of the tap, so the handler stays right when the row is given
    // other data.
    this.bindTap(this.battleBtn, () => BattleUtil.challengeByHand(FightType_JZWD, this.data));
    this.bindTap(this.infoBtn, () => openPanel(Panel_JZWDPlayerUI, { bigId: this.data }));
    this.bindTap(this.rewardImg, () => openPanel(Panel_CommonRewardUI, { rewardId: this.data, rewardType: RewardType_JZWD }));
    this.bindTap(this.addBtn, () => sellWhile(this, () => this.nextChallenge()));
    this.bindList(this.roleScroller, { dp: this.stages, ir: JZWDRoleItem_IR, irsn: 'jzwd_item02', layout: new HorizontalLayout({ gap: 1 }) });
  }
  override dataChanged(): void {
    const floor = this.data;
    const cfg = JZWDCfg.ins();
    const mgr = JZWDMgr.ins();
    // After the very last stage the current stage stays the last one, so the top floor remains
    // current and keeps its challenge button.
    const isCurrent = cfg.getBigId(mgr.getCurGuanqiaId()) === floor;
    this.bgImg.source = cfg.getBigGuanqiaBgImgUrl(floor);
    this.gotImg.visible = mgr.isInRewardList(floor);
    this.rewardImg.source = this.gotImg.visible ? '288jiangli1' : '288jiangli';
    this.dotImg.visible = mgr.canRewardDraw(floor);
    for (const part of [this.battleBtn, this.countGrp, this.addBtn]) part.visible = isCurrent;
    this.countLabel.text = String(mgr.getTimes());
    this.nameLabel.text = cfg.getBigGuanqiaName(floor);
    this.showHolder();
    this.showStages();
  }
  private showHolder(): void {
    // A floor without a known holder shows a strength of 0.
    const { fighting = 0, addFighting = 0 } = JZWDMgr.ins().getRoleInfo(this.data) ?? {};
    this.fcLabel.text = `${SN.GS('jzwd_cengzhu')}${SN.GS('fc')}：${UIUtil.getShortFcValueStr(fighting + addFighting)}`;
  }
  private showStages(): void {
    const all = JZWDCfg.ins().getGuanqiaIds(this.data);
    const passed = JZWDMgr.ins().isFloorPassed(this.data);
    this.roleScroller.x = passed ? LAST_X : ALL_X;
    // A passed floor keeps only its last stage: of 11 to 15 just 15 is left, while an unpassed
    // floor lists all five. A floor without stages never counts as passed and gives an empty list.
    this.stages.source = all.slice(passed ? -1 : 0).map((guanqiaId) => ({ guanqiaId }));
  }

  /**
   * Works out the terms for one more challenge from the current counts. With 5 purchases allowed
   * and 3 made, the question names 2 as left.
   */
  private nextChallenge(): Sale | void {
    const price = GlobalUtil.ins().getPrice('jzwd_buy_count_cost_gold');
    const left = GlobalUtil.ins().getValue('jzwd_max_buy_count') - JZWDMgr.ins().getBuyCount();
    // With no purchase left only a message comes up and no Sale is returned.
    if (left <= 0) return SN.AMTK('seckillbuy_all_no_count');
    const ask = SN.GS('jzwd_buy_cnt_tip')
      .replace('NUM1', String(price ?? ''))
      .replace('NUM2', String(left));
    // The purchase uses the request shared by dungeons, so the fight type is what ties it to the
    // tower.
    return { ask, price, send: () => this.requestOnce(NetMsg_DRAGONDUNGEON_BuyDungeonChallenge, { fightType: FightType_JZWD }) };
  }
}
