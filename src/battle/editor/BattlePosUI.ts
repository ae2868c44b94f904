import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { LocalMsg_BEditor_ShowGrid } from '../../ids/localMessages';
import type { Button, TextInput } from '../../platform/ui/controls';
import { BattleUtil } from '../BattleUtil';
import { BEditorUI } from './BEditorUI';

/** Each field with the point of the grid that it edits. */
const pairs = [
  ['vecUEdit', '_stand_pos_vec_u'],
  ['vecVEdit', '_stand_pos_vec_v'],
  ['oriAEdit', '_stand_pos_ori_pos_grp_a'],
  ['oriBEdit', '_stand_pos_ori_pos_grp_b'],
] as const;
const whole = (text = ''): number => Math.trunc(Number(text)) || 0;

/** Where both sides stand. */
export class BattlePosUI extends PanelUILayer {
  readonly pskinName = 'battlePosUISkin';
  declare vecUEdit: TextInput;
  declare vecVEdit: TextInput;
  declare oriAEdit: TextInput;
  declare oriBEdit: TextInput;
  declare factorEdit: TextInput;
  declare confirmBtn: Button;
  declare closeBtn: Button;

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.confirmBtn, () => this.confirm());
    const grid = BattleUtil.standGrid();
    for (const [edit, name] of pairs) this[edit].text = `${grid[name].x}|${grid[name].y}`;
    this.factorEdit.text = String(grid._stand_pos_vec_v_factor_grp_a);
  }
  private confirm(): void {
    const grid = BattleUtil.standGrid();
    for (const [edit, name] of pairs) {
      const [x, y] = this[edit].text.split('|');
      grid[name] = { x: whole(x), y: whole(y) };
    }
    grid._stand_pos_vec_v_factor_grp_a = Number.parseFloat(this.factorEdit.text) || 0;
    BattleUtil.clearPos();
    SN.DLM(LocalMsg_BEditor_ShowGrid, { visible: BEditorUI.showgrid });
    this.close();
  }
}
