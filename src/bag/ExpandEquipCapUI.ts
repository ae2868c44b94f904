import { PanelUILayer } from '../app/PanelUILayer';
import type { BgComp } from '../boot/ui/BgComp';
import { SN } from '../boot/SN';
import { NetMsg_PLAYER_expandEquipmentCapacity } from '../ids/netMessages';
import type { Button, Label } from '../platform/ui/controls';
import { RoleMgr } from '../role/RoleMgr';
import { payGold } from '../shop/pay';

const MIN_CAPACITY = 5;
const DELTA_CAPACITY = 5;

/** More room for equipment, for gold. */
export class ExpandEquipCapUI extends PanelUILayer {
  readonly pskinName = 'expandEquipCapUISkin';
  declare bgComp?: BgComp;
  declare addBtn: Button;
  declare delBtn: Button;
  declare capacityLabel: Label;
  declare goldLabel: Label;
  declare confirmBtn: Button;
  declare cancelBtn: Button;
  /** Slots to buy. */
  private capacity = MIN_CAPACITY;

  private get cost(): number {
    return this.capacity * RoleMgr.EXPAND_EQUIPMENT_CAPACITY_COST;
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.addBtn, () => this.setCapacity(Math.min(this.capacity + DELTA_CAPACITY, this.room)));
    this.bindTap(this.delBtn, () => this.setCapacity(Math.max(this.capacity - DELTA_CAPACITY, MIN_CAPACITY)));
    this.bindTap(this.confirmBtn, () => this.buy());
  }
  /** What has been bought leaves less to buy. */
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_PLAYER_expandEquipmentCapacity, () => this.setCapacity(Math.min(this.capacity, this.room)));
  }
  private get room(): number {
    return RoleMgr.MAX_EQUIPMENT_CAPACITY - RoleMgr.ins().getEquipmentCapacity();
  }
  private setCapacity(capacity: number): void {
    this.capacity = capacity;
    this.refresh();
  }
  protected override refresh(): void {
    this.capacityLabel.text = String(this.capacity);
    this.goldLabel.text = String(this.cost);
  }
  private buy(): void {
    if (!this.capacity) return SN.AMTK('role_max_equip_cap');
    payGold(this.cost, () => this.requestOnce(NetMsg_PLAYER_expandEquipmentCapacity, { capacity: this.capacity }, undefined, 'capacity'));
  }
}
