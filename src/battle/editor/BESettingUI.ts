/*
 * Edits the static settings of BEditorUI, which previews read when they start. The side and the
 * grid take effect on change, while the other fields wait for the apply button. Applying limits
 * the numbers, writes them to the statics and fills the fields again from there, so the panel
 * shows what was really stored. The grid and the map are also announced by message, since they are
 * already on display.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { LocalMsg_BEditor_ChangeMap, LocalMsg_BEditor_ShowGrid } from '../../ids/localMessages';
import { Ev_Change } from '../../platform/events';
import { clamp } from '../../platform/math';
import { type Button, type CheckBox, type Parts, type RadioButton, RadioButtonGroup, type TextInput } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import type { Side } from '../battleRecord';
import { BEditorUI } from './BEditorUI';

/**
 * The upper limit for both counts, the units on the attacked side and those hit.
 */
const MOST = 10;
/** A whole number from 1 to `most`. */
const clamped = ({ text }: TextInput, most: number): number => clamp(Math.trunc(Number(text)) || 1, 1, most);

/** How previews are set up. */
export class BESettingUI extends PanelUILayer {
  readonly pskinName = 'besettingUISkin';
  declare closeBtn: Button;
  declare groupRadioList: Parts<RadioButton, 2>;
  declare gridCheck: CheckBox;
  declare tarCountEdit: TextInput;
  declare beatkedCountEdit: TextInput;
  declare tarPositionEdit: TextInput;
  declare mapIdEdit: TextInput;
  declare mountCheck: CheckBox;
  declare wingCheck: CheckBox;
  declare applyBtn: Button;
  /**
   * The map last announced from here; applying compares with it to tell whether the map has
   * changed.
   */
  private map_id = BEditorUI.map_id;

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.applyBtn, () => this.apply());
    this.initGroup();
    this.gridCheck.selected = BEditorUI.showgrid;
    this.gridCheck.on(Ev_Change, () => {
      BEditorUI.showgrid = this.gridCheck.selected;
      SN.DLM(LocalMsg_BEditor_ShowGrid, { visible: BEditorUI.showgrid });
    });
  }
  private initGroup(): void {
    const sides = new RadioButtonGroup();
    // Values are the side numbers, so the first button stands for 1 and the second for 2.
    this.groupRadioList.forEach((radio, i) => withProps(radio, { value: i + 1, group: sides }));
    sides.selectedValue = BEditorUI.group;
    sides.on(Ev_Change, () => (BEditorUI.group = sides.selectedValue as Side));
  }
  protected override refresh(): void {
    this.tarCountEdit.text = String(BEditorUI.tar_count);
    this.beatkedCountEdit.text = String(BEditorUI.beatked_count);
    this.tarPositionEdit.text = String(BEditorUI.tar_position);
    this.mapIdEdit.text = String(BEditorUI.map_id);
    this.mountCheck.selected = BEditorUI.showmount;
    this.wingCheck.selected = BEditorUI.showwing;
  }

  private apply(): void {
    // Text that is no number, and 0, become 1; "2.9" becomes 2 and "25" becomes 10.
    BEditorUI.tar_count = clamped(this.tarCountEdit, MOST);
    BEditorUI.beatked_count = clamped(this.beatkedCountEdit, MOST);
    // Must come after the count, which is the limit here: with 4 units, a position of 9 becomes 4.
    BEditorUI.tar_position = clamped(this.tarPositionEdit, BEditorUI.tar_count);
    // Text that is no number gives 0, which means no map.
    BEditorUI.map_id = Number(this.mapIdEdit.text) || 0;
    BEditorUI.showmount = this.mountCheck.selected;
    BEditorUI.showwing = this.wingCheck.selected;
    this.refresh();
    // The scene builds a new map layer for each such message, so none is sent while the id stays
    // the same.
    if (this.map_id === BEditorUI.map_id) return;
    this.map_id = BEditorUI.map_id;
    SN.DLM(LocalMsg_BEditor_ChangeMap, { map_id: this.map_id });
  }
}
