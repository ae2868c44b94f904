/*
 * Fits the general SkinPanel to the skins of the role itself. The type in the panel's data decides
 * the skin line that answers for ownership and capacity, the wording, and whether there is a
 * preview; the list and its details are left to the base class.
 */
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { AuxType_footprint } from '../../ids/auxTypes';
import { Panel_FootprintPreviewUI } from '../../ids/panels';
import type { Button } from '../../platform/ui/controls';
import { SkinItem_IR2, type SkinItemData } from './SkinItem_IR2';
import { skinLine } from './SkinLine';
import { SkinPanel, type SkinWords } from './SkinPanel';
import { SkinUtil } from './SkinUtil';

/** The skins that the role itself wears, of one type. */
export class SkinBaseUI extends SkinPanel<{ firstType: number; skinIdSel?: number }, SkinItemData> {
  readonly pskinName: string = 'skinBaseUISkin';
  declare previewBtn?: Button;
  protected override readonly ir = SkinItem_IR2;
  /**
   * Reads the data while the fields are set up, so the base constructor must have stored it by
   * then. The line stays the same for the panel's life.
   */
  protected override readonly line = skinLine(this.data.firstType);

  static toSkinScrollerItemData(firstType: number, id: number, sel: boolean): SkinItemData {
    return { firstType, id, sel };
  }
  protected override toItem(id: number, sel: boolean): SkinItemData {
    return SkinBaseUI.toSkinScrollerItemData(this.data.firstType, id, sel);
  }
  protected override get words(): SkinWords {
    const word = SkinUtil.skinType2Str(this.data.firstType);
    // The replacement is a function so that a $ in the translated word is inserted as it stands.
    const about = (key: string): string => SN.GS(key).replace('FIRSTTYPE', () => SN.GS(word));
    return { title: UIUtil.getTitleStr(word), totalFc: about('role_skin_total_fc'), activeCount: about('role_skin_act_cnt') };
  }

  protected override initDetail(): void {
    super.initDetail();
    // The selected skin is read at the tap, not when the button is bound.
    this.bindTap(this.previewBtn, () => openPanel(Panel_FootprintPreviewUI, { skinId: this.skinIdSel }));
    if (this.previewBtn) this.previewBtn.visible = this.data.firstType === AuxType_footprint;
  }
}
