/*
 * Adapts the shared row for called companions to xiantong: it supplies the kind and opens the tip.
 */
import { openPanel } from '../../../common/openPanel';
import { AuxType_xiantong } from '../../../ids/auxTypes';
import { Panel_XiantongDetailTipUI } from '../../../ids/panels';
import { CalledCompanion_IR } from '../../aux2/treasure/CalledCompanion_IR';
import { XiantongDetailTipUI } from './XiantongDetailTipUI';

/** A xiantong that can be called. */
export class XiantongZhaolingItem_IR extends CalledCompanion_IR {
  protected readonly auxType = AuxType_xiantong;

  protected openTip(): void {
    // The row's data is the type id itself, shown at level 1 with one star.
    openPanel(Panel_XiantongDetailTipUI, XiantongDetailTipUI.getXiantongCfgDetailTipData(this.data));
  }
}
