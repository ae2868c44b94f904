import { SN } from '../../boot/SN';
import { Panel_KuafuMarryBless, Panel_KuafuMarryTaskUI } from '../../ids/panels';
import type { Button, Group } from '../../platform/ui/controls';
import { ask, leaveSpecialMap } from './overlayParts';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** The hall where the couples are welcomed. */
export class MainKuafuMarry1UI extends SpecialMapOverlay {
  readonly pskinName = 'mainKuafuMarry1UISkin';
  declare rightSysGrp: Group;
  declare taskBtn: Button;
  declare blessBtn: Button;
  declare returnBtn: Button;

  protected groups(): OverlayGroups {
    return { right: [this.rightSysGrp], bottom: [this.rightSysGrp], hidden: [this.rightSysGrp] };
  }
  protected override initCommon(): void {
    this.bindPanels([
      [this.taskBtn, Panel_KuafuMarryTaskUI],
      [this.blessBtn, Panel_KuafuMarryBless],
    ]);
    this.bindTap(this.returnBtn, () => ask(SN.GS('kuafu_marry_exit_tip'), leaveSpecialMap));
  }
}
