/*
 * Shows one seal in a window: its title, picture, name, level, fighting capacity and three
 * attributes. The type comes with the data of the panel, and the level is read from `ShenyinMgr`
 * on each refresh, so opening it takes nothing but the type.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { attrLine } from '../../../common/growth/attrLines';
import * as UIUtil from '../../../common/UIUtil';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { baseOf } from './looks';
import { ShenyinCfg } from './ShenyinCfg';
import { ShenyinMgr } from './ShenyinMgr';
import { ShenyinUtil } from './ShenyinUtil';

const VALUE_COLOUR = '047b0c';

/** What a seal gives, its activation and its level together. */
export class ShenyinActiveDetailUI extends PanelUILayer<{ type: number }> {
  readonly pskinName = 'shenyinActiveDetailUISkin';
  /** Behind the window. */
  declare bgImg: SceneNode;
  declare bgComp?: BgComp;
  declare titleLabel: Label;
  declare baseImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcComp: FcCell;
  declare attrTypeList: Parts<Label, 3>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bgImg);
  }
  protected override refresh(): void {
    const { type } = this.data;
    const lv = ShenyinMgr.ins().getShenyinLv(type);
    this.titleLabel.text = UIUtil.getTitleStr(ShenyinUtil.getShenyinDetailTitleStr(type));
    this.baseImg.source = baseOf(type);
    this.nameLabel.text = ShenyinCfg.ins().getShenyinName(type);
    this.lvLabel.text = String(lv);
    // Level 0 means that the seal is not active yet. The capacity is then that of the activation
    // alone, as a preview of what it would bring.
    UIUtil.setFcComp(this.fcComp, lv ? ShenyinUtil.calcShenyinFc(type, lv) : ShenyinUtil.calcActiveFc(type));
    const attrs = ShenyinUtil.getAttrs(type, lv);
    // Labels and attributes are matched by position, so the order in the table is the order on
    // screen.
    this.attrTypeList.forEach((label, i) => (label.htmlText = attrLine(attrs[i], { sep: ':  ', colour: VALUE_COLOUR })));
  }
}
