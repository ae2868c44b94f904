/*
 * Draws the rank's title as a plain image where the other look panels built on `AuxLookUI` have a
 * figure.
 */
import { setImageAndAnchor } from '../../common/uiLayout';
import { AuxType_xianwei } from '../../ids/auxTypes';
import { NetMsg_AUX2_onAux2ChangeBattleState } from '../../ids/netMessages';
import { Image } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { AuxLookUI } from './AuxLookUI';
import { AuxMgr } from './AuxMgr';
import { AuxXianweiCfg } from './AuxXianweiCfg';

/** The rank of the partners: a title, which needs nobody to wear it. */
export class AuxXianweiUI extends AuxLookUI {
  protected override readonly companionChanges = [NetMsg_AUX2_onAux2ChangeBattleState];

  /**
   * The group is emptied first, so repeated refreshes do not pile up titles.
   */
  protected override refreshMC(): void {
    const { mcGrp } = this;
    mcGrp.removeChildren();
    const title = mcGrp.addChild(new Image());
    const scale = AuxXianweiCfg.UI_SCALE;
    // With the anchor at 0.5 this is the title's centre: in a group of 400 by 800 it lies at 200,
    // 100.
    withProps(title, { x: mcGrp.width / 2, y: mcGrp.height / 8, scaleX: scale, scaleY: scale });
    setImageAndAnchor(title, AuxMgr.ins().getCfg(AuxType_xianwei).getResKey(this.lvSel), 0.5, 0.5);
  }
}
