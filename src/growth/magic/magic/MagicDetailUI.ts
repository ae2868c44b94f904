/*
 * Fills the panel from `MagicMgr` with the level, three attributes and the capacity. Passing false
 * counts the exp inside the present level, as `getMagicFc` does, so the attributes and the
 * capacity rest on the same sums.
 */
import { setFcComp } from '../../../common/uiFormat';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import { MagicMgr } from './MagicMgr';
import { RoleDetailPanel } from './RoleDetailPanel';

/** What the magic level gives. */
export class MagicDetailUI extends RoleDetailPanel {
  readonly pskinName = 'magicDetailUISkin';

  protected override refresh(): void {
    const mgr = MagicMgr.ins();
    const attrs = mgr.getMagicAttrs(mgr.getMagicLv(), false);
    this.lvLabel.text = String(mgr.getMagicLv());
    // An attribute type that is missing from the map is shown as 0.
    this.fill(
      this.attrLabelList,
      [AttrType_Hp, AttrType_Atk, AttrType_Defense].map((type) => [type, attrs.get(type) ?? 0]),
    );
    setFcComp(this.fcComp, mgr.getMagicFc());
  }
}
