/*
 * Lets the player spend two spare pieces to try to raise the quality of the piece worn on one
 * part. Materials arrive as ids in a local message, are kept as list entries, and are sent with
 * the request by up. The outcome isn't read from the answer: tellOutcome compares the piece before
 * the try with the one worn now. Since refresh and the granted callback both call it, the order in
 * which push and answer arrive doesn't matter.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import type { BgComp } from '../../boot/ui/BgComp';
import { draw, drawQuality } from '../../common/item/cellParts';
import type { EquipEntry } from '../../bag/BagEquipItem_IR';
import type { ItemCell } from '../../common/item/ItemCell';
import { openPanel } from '../../common/openPanel';
import { LocalMsg_AUXEQUIP_OneKeyAdd } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Panel_ChooseAuxEquipUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';
import { type Equipment, EquipmentBag } from '../../role/equip/EquipmentBag';
import { AuxEquipUpCfg } from './AuxEquipUpCfg';
import { AuxEquipUpMgr } from './AuxEquipUpMgr';
import { AuxEquipUpUtil } from './AuxEquipUpUtil';
import { AuxMgr } from './AuxMgr';
import { ChangeAuxEquipItem_IR } from './ChangeAuxEquipItem_IR';

/** Raises the quality of a worn piece with two others of its kind; it may fail. */
export class AuxEquipUpUI extends PanelUILayer<{ auxType: number; part: number }> {
  readonly pskinName = 'auxEquipUpUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_EQUIPMENT_onEquipmentCreate,
    Net.NetMsg_EQUIPMENT_onEquipmentDelete,
    Net.NetMsg_AUX_onAuxInfoNty,
  ];
  declare bgComp?: BgComp;
  declare itemComp: ItemCell;
  declare colorImg: Image;
  declare nameLabel: Label;
  declare curLabel: Label;
  declare curRatioLabel: Label;
  declare nextGrp: Group;
  declare nextLabel: Label;
  declare nextRatioLabel: Label;
  declare maxLvLabel: Label;
  /** Materials, chance and buttons. */
  declare upGrp: Group;
  declare materialScroller: Scroller;
  declare tipLabel: Label;
  declare rateLabel: Label;
  declare chooseBtn: Button;
  declare upBtn: Button;
  private readonly materials = new ArrayCollection<EquipEntry>();
  /** The piece before a try that was granted and whose outcome has not come yet. */
  private tried?: Equipment;

  /**
   * Looked up again on every read, so it follows the manager's state. Methods that need one steady
   * piece copy it into a local first.
   */
  private get piece(): Equipment | null {
    return AuxMgr.ins().getMgr(this.data.auxType).getEquipedByType(this.data.part);
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.chooseBtn, () => this.choose());
    this.bindTap(this.upBtn, () => this.up());
    this.bindList(this.materialScroller, {
      dp: this.materials,
      ir: ChangeAuxEquipItem_IR,
      irsn: 'change_auxequip_item',
      layout: new HorizontalLayout({ gap: 24 }),
    });
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_AUXEQUIP_OneKeyAdd, ({ ids }) => this.setMaterials(ids));
  }

  /**
   * Vanished materials are dropped first because refreshLevels decides from the remaining number
   * whether the tip is shown.
   */
  protected override refresh(): void {
    const { piece } = this;
    this.dropGoneMaterials();
    this.tellOutcome();
    this.itemComp.visible = !!piece;
    this.colorImg.visible = AuxEquipUpUtil.isColor(piece);
    if (piece) this.showPiece(piece);
    this.refreshLevels(piece);
  }
  private refreshLevels(piece: Equipment | null): void {
    const cfg = AuxEquipUpCfg.ins();
    // A missing piece, or one without the extra value, counts as level 1.
    const lv = AuxEquipUpUtil.getUpLv(piece);
    const isTop = lv >= cfg.getMaxLv();
    this.curLabel.text = cfg.getDesc(lv);
    this.curRatioLabel.text = `+${cfg.getRate(lv)}%`;
    this.nextLabel.text = cfg.getDesc(lv + 1);
    this.nextRatioLabel.text = `+${cfg.getRate(lv + 1)}%`;
    // At the top level there is nothing to raise to, so the next level's texts, materials and
    // buttons are hidden and maxLvLabel takes their place.
    this.nextGrp.visible = this.upGrp.visible = !isTop;
    this.maxLvLabel.visible = isTop;
    this.tipLabel.text = StrUtil.ins().getParamStr('need_up_materia_two', cfg.getDesc(lv));
    // The hint gives way as soon as one material is in, but its text stays set because up shows it
    // as the message when there are too few.
    this.tipLabel.visible = !this.materials.length;
    // failures raise the chance, which the piece then remembers
    this.rateLabel.text = `${Math.min(AuxEquipUpUtil.getSuccessRate(piece) || cfg.getSuccessRate(lv, 0), 100)}%`;
  }
  private showPiece({ itemId, quality, lv }: Equipment): void {
    const cfg = AuxMgr.ins().getCfg(this.data.auxType);
    draw(this.itemComp, { icon: cfg.getEquipmentIconUrl(itemId) });
    drawQuality(this.itemComp, quality);
    this.nameLabel.text = cfg.getEquipmentName(itemId) + (lv ? `+${lv}` : '');
    this.nameLabel.textColor = cfg.getQualityColorLCBG(quality);
  }

  private choose(): void {
    // Clears the shared selection, so choosing starts afresh and not from the picks of an earlier
    // visit.
    AuxEquipUpMgr.ins().reset();
    if (this.piece) openPanel(Panel_ChooseAuxEquipUI, this.piece);
  }
  /** A chosen material can vanish: the client smelts spare pieces by itself. */
  private dropGoneMaterials(): void {
    const held = this.materials.source.filter(({ equipment }) => EquipmentBag.ins().getById(equipment.id));
    // The source is replaced just when something was dropped, which spares the list a rebuild on
    // ordinary redraws.
    if (held.length < this.materials.length) this.materials.source = held;
  }
  /**
   * Ids whose piece is no longer in the bag are skipped: a null lookup becomes an empty array,
   * which flatMap removes.
   */
  private setMaterials(ids: readonly number[]): void {
    const pieces = ids.flatMap((id) => EquipmentBag.ins().getById(id) ?? []);
    this.materials.source = pieces.map((equipment) => ({ type: equipment.equipSrc, equipment }));
    this.refresh();
  }
  private up(): void {
    const { piece } = this;
    // The ids must be copied before the list is emptied below, since both the request and the
    // restoring after a refusal need them.
    const ids = this.materials.source.map(({ equipment }) => equipment.id);
    if (!piece) return;
    if (ids.length < AuxEquipUpMgr.NEEDED) return SN.AMT(this.tipLabel.text);
    this.setMaterials([]); // used up
    const granted = (): void => {
      this.tried = piece;
      this.tellOutcome();
    };
    // If the request is refused, the same ids are put back, less any pieces gone from the bag by
    // then.
    this.requestMsg(Net.NetMsg_AUX_AuxEquipShengpin, { auxType: this.data.auxType, idx: this.data.part, ids }, granted, () => this.setMaterials(ids));
  }
  /** The piece comes with a push, before the answer or after it; after a failure it is likelier to rise. */
  private tellOutcome(): void {
    const { tried, piece } = this;
    // The comparison is by object identity, so an update has to bring a new Equipment object to be
    // noticed. If the answer comes first, piece is still tried and the method waits for a later
    // refresh. If the push came first, the granted callback finds the new piece at once.
    if (!tried || !piece || piece === tried) return;
    // Forgotten before the message is shown, so later redraws don't announce the same try again.
    this.tried = undefined;
    // Going from level 2 to 3 reports success; a new piece still at level 2 reports failure.
    SN.AMTK(AuxEquipUpUtil.getUpLv(piece) > AuxEquipUpUtil.getUpLv(tried) ? 'aux_equip_up_succ' : 'aux_equip_up_fail');
  }
}
