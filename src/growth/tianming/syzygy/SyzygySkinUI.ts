/*
 * Lets the player look through the skins of one beast, activate them and wear one. The selected
 * skin id is the centre: cost, buttons, skill and attributes are all derived from it at each
 * refresh. Taps on the buttons just send requests; the panel changes when the server's push has
 * updated the manager. The cell of the skill opens its tip with the id and kind that the last
 * refresh stored.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { bindActivation, showActivation } from '../../../common/growth/activation';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import { picture } from '../../../common/picture';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { setFcComp } from '../../../common/uiFormat';
import * as Net from '../../../ids/netMessages';
import { Panel_SyzygySkinSkillTipUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import type { Aux2SkillCell } from '../../aux2/Aux2SkillCell';
import { Frame_Orange, Type_Active, Type_Passive } from './skillCells';
import { type Cost, SyzygyCfg } from './SyzygyCfg';
import { SyzygyMgr } from './SyzygyMgr';
import { SyzygySkinItem_IR } from './SyzygySkinItem_IR';

/** The skins of a beast: each adds attributes and perhaps a skill, and one of all can be worn. */
export class SyzygySkinUI extends PanelUILayer<{ hetiId: number }> {
  readonly pskinName = 'syzygySkinUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_SYZYGY_onHetiNty];
  declare bgComp?: BgComp;
  declare skinScroller: Scroller;
  declare inactImg: Image;
  declare zskillComp: Aux2SkillCell;
  declare attrLabelList: Parts<Label, 4, 0>;
  declare fcComp: FcCell;
  declare costGrp: Group;
  declare itemComp: ItemCell;
  declare itemNameLabel: Label;
  declare srcLabel: Label;
  declare activeBtn: Button;
  declare dressBtn: Button;
  declare totalFcLabel: Label;
  declare skinNumLabel: Label;
  /**
   * Must stay above skinIdSel: initializers run in order, and that one already needs the beast.
   */
  private readonly hetiId = this.data.hetiId;
  private readonly skinList = new ArrayCollection<SyzygySkinItem_IR['data']>();
  /**
   * The first skin of the beast, or 0 if it has none.
   */
  private skinIdSel = SyzygyCfg.ins().getBeastSkinIdsById(this.hetiId)[0] ?? 0;
  /** What the cell of the skill shows. */
  private skillId = 0;
  private isZhudong = false;

  /**
   * Read anew at each use, so it follows the selection. Its first element is the item id.
   */
  private get cost(): Cost {
    return SyzygyCfg.ins().getSkinActiveCostBySkinId(this.skinIdSel);
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.skinScroller, { dp: this.skinList, ir: SyzygySkinItem_IR, irsn: 'syzygySkin_item', picked: ({ id }) => this.select(id) });
    // Passed as a function because the selection, and with it the item, can change after binding.
    bindActivation(this, () => this.cost[0]);
    this.bindTap(this.activeBtn, () => this.requestOnce(Net.NetMsg_SYZYGY_HetiSkinActivate, { skinId: this.skinIdSel }));
    this.bindTap(this.dressBtn, () => this.requestMsg(Net.NetMsg_SYZYGY_HetiSkinChange, { skinId: this.skinIdSel }));
    this.bindTap(this.zskillComp, () => this.openSkillTip());
    this.addDotImg(this.activeBtn);
  }
  private openSkillTip(): void {
    const { hetiId, skillId, isZhudong } = this;
    openPanel(Panel_SyzygySkinSkillTipUI, { hetiId, skillId, isZhudong, isSkin: true });
  }
  protected override regNetMsgHdlrs(): void {
    // A change in the bag is not covered by redrawsOn. Items other than the one the selected skin
    // costs are ignored.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => itemId === this.cost[0] && this.refresh());
  }
  /**
   * Cells ask for their dots while drawing, so new rows are enough; the rest of the panel does not
   * depend on dots.
   */
  protected override onDotsChanged(): void {
    this.refreshList();
  }
  private select(skinId: number): void {
    this.skinIdSel = skinId;
    this.refresh();
  }

  /**
   * Selection, pushes and bag changes all end here, so it must set every part again without
   * relying on what was shown before.
   */
  protected override refresh(): void {
    const cfg = SyzygyCfg.ins();
    const mgr = SyzygyMgr.ins();
    const { skinIdSel } = this;
    const active = mgr.isSkinActiveBySkinId(skinIdSel);
    this.refreshList();
    const enough = showActivation(this, this.cost);
    this.switchDotImg(this.activeBtn, enough);
    // An inactive skin shows its cost and the activate button, an active one that is not worn
    // shows the dress button, and the worn one shows neither. Selection 0 hides the activation
    // parts.
    show(!active && skinIdSel > 0, this.inactImg, this.costGrp, this.activeBtn);
    show(active && !mgr.isHuanhuaBySkinId(skinIdSel), this.dressBtn);
    this.refreshSkill();
    const attrs = cfg.getSkinAttrsBySkinId(skinIdSel);
    fillAttrs(this.attrLabelList, attrs, { sep: '+', colour: GREEN_COLOR1_STR });
    setFcComp(this.fcComp, fcOfEach(attrs));
    // Total and count cover the active skins of all beasts, not just those of the beast on show.
    const owned = mgr.getActiveSkinIds();
    this.totalFcLabel.text = String(fcOfEach(owned.flatMap((skinId) => cfg.getSkinAttrsBySkinId(skinId))));
    this.skinNumLabel.text = String(owned.length);
  }
  private refreshList(): void {
    const { hetiId, skinIdSel } = this;
    const ids = SyzygyCfg.ins().getBeastSkinIdsById(hetiId);
    // Fresh row objects carry the selection mark, so calling this after skinIdSel has changed
    // moves the mark.
    this.skinList.source = ids.map((id) => ({ id, hetiId, sel: id === skinIdSel }));
  }
  /** The passive skill comes before the active one. */
  private refreshSkill(): void {
    const cfg = SyzygyCfg.ins();
    const passive = cfg.getSkinSkillIdBySkinId(this.skinIdSel);
    const active = cfg.getSkinZhudongSkillIdBySkinId(this.skinIdSel);
    // With passive 3 and active 7 the cell shows 3 as passive, and 7 has no place here. With 0 and
    // 7 it shows 7 as active; with 0 and 0 the cell is hidden.
    this.skillId = passive || active;
    this.isZhudong = !passive && active > 0;
    show(this.skillId > 0, this.zskillComp);
    const icon = this.isZhudong ? cfg.getSkinZhudongSkillIcon(active) : cfg.getSkinZSkillIcon(passive);
    this.zskillComp.showSkill({ icon: picture('skill', icon), frame: Frame_Orange, type: this.isZhudong ? Type_Active : Type_Passive });
  }
}
