/*
 * Lets one motion be picked by its id, which is typed or filled in from the list. Each button acts
 * on that id, changes the table where needed, and then tells the editor by message which motion to
 * show. The panel closes after that, so adding and removing also end the choice.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { LocalMsg_BEditor_SkillActChange } from '../../ids/localMessages';
import { Ev_Change } from '../../platform/events';
import { ArrayCollection, type Button, type List, type TextInput } from '../../platform/ui/controls';
import { SKILL_NAME } from './attrDescs';
import { BESkillSerialize } from './BESkillSerialize';

/** All motions: one is chosen to be edited, made or removed. */
export class BESkillUI extends PanelUILayer {
  readonly pskinName = 'beskillUISkin';
  declare closeBtn: Button;
  declare skillList: List<{ id: number; label: string }>;
  declare idEdit: TextInput;
  declare applyBtn: Button;
  declare addBtn: Button;
  declare delBtn: Button;

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.close());
    const motions = BESkillSerialize.ins();
    this.onId(this.applyBtn, (id) => this.choose(id));
    this.onId(this.addBtn, (id) => {
      // An existing motion is left untouched, as adding it again would empty its row.
      if (motions.hasSkillAct(id)) return;
      motions.addSkillAct(id);
      this.choose(id);
    });
    this.onId(this.delBtn, (id) => {
      if (!motions.hasSkillAct(id)) return;
      motions.delSkillAct(id);
      // No motion has this id, so the editor goes back to showing none.
      this.choose(-1);
    });
    this.skillList.irsn = 'beditor_skilllist01';
    this.skillList.dp = new ArrayCollection(motions.getSkillActIds().map((id) => ({ id, label: `${id}:${motions.readSkillAttr(id, SKILL_NAME)}` })));
    // Picking a row only fills in the id; nothing happens to the motion until a button is tapped.
    this.skillList.on(Ev_Change, () => (this.idEdit.text = String(this.skillList.selectedItem!.id)));
  }
  private onId(button: Button, act: (id: number) => void): void {
    this.bindTap(button, () => {
      // An empty text, 0 and text that is no number are ignored.
      if (Number(this.idEdit.text)) act(Number(this.idEdit.text));
    });
  }
  private choose(id: number): void {
    SN.DLM(LocalMsg_BEditor_SkillActChange, { id });
    this.close();
  }
}
