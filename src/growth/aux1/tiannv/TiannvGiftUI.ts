import { SubLayer_TiannvGift } from '../../../hud/values';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import { LocalMsg_MainUI_CloseTiannvGift } from '../../../ids/localMessages';
import { Panel_VipUI } from '../../../ids/panels';
import type { Button, Group } from '../../../platform/ui/controls';
import { showFirstTiannv } from './firstTiannv';

/** The VIP level that the offer is about. */
const OFFERED_VIP = 7;

/** Tells who has no tiannv yet that she comes with a VIP level. The bottom bar holds it, and takes it away again. */
export class TiannvGiftUI extends PanelUILayer {
  readonly pskinName = 'tiannvGiftUISkin';
  declare closeBtn: Button;
  declare drawBtn: Button;
  declare mcGrp: Group;
  /** The stage whose look it shows. */
  private readonly id = 1;

  protected override initCommon(): void {
    const leave = (): void => SN.DLM(LocalMsg_MainUI_CloseTiannvGift, { id: SubLayer_TiannvGift });
    this.bindTap(this.closeBtn, leave);
    this.bindTap(this.drawBtn, () => {
      leave();
      openPanel(Panel_VipUI, { vipSel: OFFERED_VIP });
    });
    showFirstTiannv(this.mcGrp, false, this.id);
  }
}
