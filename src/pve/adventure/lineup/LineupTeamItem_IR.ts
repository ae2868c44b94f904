/*
 * Draws one kind of units of the saved line-up: a title with the count, the slots, and a dot for a
 * place that could be filled. For kinds the player fills himself, the setting button opens the
 * panel that edits them. The slots show the saved units, not the ones being arranged there.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { gameObjectType2AuxType } from '../../../common/gameObjects';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { auxType2Str } from '../../../growth/aux1/auxTypes';
import { Func_Tiannv } from '../../../ids/functions';
import type { Button, Image, Label, Parts } from '../../../platform/ui/controls';
import { EDITABLE_GROUPS, Group_Tiannv, groupSize } from './groups';
import type { LineupRun } from './LineupRun';
import type { UnitCell } from './UnitCell';
import { emptySlot } from './unitSlots';

/** A kind of units: who of it is in the line-up. */
export abstract class LineupTeamItem_IR extends PanelRow<{ typeId: number; isSelf: boolean }> {
  declare titleLabel: Label;
  declare unitCompList: Parts<UnitCell>;
  declare settingBtn: Button;
  declare dotImg: Image;
  protected abstract readonly run: LineupRun;

  protected override onUIComplete(): void {
    this.bindTap(this.settingBtn, () => this.openSetting());
  }
  private openSetting(): void {
    // Comes before the panel opens, because that panel draws the unsaved ids and should start from
    // the saved ones.
    this.run.mgr().resetDisplayTeamIds();
    openPanel(this.run.preparePanel, { gameObjectType: this.data.typeId });
  }

  override dataChanged(): void {
    const { typeId, isSelf } = this.data;
    const size = groupSize(typeId);
    const editable = EDITABLE_GROUPS.includes(typeId);
    // The role and the tiannv have no id to look up. A single `null` stands for the one member, so
    // it fills place 0 and counts as 1.
    const unitIds = editable
      ? this.run
          .mgr()
          .getUnitInfosByType(typeId)
          .map(({ id }) => id)
      : [null];
    this.unitCompList.forEach((slot, i) => {
      slot.visible = i < size;
      if (slot.visible) emptySlot(slot, false);
      // With 3 units and a size of 4, places 0 to 2 are filled, place 3 stays empty, and any
      // further ones are hidden.
      if (slot.visible && i < unitIds.length) this.run.fillSlot(slot, typeId, unitIds[i], true, i, isSelf);
    });
    UIUtil.setGrey(this.settingBtn, !editable);
    this.settingBtn.touchEnabled = editable;
    // Needs a free place and an active unit to put there: 3 of 4 with nobody left over shows no
    // dot.
    this.dotImg.visible = editable && this.run.mgr().hasRoom(typeId);
    this.titleLabel.text = `${SN.GS(auxType2Str(gameObjectType2AuxType(typeId)))}(${this.count(unitIds.length)}/${size})`;
  }
  private count(units: number): number {
    // Changes only the title, which reads 0/1 for the tiannv until her function is open.
    return this.data.typeId === Group_Tiannv && !FuncMgr.ins().isFuncOpen(Func_Tiannv) ? 0 : units;
  }
}
