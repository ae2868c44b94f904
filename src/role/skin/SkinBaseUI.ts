import { PanelUILayer } from '../../app/PanelUILayer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import * as CommonUtil from '../../common/CommonUtil';
import { showHeld } from '../../common/growth/showHeld';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import { McCompGrp } from '../../common/McCompGrp';
import { IconStrip } from '../../common/lists/IconStrip';
import * as UIUtil from '../../common/UIUtil';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxType_footprint, AuxType_mount, AuxType_role } from '../../ids/auxTypes';
import * as Net from '../../ids/netMessages';
import { Panel_AuxDetailSkinUI, Panel_FootprintPreviewUI } from '../../ids/panels';
import type { Button, Group, Label, List, Scroller } from '../../platform/ui/controls';
import { ShopUtil } from '../../shop/base/ShopUtil';
import type { FcCell } from '../FcCell';
import { RoleMgr } from '../RoleMgr';
import { SkinItem_IR2, type SkinItemData } from './SkinItem_IR2';
import { type Call, skinLine, skinLook } from './SkinLine';
import { SkinUtil } from './SkinUtil';

/** The skins of one type: to look at, activate, wear and raise. */
export class SkinBaseUI extends PanelUILayer<{ firstType: number; skinIdSel?: number }> {
  readonly pskinName: string = 'skinBaseUISkin';
  declare titleLabel?: Label;
  declare totalFcTitleLabel: Label;
  declare totalFcLabel: Label;
  declare actCntTitleLabel: Label;
  declare actCntLabel: Label;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lvLabel?: Label;
  declare fcComp: FcCell;
  declare timeLabel: Label;
  declare itemComp: ItemCell;
  declare costLabel: Label;
  declare srcLabel: Label;
  declare activeBtn: Button;
  declare huanhuaBtn: Button;
  declare cancelHuanhuaBtn: Button;
  declare upBtn: Button;
  declare detailBtn: Button;
  declare previewBtn?: Button;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare skinScroller: Scroller;
  declare skinList: List<SkinItemData>;
  protected readonly line = skinLine(this.data.firstType);
  protected skinIdSel = -1;
  private strip!: IconStrip<SkinItemData>;
  private readonly figure = new McCompGrp(RoleMgr.ins().getProfession());

  static toSkinScrollerItemData(firstType: number, id: number, sel: boolean): SkinItemData {
    return { firstType, id, sel };
  }

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.strip.scrollTo(this.skinIdSel);
  }
  protected override initCommon(): void {
    this.initTitles();
    this.initList();
    this.initDetail();
    this.figure.standIn(this.mcGrp);
  }
  private initTitles(): void {
    const word = SkinUtil.skinType2Str(this.line.firstType);
    const name = SN.GS(word);
    if (this.titleLabel) this.titleLabel.text = UIUtil.getTitleStr(word);
    this.totalFcTitleLabel.text = SN.GS('role_skin_total_fc').replace('FIRSTTYPE', () => name);
    this.actCntTitleLabel.text = SN.GS('role_skin_act_cnt').replace('FIRSTTYPE', () => name);
  }
  private initList(): void {
    this.strip = new IconStrip(this, {
      scroller: this.skinScroller,
      list: this.skinList,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: SkinItem_IR2,
      irsn: 'skin_item01',
      gap: 6,
      item: (id, sel) => SkinBaseUI.toSkinScrollerItemData(this.line.firstType, id, sel),
      picked: (id) => this.selSkin(id),
    });
    this.skinIdSel = this.data.skinIdSel || (this.line.sorted()[0] ?? -1);
  }
  private initDetail(): void {
    this.bindTap(this.activeBtn, () => this.activate());
    this.bindTap(this.huanhuaBtn, () => this.call(this.line.wear(this.skinIdSel)));
    this.bindTap(this.cancelHuanhuaBtn, () => this.call(this.line.takeOff()));
    this.bindTap(this.upBtn, () => this.raise());
    this.bindTap(this.detailBtn, () => this.openDetail());
    this.bindTap(this.previewBtn, () => UILayerMgr.ins().loadUILayer(Panel_FootprintPreviewUI, { skinId: this.skinIdSel }));
    if (this.previewBtn) this.previewBtn.visible = this.line.firstType === AuxType_footprint;
    this.itemComp.aett(() => UIUtil.loadCommonItemTip(this.itemId));
    UIUtil.underline(this.srcLabel);
    this.bindTap(this.srcLabel, () => ShopUtil.openItemSrcOrBuyUI(this.itemId));
    for (const button of [this.activeBtn, this.upBtn]) this.addDotImg(button);
  }
  protected override regNetMsgHdlrs(): void {
    const changes = [Net.NetMsg_SKIN_onSkinInfoNty, Net.NetMsg_SKIN_ActiveSkin, Net.NetMsg_SKIN_huanhuaSkin, Net.NetMsg_AUX_AuxSkinUpgrade];
    for (const id of [...changes, Net.NetMsg_BAG_onItemChange]) this.addNetMsgHdlr(id, () => this.refresh());
  }

  protected override refresh(): void {
    this.strip.show(this.line.sorted(), this.skinIdSel);
    this.totalFcLabel.text = UIUtil.getFcValueStr(this.line.getTotalFc());
    this.actCntLabel.text = String(this.line.activeCount);
    this.refreshDetailGrp();
  }
  selSkin(skinId: number): void {
    this.skinIdSel = skinId;
    this.refresh();
  }

  private refreshDetailGrp(): void {
    const { line, skinIdSel: skinId } = this;
    const [active, worn] = [line.isActive(skinId), line.isWorn(skinId)];
    this.nameLabel.text = line.cfg.getSkinName(skinId);
    if (this.lvLabel) this.lvLabel.text = active && line.cfg.getSkinUpgradeMaxLv() > 1 ? `Lv.${line.getLv(skinId)}` : '';
    UIUtil.setFcComp(this.fcComp, line.getFc(skinId));
    this.figure.refresh(this.looks());
    this.activeBtn.visible = !active;
    this.huanhuaBtn.visible = active && !worn;
    this.cancelHuanhuaBtn.visible = worn;
    this.upBtn.visible = line.rises(skinId);
    this.switchDotImg(this.activeBtn, line.canActivate(skinId));
    this.switchDotImg(this.upBtn, line.canRaise(skinId));
    this.refreshCost();
    this.countdown(this.timeLabel, () => line.getEndTime(skinId), CommonUtil.toDayTimeStr);
  }
  /** The skin on the role; a fashion rides the role's own mount. */
  protected looks(): CommonUtil.Looks {
    return {
      [AuxType_role]: RoleMgr.ins().getProfession(),
      [AuxType_mount]: AuxMgr.ins().getMgr(AuxType_mount).calcCompSkinId(),
      [this.line.firstType]: skinLook(this.skinIdSel),
    };
  }
  private get itemId(): number {
    return this.line.cfg.getSkinItemId(this.skinIdSel);
  }
  /** Of the activation or of the next level; a skin that is finished costs nothing. */
  private refreshCost(): void {
    const { line, skinIdSel: skinId } = this;
    UIUtil.initRewardItem1(this.itemComp, this.itemId, 1);
    this.costLabel.visible = !line.isActive(skinId) || line.rises(skinId);
    showHeld(this.costLabel, line.held(skinId), line.nextCost(skinId));
    this.srcLabel.text = BagCfg.ins().getSourceDesc1(this.itemId);
  }

  /** A new skin is put on at once. */
  private activate(): void {
    const skinId = this.skinIdSel;
    if (!this.line.held(skinId)) return SN.AMTK('bag_item_not_enough');
    this.call(this.line.activate(skinId), () => this.call(this.line.wear(skinId)));
  }
  private raise(): void {
    const missing = this.line.nextCost(this.skinIdSel) - this.line.held(this.skinIdSel);
    if (missing > 0) ShopUtil.openItemSrcOrBuyUI(this.itemId, missing);
    else this.call(this.line.raise(this.skinIdSel));
  }
  private call([request, params]: Call, done?: () => void): void {
    this.requestMsg(request, params, () => {
      this.refresh();
      done?.();
    });
  }
  private openDetail(): void {
    UILayerMgr.ins().loadUILayer(Panel_AuxDetailSkinUI, { auxType: this.line.firstType, skinIdSel: this.skinIdSel });
  }
}
