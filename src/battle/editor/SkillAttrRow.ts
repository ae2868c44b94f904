import { openPanel } from '../../common/openPanel';
import { confirm } from '../../common/tip/confirm';
import { Panel_BEEffectUI } from '../../ids/panels';
import { Ev_Change } from '../../platform/events';
import { type Button, ItemRenderer, type Label, type TextInput } from '../../platform/ui/controls';
import { BEStrCnf, ComplexType_Effect } from './attrDescs';
import type { AttrData } from './BESkillSerialize';

export interface AttrRow {
  key: string;
  val: string;
  attrData: AttrData;
}

/** One value that can be changed. */
export class BEditorUI_SkillAttr_IR extends ItemRenderer<AttrRow> {
  declare keyLabel: Label;
  declare valEdit: TextInput;
  declare searchBtn: Button;
  declare tipBtn: Button;

  protected override onUIComplete(): void {
    this.valEdit.on(Ev_Change, () => (this.data.attrData.attrVal = this.valEdit.text));
    this.searchBtn.aett(() => this.search());
    this.tipBtn.aett(() => this.explain());
  }
  override dataChanged(): void {
    const { key, attrData } = this.data;
    this.keyLabel.text = key;
    this.valEdit.text = attrData.attrVal;
    this.searchBtn.visible = attrData.attrDesc.complexType === ComplexType_Effect;
    this.tipBtn.visible = !!attrData.attrDesc.tip;
  }
  private search(): void {
    const { attrData } = this.data;
    openPanel(Panel_BEEffectUI, { val: attrData.attrVal, edit: this.valEdit, attrData });
  }
  private explain(): void {
    confirm({ msg: BEStrCnf[this.data.attrData.attrDesc.tip!] });
  }
}
