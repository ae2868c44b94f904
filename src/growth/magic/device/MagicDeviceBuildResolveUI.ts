/*
 * Hosts two pages, one for making devices and one for taking them apart, each behind its own
 * button and badge. The opening data can name the page to start with, and the title is set once
 * from that same value.
 */
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { getTitleStr } from '../../../common/uiFormat';
import { Badge } from '../../../ids/badges';
import type { Button, Label } from '../../../platform/ui/controls';
import { SubMagicDeviceBuildUI } from './SubMagicDeviceBuildUI';
import { SubMagicDeviceResolveUI } from './SubMagicDeviceResolveUI';

const Tab_Build = 583;
const Tab_Resolve = 584;

/** Makes devices, and takes spare ones apart. */
export class MagicDeviceBuildResolveUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'magicDeviceBuildResolveUISkin';
  declare titleLabel: Label;
  declare buildBtn: Button;
  declare resolveBtn: Button;
  protected override readonly descKey = 'magicdevice_build_and_resolve_desc';

  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_Build, button: this.buildBtn, dot: Badge.MagicDeviceMake, page: () => new SubMagicDeviceBuildUI(), tellAgain: true },
      { id: Tab_Resolve, button: this.resolveBtn, dot: Badge.MagicDeviceTakeApart, page: () => new SubMagicDeviceResolveUI(), tellAgain: true },
    ];
  }
  protected get firstTab(): number {
    // With `||`, a `tabType` of 0 leads to the making page just as missing data does.
    return this.data?.tabType || Tab_Build;
  }
  /** The title stays that of the first tab. */
  protected override initCommon(): void {
    super.initCommon();
    // Just 584 gives the 'fenjie' title; any other first tab falls back to 'dazao'.
    this.titleLabel.text = getTitleStr(this.firstTab === Tab_Resolve ? 'fenjie' : 'dazao');
  }
}
