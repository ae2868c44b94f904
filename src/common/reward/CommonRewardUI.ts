/*
 * Shows the items of one reward and, depending on its kind, lets the player draw it or pay to open
 * a chest at once. The state comes from the source registered for the reward type and is read
 * once, when the panel is constructed. Setting up hides every optional part, and the refresh
 * methods then show those that apply, guided by the claims table. Drawing sends the request of
 * that table and closes the panel without waiting for an answer. Only the quick opening is looked
 * at again each second, since it depends on the time.
 */
import { NetTimer } from '../../app/NetTimer';
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { NetMsg_DUNGEON_OpenTreasure } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Image, type Label, type List } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { TreasureLeaderCfg } from '../../pve/boss/TreasureLeaderCfg';
import { TreasureLeader_Opening, TreasureLeaderMgr } from '../../pve/boss/TreasureLeaderMgr';
import { payGold } from '../../shop/pay';
import { LilianGuanzhiMgr } from '../../task/lilian/LilianGuanzhiMgr';
import * as CommonUtil from '../CommonUtil';
import { RewardItem_IR } from '../item/rewardCells';
import * as UIUtil from '../UIUtil';
import { claims, type RewardAsk, rewardSources, type RewardState, RewardType_Salary, RewardType_TreasureLeader } from './rewardKinds';

/** The rewards of a step, a rank or a season, and where they can be drawn. */
export class CommonRewardUI extends PanelUILayer<RewardAsk> {
  readonly pskinName = 'commonRewardUISkin';
  /**
   * Parts of the skin are declared without a field of their own; a real field would be reset to
   * undefined after the base constructor has run.
   */
  declare bgComp?: BgComp;
  declare titleLabel: Label;
  declare rewardList: List;
  declare lineImg: Image;
  declare rewardDesImg: Image;
  declare rewardDesLabel?: Label;
  declare getBtn: Button;
  declare dotImg: Image;
  declare gotImg: Image;
  declare notReachBtn: Button;
  declare quickOpenGrp: Group;
  declare quickOpenCostLabel: Label;
  declare quickOpenBtn: Button;
  /**
   * A snapshot: later progress does not reach an open panel. A type without a registered source
   * gives an empty list instead of an error.
   */
  private readonly state: RewardState = rewardSources()[this.data.rewardType]?.(this.data) ?? { rewardDate: [] };

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.getBtn, () => this.onGetBtnTab());
    this.bindTap(this.quickOpenBtn, () => this.onQuickOpenBtnTab());
    this.initTitle();
    this.initRewardList();
  }
  private initTitle(): void {
    this.titleLabel.text = UIUtil.getTitleStr(CommonUtil.RewardType2Str(this.data.rewardType));
    // The refresh methods return early for types they do not concern, so whatever is not hidden
    // here would stay as the skin has it.
    const later = [this.getBtn, this.dotImg, this.gotImg, this.lineImg, this.rewardDesImg, this.notReachBtn, this.quickOpenGrp];
    for (const part of later) part.visible = false;
  }
  private initRewardList(): void {
    const margin = { paddingLeft: 1, paddingRight: 1, paddingTop: 1, paddingBottom: 1 };
    // Seven rewards, for example, fill one row of five and put two in the next.
    const layout = new TileLayout({ requestedColumnCount: 5, horizontalGap: 19, verticalGap: 1, ...margin });
    const dp = new ArrayCollection(this.state.rewardDate.map(([itemId, itemCount]) => ({ itemId, itemCount })));
    this.bindList(this.rewardList, { dp, ir: RewardItem_IR, irsn: 'equip_item02', layout });
  }

  protected override refresh(): void {
    this.refreshRewardDes();
    this.refreshGetBtn();
    this.refreshQuickOpenGrp();
  }
  /**
   * Types without a description text lose the line and the picture as well. The label is optional
   * in the skin, so it is handled last. Only the first NUM in the text is replaced, by 0 if the
   * source gives no passCount.
   */
  private refreshRewardDes(): void {
    const key = CommonUtil.RewardType2DesStr(this.data.rewardType);
    this.lineImg.visible = this.rewardDesImg.visible = !!key;
    if (!this.rewardDesLabel) return;
    this.rewardDesLabel.visible = !!key;
    this.rewardDesLabel.htmlText = key && SN.GS(key).replace('NUM', String(this.state.passCount ?? 0));
  }
  private refreshGetBtn(): void {
    // With both numbers left out, 0 >= 0 counts as reached, so a source that knows no progress
    // offers its reward straight away.
    const { passCount = 0, curCount = 0, isGet } = this.state;
    const claim = claims[this.data.rewardType];
    if (!claim) return;
    // The salary goes by the manager's flag and ignores the counts, so it has to branch off before
    // they are compared.
    if (this.data.rewardType === RewardType_Salary) return this.showSalary(LilianGuanzhiMgr.ins().getGuanzhiRwdFlag());
    const reached = curCount >= passCount;
    this.getBtn.visible = reached && !isGet;
    // With passCount 3 and curCount 2, a guild incense reward shows this button, while a treasure
    // dungeon reward shows neither button.
    this.notReachBtn.visible = !reached && !!claim.notReached;
    this.gotImg.visible = !!isGet;
  }
  private showSalary(waits: boolean): void {
    this.getBtn.visible = this.dotImg.visible = waits;
    this.gotImg.visible = !waits;
  }
  private refreshQuickOpenGrp(): void {
    const { rewardType, rewardId } = this.data;
    if (rewardType !== RewardType_TreasureLeader) return;
    const chests = TreasureLeaderMgr.ins();
    // Both conditions are needed: a chest may still be in the opening state when its time has run
    // out, and then there is nothing left to shorten.
    this.quickOpenGrp.visible = chests.getState(rewardId) === TreasureLeader_Opening && chests.getOpenTick(rewardId) > NetTimer.ins().getServerTime();
    this.quickOpenCostLabel.text = String(this.openCost ?? '');
  }
  private get openCost(): number | undefined {
    return TreasureLeaderCfg.ins().getOpenCost(this.data.rewardId);
  }
  /**
   * No message arrives when the opening time runs out, so the group is checked every second and
   * vanishes by itself.
   */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refreshQuickOpenGrp();
  }

  /**
   * For a type without a claim this only closes the panel. The index counts from a default of 0
   * and matters to the treasure dungeon, whose request multiplies it by BOX_STARS.
   */
  private onGetBtnTab(): void {
    const { rewardId, rewardType, rewardIndex = 0 } = this.data;
    const [request, params] = claims[rewardType]?.request ?? [];
    if (request) requestOnce(request, params?.({ rewardId, rewardIndex }));
    this.close();
  }
  private onQuickOpenBtnTab(): void {
    const { rewardId, rewardType } = this.data;
    if (rewardType !== RewardType_TreasureLeader) return this.close();
    // The request and the closing stand in the callback, so a player who cannot pay keeps the
    // panel open and nothing is sent.
    payGold(this.openCost, () => {
      requestOnce(NetMsg_DUNGEON_OpenTreasure, { treasureId: rewardId, quick: true });
      this.close();
    });
  }
}
