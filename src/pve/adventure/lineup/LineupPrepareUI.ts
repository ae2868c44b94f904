/*
 * Edits an unsaved line-up of one kind of units. Taps on slots and rows change only the ids in the
 * manager, and the `displayChange` sent after each change brings the panel back to `refresh`.
 * `save` sends these ids and closes the panel through the request's callback. Closing sets the ids
 * back to the saved units, so unsaved changes are lost.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { NetMsg_AUX2_onAux2InstanceInfoNty } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type List, type Parts } from '../../../platform/ui/controls';
import { candidatesOf, groupSize } from './groups';
import type { LineupPrepareItem_IR } from './LineupPrepareItem_IR';
import type { LineupRun } from './LineupRun';
import type { UnitCell } from './UnitCell';
import { emptySlot } from './unitSlots';

/** Chooses who of a kind goes along. A tap on a place empties it. */
export abstract class LineupPrepareUI extends PanelUILayer<{ gameObjectType: number }> {
  declare bgComp: BgComp;
  declare unitCompList: Parts<UnitCell>;
  declare unitList: List;
  declare noUnitLabel: Label;
  declare saveBtn: Button;
  protected abstract readonly run: LineupRun;
  protected abstract readonly row: new () => LineupPrepareItem_IR;
  private readonly rows = new ArrayCollection<{ typeId: number; gameObjectType: number }>();
  /**
   * Read once while the panel is built, so the base class must have set `data` by then. The kind
   * stays the same for the panel's life.
   */
  private readonly type = this.data.gameObjectType;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.saveBtn, () => this.save());
    this.bindList(this.unitList, { dp: this.rows, ir: this.row, irsn: 'lineup_unititem' });
    // Each slot is bound once with its place, whether or not somebody stands there; `remove`
    // ignores the empty ones.
    this.unitCompList.forEach((slot, i) => this.bindTap(slot, () => this.remove(i)));
    // The reset copies the units the manager holds at that moment.
    this.onClose(() => this.run.mgr().resetDisplayTeamIds());
  }
  /**
   * Read anew each time, because the manager replaces the list on a change and doesn't alter it.
   */
  private get placed(): readonly number[] {
    return this.run.mgr().getDisplayUnitInfosByType(this.type);
  }
  private remove(place: number): void {
    if (this.placed[place] === undefined) return;
    // The units behind move up: taking place 1 from [7, 8, 9] leaves [7, 9], so 9 now stands on
    // place 1.
    this.run.mgr().delDisplayTeamId(this.type, this.placed[place]);
    SN.DLM(this.run.displayChange);
  }
  private save(): void {
    // The ids are copied, so the request doesn't share the manager's list.
    this.requestMsg(this.run.saveRequest, { unitIds: [...this.placed], unitType: this.type }, () => this.close());
  }

  protected override refresh(): void {
    this.unitCompList.forEach((slot, i) => {
      slot.visible = i < groupSize(this.type);
      // Emptied before it is filled, or a place just given up would go on showing its last unit.
      emptySlot(slot, false);
      if (this.placed[i] !== undefined) this.run.fillSlot(slot, this.type, this.placed[i], false, i);
    });
    this.rows.source = candidatesOf(this.type).map((typeId) => ({ typeId, gameObjectType: this.type }));
    this.noUnitLabel.visible = !this.rows.source.length;
  }
  protected override regNetMsgHdlrs(): void {
    // The second message matters because the candidates come from `Aux2Mgr`, which knows who is
    // active.
    for (const id of [this.run.teamPush, NetMsg_AUX2_onAux2InstanceInfoNty]) this.addNetMsgHdlr(id, () => this.refresh());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(this.run.displayChange, () => this.refresh());
  }
}
