import { Panel_KuafuMarryBless, Panel_KuafuMarryTaskUI } from '../../ids/panels';
import type { Button, Group } from '../../platform/ui/controls';
import { askToLeaveWedding } from './overlayParts';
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
    this.bindPanel(this.taskBtn, Panel_KuafuMarryTaskUI);
    this.bindPanel(this.blessBtn, Panel_KuafuMarryBless);
    this.bindTap(this.returnBtn, askToLeaveWedding);
  }
}
