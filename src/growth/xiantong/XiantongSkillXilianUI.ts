import { SN } from '../../boot/SN';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { Panel_XiantongXilianTipUI } from '../../ids/panels';
import { Aux2Mgr } from '../aux2/Aux2Mgr';
import { XilianLockPanel } from '../aux2/XilianLockPanel';

/** Rolls the passive skills of a xiantong; its level opens places for them. */
export class XiantongSkillXilianUI extends XilianLockPanel {
  readonly pskinName = 'xiantongSkillXilianUISkin';
  protected override readonly descKey = 'xiantong_skill';
  protected readonly auxType = AuxType_xiantong;
  protected readonly countPanel = Panel_XiantongXilianTipUI;

  /** The new skill of a place has a lock as well, which keeps the present one. */
  protected override initCommon(): void {
    super.initCommon();
    this.nextSkillCompList.forEach((cell, place) => {
      cell.lockImg.aett(() => this.toggleLock(place));
    });
  }
  protected override get openCount(): number {
    return Aux2Mgr.ins().getCfg(AuxType_xiantong).getPskillOpenNum(this.mgr.getLv(this.data.typeId));
  }
  protected override onTooQuick(): void {
    SN.AMTK('op_too_quick');
  }
}
