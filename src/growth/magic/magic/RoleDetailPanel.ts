import { fillAttrs } from '../../../common/growth/attrLines';
import type { AttrPair } from '../../../common/growth/fcSums';
import type { Image, Label, Parts } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { DetailPanel } from '../../tianming/tianming/DetailPanel';
import { exactForm } from './attrTexts';

/** Pixels by which the plate is wider than the name. */
const BESIDE_NAME = 10;

/** What magic gives the player, whose figure and name stand above it. */
export abstract class RoleDetailPanel<Data = void> extends DetailPanel<Data> {
  declare nameLabel: Label;
  /** The plate behind the name, as wide as the name. */
  declare nameBgImg?: Image;

  protected override initCommon(): void {
    super.initCommon();
    this.nameLabel.text = RoleMgr.ins().getName();
    if (this.nameBgImg) this.nameBgImg.width = this.nameLabel.textWidth + BESIDE_NAME;
  }
  protected override fill(labels: Parts<Label>, attrs: readonly AttrPair[]): void {
    fillAttrs(labels, attrs, exactForm(': '));
  }
}
