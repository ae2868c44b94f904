import { PanelUILayer } from '../app/PanelUILayer';
import type { BgComp } from '../boot/ui/BgComp';
import { SN } from '../boot/SN';
import { Badge } from '../ids/badges';
import * as Net from '../ids/netMessages';
import { Panel_EquipSmelt, Panel_ExpandEquipCapUI } from '../ids/panels';
import { ArrayCollection, type Button, type Group, type Label, type Scroller } from '../platform/ui/controls';
import { TileLayout } from '../platform/ui/layouts';
import { EquipMgr } from '../role/equip/EquipMgr';
import { RoleMgr } from '../role/RoleMgr';
import { initTabStrip } from '../common/lists/tabStrip';
import { openPanel } from '../common/openPanel';
import { bagTabs, Tab_Equip, Tab_Item, tabNumbers } from './bagTabs';

/** The badges of the item tab: a roast, and items of partners or xingjun that can be broken down. */
const ITEM_DOTS = [Badge.BagRoast, Badge.BagPartnerDecompose, Badge.BagXingjunDecompose];
const FIVE_COLUMNS = { requestedColumnCount: 5, horizontalGap: 27, verticalGap: 5, paddingTop: 2, paddingLeft: 13, paddingRight: 13 };

/** All that the player holds and does not wear. */
export class BagUI extends PanelUILayer<{ tabType?: number } | void> {
  readonly pskinName = 'bagUISkin';
  declare bgComp?: BgComp;
  declare btnScroller: Scroller;
  declare btnGrp: Group;
  declare nextBtn: Button;
  declare equipBtn: Button;
  declare itemBtn: Button;
  declare xiantongBtn: Button;
  declare minggeBtn: Button;
  declare gemBtn: Button;
  declare equipGrp: Group;
  declare itemGrp: Group;
  declare xiantongGrp: Group;
  declare minggeGrp: Group;
  declare gemGrp: Group;
  declare equipScroller: Scroller;
  declare itemScroller: Scroller;
  declare xiantongScroller: Scroller;
  declare minggeScroller: Scroller;
  declare gemScroller: Scroller;
  declare emptyLabel?: Label;
  declare capacityLabel?: Label;
  declare capacityBtn: Button;
  declare ronglianBtn: Button;
  /** By tab number. */
  private readonly records: Record<number, ArrayCollection> = {};
  private tabType = this.data?.tabType ?? Tab_Item;
  protected override readonly redrawsOn = [
    Net.NetMsg_BAG_onItemChange,
    Net.NetMsg_EQUIPMENT_onEquipmentCreate,
    Net.NetMsg_EQUIPMENT_onEquipmentDelete,
    Net.NetMsg_MINGGE_onMinggeBagNty,
    Net.NetMsg_PETNEIDAN_onPetExcNeidanInsetNty,
  ];

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    for (const tab of tabNumbers) this.bindTap(this[`${bagTabs[tab].name}Btn`], () => this.selTab(tab));
    this.bindTap(this.capacityBtn, () => this.expand());
    this.bindPanel(this.ronglianBtn, Panel_EquipSmelt);
    this.addDotImg(this.ronglianBtn);
    initTabStrip(this);
    for (const tab of tabNumbers) this.initScroller(tab);
  }
  private initScroller(tab: number): void {
    const { name, irsn, ir } = bagTabs[tab];
    const dp = (this.records[tab] = new ArrayCollection());
    this.bindList(this[`${name}Scroller`], { dp, ir, irsn, layout: new TileLayout(FIVE_COLUMNS) });
  }

  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_expandEquipmentCapacity, () => this.refreshEquipmentCapacity());
  }
  protected override regDots(): void {
    for (const dotType of ITEM_DOTS) this.regDot(dotType, this.itemBtn);
  }
  protected override onDotChange(dotType: number): void {
    super.onDotChange(dotType);
    if (dotType === Badge.BagSmelt) this.refreshSmeltDot();
  }

  protected override refresh(): void {
    this.refreshTabBtn();
    this.refreshTab();
  }
  selTab(tabType: number): void {
    this.tabType = tabType;
    this.refresh();
  }
  private refreshTabBtn(): void {
    for (const tab of tabNumbers) this[`${bagTabs[tab].name}Btn`].enabled = tab !== this.tabType;
  }
  private refreshTab(): void {
    for (const tab of tabNumbers) this[`${bagTabs[tab].name}Grp`].visible = tab === this.tabType;
    const records = bagTabs[this.tabType].records();
    this.records[this.tabType].source = records;
    if (this.emptyLabel) this.emptyLabel.visible = !records.length;
    this.refreshSmeltDot();
    if (this.tabType === Tab_Equip) this.refreshEquipmentCapacity();
  }
  private refreshSmeltDot(): void {
    this.switchDotImg(this.ronglianBtn, this.tabType === Tab_Equip && this.isDotActive(Badge.BagSmelt, true));
  }
  private refreshEquipmentCapacity(): void {
    if (this.capacityLabel) this.capacityLabel.text = `${EquipMgr.ins().getEquipmentCount()}/${RoleMgr.ins().getEquipmentCapacity()}`;
  }

  private expand(): void {
    if (RoleMgr.ins().getEquipmentCapacity() >= RoleMgr.MAX_EQUIPMENT_CAPACITY) SN.AMTK('role_max_equip_cap');
    else openPanel(Panel_ExpandEquipCapUI);
  }
}
