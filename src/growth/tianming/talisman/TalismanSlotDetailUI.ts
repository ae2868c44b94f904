/*
 * Feeds the tip of FabaoTypeTipUI through getters that it overrides. The kind comes from
 * `data.id`, and the slot record in `data.lib` adds the levels and the talisman whose skills are
 * shown.
 */
import type { AttrPair } from '../../../common/growth/fcSums';
import type { Label } from '../../../platform/ui/controls';
import { attrsAt } from './capacity';
import { FabaoTypeTipUI } from './FabaoTypeTipUI';
import type { TalismanLib } from './TalismanMgr';
import { TalismanMgr } from './TalismanMgr';
import { TalismanUtil } from './TalismanUtil';

/** Tells of a worn talisman, with what its slot adds. */
export class TalismanSlotDetailUI extends FabaoTypeTipUI<{ id: number; lib: TalismanLib }> {
  readonly pskinName = 'talismanSlotDetailUISkin';
  declare lvLabel: Label;

  protected override get itemId(): number {
    return this.data.id;
  }
  protected override get nameText(): string {
    return TalismanUtil.nameWithLv(this.data.id, this.data.lib.engulfLv);
  }
  protected override get attrs(): AttrPair[] {
    return attrsAt(this.data.id, this.data.lib.lv);
  }
  protected override get skillIds(): readonly number[] {
    // Two ids are in play: `data.id` is the kind, used for name and attributes, while
    // `data.lib.id` is the single talisman, by which the manager finds the skills. Swapped, the
    // lookup would find no skills or another talisman's.
    return TalismanMgr.ins().getFabaoSkillIds(this.data.lib.id);
  }
  protected override initCommon(): void {
    super.initCommon();
    this.lvLabel.text = String(this.data.lib.lv);
    this.closesOnTap(this);
  }
}
