/*
 * Offers a fixed choice of destinations, and each tap closes the panel before it skips to the one
 * that was picked.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import type { BgComp } from '../../boot/ui/BgComp';
import { Skip_Challenge1027, Skip_Challenge1029, Skip_Challenge1032 } from '../../ids/skips';
import type { Button, Parts } from '../../platform/ui/controls';

/**
 * Matched to the buttons by position: button 0 takes the first entry, button 2 the third. A button
 * added to the skin needs its entry here at the same place.
 */
const WAYS = [Skip_Challenge1027, Skip_Challenge1029, Skip_Challenge1032];

/** Dungeons that all count as the same activity: the player chooses one. */
export class LilianGuanzhiGotoUI extends PanelUILayer {
  readonly pskinName = 'lilianGuanzhiGotoUISkin';
  declare bgComp?: BgComp;
  declare goBtnList: Parts<Button>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.goBtnList.forEach((button, i) => this.bindTap(button, () => this.go(WAYS[i])));
  }
  private go(skipType: number): void {
    this.close();
    SysFuncSkipUtil.sysFuncSkipToUILayer(skipType);
  }
}
