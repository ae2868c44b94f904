/*
 * Shows one chain at a time and sends the requests that fill it with power or raise it. Picking a
 * length in the list leads to setLength, which chooses a chain of that length, and the arrows walk
 * on to its neighbours. The fields length and chainId carry the choice between these methods and
 * must fit each other, so a new length has to bring a new chain with it. The panel changes no
 * level or power itself: refresh draws what EleResoMgr holds at that moment.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import type { BgComp } from '../../../boot/ui/BgComp';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { ArrayCollection, type Button, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { CHAIN_LENGTHS, EleResoCfg } from './EleResoCfg';
import { EleResoMgr } from './EleResoMgr';
import { EleLockChose_IR } from './EleLockChose_IR';
import type { PowerCell } from './PowerCell';
import { Chain_Ready, Chain_Top, Power_None, Power_Ready } from './steps';
import { WxlbUtil } from './WxlbUtil';

/** Fills chains of elements with power, and raises those that are full. */
export class EleResoUI extends PanelUILayer {
  readonly pskinName = 'eleResoUISkin';
  /**
   * Levels and held power have the type of the first message, the role's free power that of the
   * second, and refresh draws from both.
   */
  protected override readonly redrawsOn = [Net.NetMsg_LINGBAO_onResonanceInfoNty, Net.NetMsg_LINGBAO_onWxlbInfoNty];
  declare bgComp?: BgComp;
  declare lengthScroller: Scroller;
  declare fcComp: FcCell;
  /** Turns to another chain of the same length. */
  declare preBtn: Button;
  declare nextBtn: Button;
  declare iconImg: Image;
  declare nameLabel: Label;
  declare attrLabel: Label;
  declare nextAttrLabel: Label;
  declare powerCompList: Parts<PowerCell, 5>;
  declare upgradeBtn: Button;
  protected override readonly descKey = 'wxlb_main_desc';
  private readonly lengths = new ArrayCollection<EleLockChose_IR['data']>();
  private length = CHAIN_LENGTHS[0];
  private chainId = 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new HorizontalLayout({ gap: 8 });
    this.bindList(this.lengthScroller, {
      dp: this.lengths,
      ir: EleLockChose_IR,
      irsn: 'five_elements_item01',
      layout,
      picked: ({ id }) => this.pickLength(id),
    });
    this.bindTap(this.preBtn, () => this.go(-1));
    this.bindTap(this.nextBtn, () => this.go(1));
    // The position of a cell is also the index of the need in the level's list, which addPower and
    // cell.show both count on.
    this.powerCompList.forEach((cell, i) => this.bindTap(cell.addBtn, () => this.addPower(i)));
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.addDotImg(this.upgradeBtn);
    // CHAIN_LENGTHS ascends, so the panel opens at the shortest length where something can be
    // done, or stays at 2.
    this.setLength(CHAIN_LENGTHS.find((length) => EleResoMgr.ins().checkCanUpByLen(length)) ?? this.length);
  }
  private get chainIds(): number[] {
    return EleResoCfg.ins().getAllChainIds(this.length);
  }

  private pickLength(length: number): void {
    // Picking 4 while a chain of three is below its top shows the name of length 3 and leaves the
    // choice as it was.
    if (!EleResoMgr.ins().checkLenAct(length))
      return SN.AMT(StrUtil.ins().getParamStr('ele_resonance_locked', EleResoCfg.ins().getEleInfoName(length - 1)));
    this.setLength(length);
    this.refresh();
  }
  private setLength(length: number): void {
    this.length = length;
    const mgr = EleResoMgr.ins();
    // A chain that can be raised or filled goes first, then the lowest id of the length, then 0 if
    // the table has no such chain.
    this.chainId = this.chainIds.find((id) => mgr.checkChainUp(id) === Chain_Ready || mgr.isAddPower(id)) ?? this.chainIds[0] ?? 0;
  }
  private go(by: number): void {
    // A step past either end finds no id and keeps the chain: at position 0, going by -1 reads
    // index -1, which is undefined.
    this.chainId = this.chainIds[this.chainIds.indexOf(this.chainId) + by] ?? this.chainId;
    this.refresh();
  }

  protected override refresh(): void {
    const cfg = EleResoCfg.ins();
    const mgr = EleResoMgr.ins();
    const { chainIds, chainId } = this;
    const lv = mgr.getResoLv(chainId);
    const status = mgr.checkChainUp(chainId);
    this.lengths.source = CHAIN_LENGTHS.map((id) => ({ id, sel: id === this.length }));
    UIUtil.setFcComp(this.fcComp, mgr.getResoFc());
    this.preBtn.visible = chainIds.indexOf(chainId) > 0;
    this.nextBtn.visible = chainIds.indexOf(chainId) < chainIds.length - 1;
    this.iconImg.source = cfg.getIconUrl(this.length);
    this.nameLabel.text = cfg.getEleInfoName(this.length, ` ${lv}/${cfg.getMaxLv(chainId)}`);
    this.attrLabel.htmlText = WxlbUtil.getEleResoAddTextFlow(cfg.getAttrArr(chainId, lv));
    // Both labels show sums over all levels so far, so this one is the total after the next level
    // and not the gain.
    this.nextAttrLabel.htmlText = status === Chain_Top ? SN.GS('aux_maxlv_tip') : WxlbUtil.getEleResoAddTextFlow(cfg.getAttrArr(chainId, lv + 1));
    this.powerCompList.forEach((cell, i) => cell.show(chainId, i));
    this.upgradeBtn.visible = status !== Chain_Top;
    this.switchDotImg(this.upgradeBtn, status === Chain_Ready);
  }

  /** Puts in as much power as the chain still needs and the role has. */
  private addPower(index: number): void {
    const mgr = EleResoMgr.ins();
    const id = this.chainId;
    const status = mgr.checkPowerAddStatus(id, index);
    const [powerType, need] = EleResoCfg.ins().getNeedPower(id, mgr.getResoLv(id))[index];
    if (status === Power_None) SN.AMTK('ele_power_none');
    if (status !== Power_Ready) return;
    // With a need of 100, 70 held and 50 free, 30 are sent; with only 20 free, 20 are. Power_Ready
    // means that both numbers are above 0, so the count is too.
    const count = Math.min(need - mgr.getResoPower(id, powerType), mgr.getElePower(powerType));
    this.requestOnce(Net.NetMsg_LINGBAO_ResonanceAddPower, { id, powerType, count }, undefined, powerType);
  }
  private upgrade(): void {
    if (EleResoMgr.ins().checkChainUp(this.chainId) !== Chain_Ready) return SN.AMTK('ele_power_short');
    this.requestOnce(Net.NetMsg_LINGBAO_ResonanceUpgrade, { chainId: this.chainId });
  }
}
