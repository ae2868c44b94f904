import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import type { AttrPair } from '../../../common/growth/fcSums';
import { standOwnFigure } from '../../../common/model/ownFigure';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Group, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';

/** Shows what something gives the player, whose figure stands above it. */
export abstract class DetailPanel<Data = void> extends PanelUILayer<Data> {
  /** The shade around the panel, which some skins call otherwise. */
  declare bkImg?: SceneNode;
  declare bgImg?: SceneNode;
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare lvLabel: Label;
  declare attrLabelList: Parts<Label>;
  declare fcComp: FcCell;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg ?? this.bgImg);
    standOwnFigure(this.mcGrp)();
  }
  /** A pair without a type leaves its place empty. */
  protected fill(labels: Parts<Label>, attrs: readonly AttrPair[]): void {
    fillAttrs(labels, attrs, { sep: '：', colour: GREEN_COLOR1_STR, keepPlace: true });
  }
}
