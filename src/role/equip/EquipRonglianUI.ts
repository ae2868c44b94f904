/*
 * Shows up to nine pieces in the furnace and asks the server to smelt them. What lies there is
 * either the list offered by EquipMgr or the player's own picks, which arrive by a local message
 * from the selection panel; arePicked tells the two apart. Both go through fill(), which keeps the
 * real pieces for the request and pads the shown places. Deleted pieces and an answered smelting
 * bring the content up to date again.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { tapMeans } from '../../boot/tapMeans';
import type { BgComp } from '../../boot/ui/BgComp';
import { flash } from '../../common/growth/flash';
import { openPanel } from '../../common/openPanel';
import { LocalMsg_EQUIP_RonglianSelConfirm } from '../../ids/localMessages';
import { NetMsg_EQUIP_AutoRonglian, NetMsg_EQUIPMENT_onEquipmentCreate, NetMsg_EQUIPMENT_onEquipmentDelete } from '../../ids/netMessages';
import { Panel_EquipRonglianSelUI } from '../../ids/panels';
import { Privilege_AutoSmelt } from '../../ids/privileges';
import { Ev_Change } from '../../platform/events';
import { ArrayCollection, type Button, type CheckBox, type Group, type Label, type List } from '../../platform/ui/controls';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { RoleMgr } from '../RoleMgr';
import type { Equipment } from './EquipmentBag';
import { EquipMgr } from './EquipMgr';
import { EquipRonglianItem01_IR } from './EquipRonglianItem01_IR';
import { EquipUtil } from './EquipUtil';

const FIRE = 'UI_140';

/** The furnace: pieces that nobody needs lie in it already, and the player may pick others. */
export class EquipRonglianUI extends PanelUILayer {
  readonly pskinName = 'equipRonglianUISkin';
  declare bgComp?: BgComp;
  declare equipList: List<Equipment | null>;
  declare fireGrp: Group;
  declare capacityLabel: Label;
  declare autoCheck: CheckBox;
  declare selBtn: Button;
  declare ronglianBtn: Button;
  private pieces: readonly Equipment[] = [];
  /** By the player; otherwise they are what nobody needs. */
  private arePicked = false;
  private readonly places = new ArrayCollection<Equipment | null>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.selBtn, () => this.pick());
    this.bindTap(this.ronglianBtn, () => this.smelt());
    this.bindList(this.equipList, { dp: this.places, ir: EquipRonglianItem01_IR, irsn: 'equip_ronglianitem01', picked: () => this.pick() });
    this.autoCheck.selected = EquipMgr.ins().getAutoRonglianFlag();
    this.autoCheck.on(Ev_Change, () => this.setAuto(this.autoCheck.selected));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_EQUIPMENT_onEquipmentCreate, () => this.refreshCapacity());
    // smelted here, or by an automatic smelting that a new piece has started
    this.addNetMsgHdlr(NetMsg_EQUIPMENT_onEquipmentDelete, () => {
      if (!this.arePicked) return this.refresh();
      // Picks outlive a deletion as long as their piece exists. Of three picks with one deleted,
      // the other two stay, in the same order.
      this.fill(this.pieces.filter(({ id }) => EquipMgr.ins().getEquipmentById(id)));
      this.refreshCapacity();
    });
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_EQUIP_RonglianSelConfirm, ({ ids }) => {
      // From now on a deletion only thins out the picks, instead of bringing back the offered
      // list.
      this.arePicked = true;
      tapMeans(this.ronglianBtn, 'picked');
      // An id that no longer has a piece yields an empty array here and so drops out.
      this.fill(ids.flatMap((id) => EquipMgr.ins().getEquipmentById(id) ?? []));
    });
  }

  protected override refresh(): void {
    this.arePicked = false;
    tapMeans(this.ronglianBtn, 'offered'); // among them may be what the player has just left out
    this.fill(EquipMgr.ins().getRonglianList(EquipUtil.RONGLIAN_MIN));
    this.refreshCapacity();
  }
  private fill(pieces: readonly Equipment[]): void {
    this.pieces = pieces;
    // The list has 9 entries however few pieces there are: 4 pieces are followed by 5 nulls, drawn
    // as free places. Smelting reads the unpadded pieces, so no null reaches the request.
    this.places.source = Array.from({ length: EquipUtil.RONGLIAN_MIN }, (_, i) => pieces[i] ?? null);
  }
  private refreshCapacity(): void {
    this.capacityLabel.text = `${EquipMgr.ins().getEquipmentCount()}/${RoleMgr.ins().getEquipmentCapacity()}`;
  }

  private pick(): void {
    openPanel(Panel_EquipRonglianSelUI);
  }
  private smelt(): void {
    if (!this.pieces.length) return SN.AMTK('equip_ronglian_none');
    const smelted = (): void => {
      flash(this.fireGrp, FIRE);
      // Ends the player's own choice and loads the next offered pieces.
      this.refresh();
    };
    const ids = this.pieces.map(({ id }) => id);
    this.requestOnce(NetMsg_EQUIP_AutoRonglian, { ids }, smelted, 'pieces', () => this.refresh());
  }
  private setAuto(on: boolean): void {
    const allowed = VipUtil.hasPrivilege(Privilege_AutoSmelt);
    // Switching off needs no privilege. Switching on without it stores nothing: the box is cleared
    // again and a message names the VIP level that unlocks it.
    if (allowed || !on) return EquipMgr.ins().setAutoRonglianFlag(on);
    this.autoCheck.selected = false;
    const vip = VipUtil.getPrivilegeUnlockVip(Privilege_AutoSmelt);
    SN.AMT(SN.GS('equip_auto_ronglian_vip').replace('LV', String(vip)));
  }
}
