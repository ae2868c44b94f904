/*
 * Draws the role with its equipment, rings, experience and system buttons, and sends the requests
 * to wear better pieces or to gain a level. initCommon() binds the taps and builds topSysBtnInfos,
 * which the badges and the button row both rely on. After that, messages redraw just the part they
 * concern, while refresh() redraws everything. Requests change nothing here by themselves: the
 * state is read from the managers again at each redraw.
 */
import { FuncMgr } from '../../app/FuncMgr';
import { PanelUILayer } from '../../app/PanelUILayer';
import { RoleCfg } from '../../boot/RoleCfg';
import { SN } from '../../boot/SN';
import * as CommonUtil from '../../common/CommonUtil';
import { GlobalUtil } from '../../common/GlobalUtil';
import { flash } from '../../common/growth/flash';
import { McCompGrp } from '../../common/McCompGrp';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { AuxJinglingCfg } from '../../growth/aux1/AuxJinglingCfg';
import { LingjieMgr } from '../../growth/magic/lingjie/LingjieMgr';
import { Badge } from '../../ids/badges';
import { Func_EquipShop, Func_Lingjie } from '../../ids/functions';
import { LocalMsg_Player_ChangeFC } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Panel_EquipShopUI, Panel_EquipTipUI, Panel_EquipUI, Panel_LingjieUI, Panel_RoleTipUI } from '../../ids/panels';
import type { Button, Group, Image, Label, Parts, ProgressBar } from '../../platform/ui/controls';
import type { FcCell } from '../FcCell';
import { RoleMgr } from '../RoleMgr';
import { EquipMgr } from './EquipMgr';
import { EquipTipUI } from './EquipTipUI';
import { EquipUtil } from './EquipUtil';
import type { LingjieCell } from './LingjieCell';
import type { SlotCell } from './SlotCell';
import { EquipmentTypeList, EquipSrc_Role } from './slots';
import { isShown, openSystem, type SysButton, sysButtons } from './sysButtons';

/**
 * Any of these can change what a slot shows or whether something better can be put on, so they all
 * lead to refreshEquipComp().
 */
const PIECES_CHANGE = [
  Net.NetMsg_GODEQUIP_onGodEquipUpgrade,
  Net.NetMsg_EQUIPMENT_onEquipmentCreate,
  Net.NetMsg_EQUIPMENT_onEquipmentDelete,
  Net.NetMsg_EQUIPMENT_onEquipmentInfoNty,
];
const LOOKS_CHANGE = [Net.NetMsg_SKIN_onSkinInfoNty, Net.NetMsg_SKIN_huanhuaSkin, Net.NetMsg_AUX_huanhuaSkin, Net.NetMsg_THEKUN_onKunIllusionNty];
/** The background stands higher behind the figure than behind the portrait. */
const BG_Y_WITH_FIGURE = -92;

/** The character sheet: what the role wears, and buttons to the related growth systems. */
export class SubEquipUI extends PanelUILayer {
  readonly pskinName = 'subEquipUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_PLAYER_onPlayerUpgrade];
  declare bgImg?: Image;
  declare portraitImg: Image;
  declare mcGrp: Group;
  declare equipCompList: Parts<SlotCell, 10>;
  declare lingjieCompList: Parts<LingjieCell, 4>;
  declare fcComp?: FcCell;
  declare lvLabel?: Label;
  declare expBar: ProgressBar;
  declare upgradeBtn: Button;
  declare equipAllBtn: Button;
  declare detailBtn: Button;
  declare sysBtnGrp: Group;
  declare fashionBtn: Button;
  declare talismanBtn: Button;
  declare godEquipBtn: Button;
  declare goldEquipMasterBtn: Button;
  declare shenqiBtn: Button;
  declare magicBtn: Button;
  declare magicDeviceBtn: Button;
  declare tianmingBtn: Button;
  declare destinyBtn: Button;
  private readonly figure = new McCompGrp(RoleMgr.ins().getProfession());
  /** Rings that have their badge already. */
  private readonly lingjieDots = new Set<LingjieCell>();
  /**
   * The rows of sysButtons joined with this panel's buttons. Empty until initSysBtns() has run.
   */
  private topSysBtnInfos: (SysButton & { btn: Button })[] = [];

  protected override initCommon(): void {
    this.initEquipGrp();
    this.initMcGrp();
    this.initSysBtns();
  }
  private initEquipGrp(): void {
    this.initEquipCompList();
    this.bindTap(this.equipAllBtn, () => this.equipAll());
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.addDotImg(this.equipAllBtn);
  }
  private initEquipCompList(): void {
    // Cells count from 0 and slots from 1, so the first cell opens slot 1; the rings below follow
    // the same rule.
    this.equipCompList.forEach((comp, i) => this.bindTap(comp, () => this.openSlot(i + 1), false));
    this.lingjieCompList.forEach((comp, i) => this.bindPanel(comp, Panel_LingjieUI, { lingjieId: i + 1 }));
  }
  private initMcGrp(): void {
    const openTip = (): void => openPanel(Panel_RoleTipUI);
    this.bindTap(this.detailBtn, openTip);
    this.portraitImg.aett(openTip);
    this.bgImg?.aett(openTip);
    // The portrait goes by the old profession, while the figure is built with the current one.
    const portrait = RoleCfg.ins().getPortraitUrlByProfession(RoleMgr.ins().getOldProfession());
    UIUtil.setImageAndAnchor(this.portraitImg, portrait, 0.5, 0.5);
    this.figure.setJinglingOffset(AuxJinglingCfg.JINGLING_OFFSET_X_UI5, AuxJinglingCfg.JINGLING_OFFSET_Y_UI5);
    this.figure.standIn(this.mcGrp);
  }
  private initSysBtns(): void {
    // Each row's name is used as a field name of this class, so a new row needs a button declared
    // under the same name.
    this.topSysBtnInfos = sysButtons.map((row) => ({ ...row, btn: this[row.name] }));
    for (const info of this.topSysBtnInfos) this.bindTap(info.btn, () => openSystem(info));
  }

  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onExpChange, () => this.refreshExpBar());
    for (const id of PIECES_CHANGE) this.addNetMsgHdlr(id, () => this.refreshEquipComp());
    this.addNetMsgHdlr(Net.NetMsg_LINGJIE_LingjieUpgrade, () => this.refreshLingjieCompList());
    for (const id of LOOKS_CHANGE) this.addNetMsgHdlr(id, () => this.refreshMcGrp());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Player_ChangeFC, () => UIUtil.setFcComp(this.fcComp, RoleMgr.ins().getFinalFC()));
  }
  protected override regDots(): void {
    this.regDot(Badge.EquipLevelUp, this.upgradeBtn);
    // Rows without a dotType get no badge.
    for (const { btn, dotType } of this.topSysBtnInfos) if (dotType) this.regDot(dotType, btn, -20, 20);
  }

  protected override refresh(): void {
    UIUtil.setFcComp(this.fcComp, RoleMgr.ins().getFinalFC());
    this.refreshExpBar();
    this.refreshEquipComp();
    this.refreshLingjieCompList();
    this.refreshMcGrp();
    this.refreshTopSysBtnInfos();
  }
  private refreshExpBar(): void {
    if (this.lvLabel) this.lvLabel.text = `Lv.${RoleMgr.ins().getLv()}`;
    this.expBar.maximum = RoleMgr.ins().getExpUp();
    this.expBar.value = RoleMgr.ins().getExp();
    // If getExpUp() gives 0 there is nothing to measure against, so the flag passed here is true
    // instead of relying on a maximum of 0.
    UIUtil.maxProgress(this.expBar, !RoleMgr.ins().getExpUp());
  }
  refreshEquipComp(): void {
    this.equipCompList.forEach((comp, i) => comp.show(i + 1));
    // One slot with something better is enough to bring up the button, and its dot always goes
    // with it.
    this.equipAllBtn.visible = EquipmentTypeList.some((slot) => EquipMgr.ins().canEquipable(slot));
    this.switchDotImg(this.equipAllBtn, this.equipAllBtn.visible);
  }
  refreshLingjieCompList(): void {
    const open = FuncMgr.ins().isFuncOpen(Func_Lingjie);
    // While the function is closed the rings are hidden and not drawn, so none of them gets a
    // badge either.
    for (const comp of this.lingjieCompList) comp.visible = open;
    if (open) this.lingjieCompList.forEach((comp, i) => this.showLingjie(comp, i + 1));
  }
  private showLingjie(comp: LingjieCell, id: number): void {
    comp.show(id);
    // A ring gets its badge the first time it is drawn as active. The set keeps later redraws from
    // registering it again.
    if (!LingjieMgr.ins().isLingjieActive(id) || this.lingjieDots.has(comp)) return;
    this.lingjieDots.add(comp);
    this.regDot(Badge.Lingjie, comp, -10, 10);
    // The badge was registered during a redraw, so its present state is asked for at once.
    this.refreshDot(Badge.Lingjie);
  }
  /** Shows the portrait; after a change of profession the figure takes its place. */
  refreshMcGrp(): void {
    const changed = RoleMgr.ins().hasChangeProfession();
    this.portraitImg.visible = !changed;
    // Without a change of profession the figure is never filled, and the background keeps the
    // height given by the skin.
    if (!changed) return;
    if (this.bgImg) this.bgImg.y = BG_Y_WITH_FIGURE;
    // The figure got its profession when the panel was created; it may have changed since.
    this.figure.setProfession(RoleMgr.ins().getProfession());
    this.figure.refresh(CommonUtil.userInfo2RoleSkinDatas(RoleMgr.ins().getSelfUserInfo()));
  }
  /** The buttons that show stand side by side in the middle. */
  refreshTopSysBtnInfos(): void {
    // Visibility has to be settled first, because the filter below reads it to count the buttons.
    for (const info of this.topSysBtnInfos) info.btn.visible = isShown(info);
    const shown = this.topSysBtnInfos.filter(({ btn }) => btn.visible);
    // The width of one button serves as the step for all. With a group of 600, a step of 80 and
    // three shown buttons, left is (600 - 240) / 2 = 180, and the buttons stand at 180, 260 and
    // 340.
    const step = this.fashionBtn.width;
    const left = (this.sysBtnGrp.width - step * shown.length) / 2;
    shown.forEach(({ btn }, i) => (btn.x = left + step * i));
    // The buttons have just moved, so their dots must follow.
    this.repositionDots();
  }

  /** Opens the shop when the slot's arrow promises a better piece there; else the tip of the worn piece, or the tab where slots are strengthened. */
  private openSlot(slot: number): void {
    const piece = EquipMgr.ins().getEquipedByType(slot);
    // A piece that can be put on at once rules out the shop, even if the gold check is positive.
    const sells = !EquipMgr.ins().canEquipable(slot) && EquipUtil.checkGoldEquipDotImg(slot) > 0;
    if (sells && FuncMgr.ins().isFuncOpen(Func_EquipShop)) openPanel(Panel_EquipShopUI);
    else if (piece?.equipSrc !== EquipSrc_Role) openPanel(Panel_EquipUI);
    else openPanel(Panel_EquipTipUI, { equipment: EquipTipUI.genTipData(piece.itemId, piece.quality) });
  }

  equipAll(): void {
    // Hidden before the answer arrives, so a second tap cannot send the same list again.
    this.equipAllBtn.visible = false;
    this.hideDotImg(this.equipAllBtn);
    const equipList = [];
    for (const slot of EquipmentTypeList) {
      const piece = EquipMgr.ins().getCanEquipable(slot);
      // Slots with nothing better are left out of the list and do not flash.
      if (!piece) continue;
      equipList.push({ type: slot, id: piece.id });
      flash(this.equipCompList[slot - 1]);
    }
    // Serves success and failure alike: refreshEquipComp() decides anew whether the button is
    // needed, so it returns if the request failed and better pieces remain.
    const answered = (): void => this.refreshEquipComp();
    this.requestMsg(Net.NetMsg_EQUIP_EquipAll, { equipList }, answered, answered);
  }
  upgrade(): void {
    const role = RoleMgr.ins();
    // The level cap is tested first, so a role at the top is told that and not that experience is
    // short. Exactly enough experience passes: 100 of 100 sends the request.
    if (role.getLv() >= GlobalUtil.ins().getMaxLv()) SN.AMTK('role_max_lv');
    else if (role.getExp() < role.getExpUp()) SN.AMTK('role_exp_not_enough');
    else this.requestOnce(Net.NetMsg_PLAYER_ManualUpgrade, undefined);
  }
}
