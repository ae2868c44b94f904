/*
 * Shows one set of skins at a time, with its pieces, its bonuses and a figure wearing all of it,
 * and puts on the owned pieces with one tap. The selected suit id is the state from which
 * everything is worked out again: its pieces come from the table, and skinLine tells for each
 * whether it is active. Pieces may belong to the role's own skins or to growth lines, so
 * ownership, value and the request to wear go through the line of the piece's type. Choosing
 * another suit clears the figure and then redraws.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { IconStrip } from '../../common/lists/IconStrip';
import { McCompGrp } from '../../common/McCompGrp';
import { openPanel } from '../../common/openPanel';
import type { Looks } from '../../common/roleLooks';
import * as UIUtil from '../../common/UIUtil';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxType_fashion, AuxType_jingling, AuxType_mount, AuxType_role, AuxType_shenbing, AuxType_wing } from '../../ids/auxTypes';
import { LocalMsg_SKINSUIT_GongmingDressed, LocalMsg_SKINSUIT_Skip } from '../../ids/localMessages';
import { NetMsg_AUX_ActiveSkin, NetMsg_AUX_onAuxInfoNty, NetMsg_SKIN_ActiveSkin, NetMsg_SKIN_onSkinInfoNty } from '../../ids/netMessages';
import { Panel_AuxSkinUI } from '../../ids/panels';
import type { Button, Group, Label, List, Parts, Scroller } from '../../platform/ui/controls';
import type { FcCell } from '../FcCell';
import { RoleMgr } from '../RoleMgr';
import { skinLine, skinLook } from './SkinLine';
import { SkinMgr } from './SkinMgr';
import { type SuitBonus, type SuitPiece, SkinSuitGongmingCfg } from './SkinSuitGongmingCfg';
import { skinSuitItem_IR, type SuitItemData } from './skinSuitItem_IR';
import { skinTabs } from './skinTabs';
import { SkinUtil } from './SkinUtil';
import type { SuitBonusCell } from './SuitBonusCell';
import type { SuitPieceCell } from './SuitPieceCell';

/**
 * Places count from 1, while the lists of pieces and cells count from 0, hence the place - 1
 * below.
 */
const PLACES = [1, 2, 3, 4] as const;
/**
 * Growth lines whose skins have no tab here but can be opened in the skin panel of their line.
 */
const LINES_WITH_SKIN_PANEL: readonly number[] = [AuxType_mount, AuxType_wing, AuxType_jingling, AuxType_shenbing];
const IDEOGRAPH = /[\u4e00-\u9fa5]/;

/** Sets of skins, and what the role gains from owning several of one. */
export class SkinSuitGongmingUI extends PanelUILayer {
  readonly pskinName = 'skinSuitGongmingUISkin';
  /**
   * Messages of both families are needed, since a set can mix role skins with skins of growth
   * lines.
   */
  protected override readonly redrawsOn = [NetMsg_SKIN_onSkinInfoNty, NetMsg_SKIN_ActiveSkin, NetMsg_AUX_onAuxInfoNty, NetMsg_AUX_ActiveSkin];
  declare suitScroller: Scroller;
  declare suitList: List<SuitItemData>;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare fcComp: FcCell;
  declare pieceCompList: Parts<SuitPieceCell, 4>;
  declare bonusComp2: SuitBonusCell;
  declare bonusComp3: SuitBonusCell;
  declare bonusComp4: SuitBonusCell;
  declare dressBtn: Button;
  /**
   * With no visible suit the id is 0.
   */
  private suitIdSel = SkinSuitGongmingCfg.ins().getAllIds()[0] ?? 0;
  private strip!: IconStrip<SuitItemData>;
  private readonly figure = new McCompGrp(RoleMgr.ins().getProfession());

  /**
   * Handed to the strip without its class, so it must not use this.
   */
  static toSkinSuitScrollerItemData(id: number, sel: boolean): SuitItemData {
    return { id, sel };
  }

  private get pieces(): readonly SuitPiece[] {
    // The layout has four cells; a longer row in the table is cut to fit them.
    return SkinSuitGongmingCfg.ins().getPieces(this.suitIdSel).slice(0, PLACES.length);
  }
  /** The pieces of the suit that the role owns. */
  private get skinInfo(): SuitPiece[] {
    return this.pieces.filter(([skinId, firstType]) => skinLine(firstType).isActive(skinId));
  }

  protected override initCommon(): void {
    this.strip = new IconStrip(this, {
      scroller: this.suitScroller,
      list: this.suitList,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: skinSuitItem_IR,
      irsn: 'skinsuit_titleitem01',
      gap: 6,
      item: SkinSuitGongmingUI.toSkinSuitScrollerItemData,
      picked: (id) => this.selSuit(id),
    });
    this.bindTap(this.dressBtn, () => this.dressAll());
    for (const place of PLACES) {
      const cell = this.pieceCompList[place - 1];
      // The piece is looked up at the tap, so the same handler serves whichever suit is selected
      // by then.
      cell.itemComp.aett(() => UIUtil.loadCommonItemTip(this.itemAt(place)));
      cell.nameLabel.aett(() => this.goToSkin(this.pieces[place - 1]));
    }
    this.figure.standIn(this.mcGrp);
  }
  private itemAt(place: number): number {
    // Needs a piece at this place, or the destructuring throws. It can rely on refresh, which
    // hides the cells that have no piece.
    const [skinId, firstType] = this.pieces[place - 1];
    return SkinUtil.skinId2ItemId(skinId, firstType);
  }
  private selSuit(id: number): void {
    this.suitIdSel = id;
    this.figure.clear(); // a refresh alone would keep the looks of the last set that this one has no piece for
    this.refresh();
  }

  protected override refresh(): void {
    const cfg = SkinSuitGongmingCfg.ins();
    this.strip.show(cfg.getAllIds(), this.suitIdSel);
    this.nameLabel.text = verticalText(cfg.getName(this.suitIdSel));
    this.figure.refresh(this.looks());
    for (const place of PLACES) {
      const piece = this.pieces[place - 1];
      // A suit of two pieces leaves the last two cells hidden, with their old content untouched.
      this.pieceCompList[place - 1].visible = !!piece;
      if (piece) this.pieceCompList[place - 1].show(piece);
    }
    this.refreshBonuses();
  }
  private refreshBonuses(): void {
    const cfg = SkinSuitGongmingCfg.ins();
    // Taken once, so that the bonus colours and the total below rest on the same count.
    const active = this.skinInfo;
    const reached = (count: SuitBonus): boolean => active.length >= count;
    for (const count of [2, 3, 4] as const)
      this[`bonusComp${count}`].show(SN.GS(`skinsuit_${count}`), cfg.getBonus(this.suitIdSel, count), reached(count));
    // Only active pieces count, and each bonus reached is added on top of the lower ones. With
    // three active pieces and bonuses worth 10, 100 and 1000, the total is the pieces plus 110.
    let fc = active.reduce((sum, [skinId, firstType]) => sum + skinLine(firstType).cfg.getSkinFc(skinId), 0);
    if (reached(2)) fc += cfg.getTwoSuitFc(this.suitIdSel);
    if (reached(3)) fc += cfg.getThreeSuitFc(this.suitIdSel);
    if (reached(4)) fc += cfg.getFourSuitFc(this.suitIdSel);
    UIUtil.setFcComp(this.fcComp, fc);
  }
  /** The role as it is, with the whole set on. */
  private looks(): Looks {
    const own = {
      [AuxType_role]: RoleMgr.ins().getProfession(),
      [AuxType_fashion]: SkinMgr.ins().getMgr(AuxType_fashion).getSkinId(),
      [AuxType_mount]: AuxMgr.ins().getMgr(AuxType_mount).calcCompSkinId(),
    };
    // Entries of the set come last and replace the role's own look of the same type, so a set with
    // a fashion hides the fashion worn now. Pieces not yet owned are drawn too.
    return { ...own, ...Object.fromEntries(this.pieces.map(([skinId, firstType]) => [firstType, skinLook(skinId)])) };
  }

  /** Opens the tab or panel where the skin is activated. */
  private goToSkin([skinId, auxType]: SuitPiece): void {
    // A tab of this hub is preferred; failing that, the panel of the growth line opens. A type
    // found in neither place does nothing.
    const tab = skinTabs.find(({ firstType }) => firstType === auxType);
    if (tab) SN.DLM(LocalMsg_SKINSUIT_Skip, { tabType: tab.id, skinId, auxType });
    else if (LINES_WITH_SKIN_PANEL.includes(auxType)) openPanel(Panel_AuxSkinUI, { auxType, skinIdSel: skinId });
  }

  private dressAll(): void {
    const active = this.skinInfo;
    if (!active.length) return SN.AMTK('onekey_change_gongming_skin_change_fail_tip');
    // Sent once at the end of the loop for all, and passed along as the callback for role skins so
    // that listeners hear of those again.
    const dressed = (): void => SN.DLM(LocalMsg_SKINSUIT_GongmingDressed);
    for (const [skinId, firstType] of active) {
      const [request, params] = skinLine(firstType).wear(skinId);
      // Each active piece gets its own request, even one that is already worn. Growth line pieces
      // pass no callback.
      NetMsgHdlr.ins().requestMsg(request, params, SkinUtil.isRoleSkin(firstType) ? dressed : null);
    }
    // Says that the requests are out; the replies are not awaited.
    SN.AMTK('onekey_change_gongming_skin_change_tip');
    dressed();
  }
}

/** A text with one ideograph a line; Latin words stay together. */
export function verticalText(text: string): string {
  // Splits by code point, so a sign made of two UTF-16 units is not torn apart.
  const signs = Array.from(text);
  // A break goes between two signs when at least one of them is an ideograph. For 云X2 the pair 云X
  // breaks and X2 does not, which gives 云 on one line and X2 on the next. The test on i keeps the
  // first sign free of a leading break.
  const breaksBefore = (i: number): boolean => i > 0 && IDEOGRAPH.test(signs[i - 1] + signs[i]);
  return signs.map((sign, i) => (breaksBefore(i) ? `\n${sign}` : sign)).join('');
}
