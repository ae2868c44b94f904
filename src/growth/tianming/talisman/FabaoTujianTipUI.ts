/*
 * Feeds the shared talisman tip from an item id alone, with no owned talisman behind it. Name and
 * attributes come from the tables, and the skills are a fixed set for legendary quality.
 */
import type { AttrPair } from '../../../common/growth/fcSums';
import { FabaoTypeTipUI } from './FabaoTypeTipUI';
import { Quality_Legend } from './tabs';
import { TalismanCfg } from './TalismanCfg';

/** What every legendary talisman is shown with. */
const LEGEND_SKILLS = [7004, 7002, 7110];

/** Tells of a kind of talisman. */
export class FabaoTujianTipUI extends FabaoTypeTipUI<{ id: number }> {
  readonly pskinName = 'fabaoTujianTipUISkin';

  static getFabaoTipData(id: number): { id: number } {
    return { id };
  }

  protected override get itemId(): number {
    return this.data.id;
  }
  protected override get attrs(): AttrPair[] {
    return TalismanCfg.ins().getBaseAttrs(this.data.id);
  }
  protected override get skillIds(): readonly number[] {
    // For other qualities the empty list makes the base class hide the whole skill group.
    return TalismanCfg.ins().getFabaoQuality(this.data.id) === Quality_Legend ? LEGEND_SKILLS : [];
  }
  protected override initCommon(): void {
    super.initCommon();
    this.closesOnTap(this);
  }
}
