/*
 * Shows a picture for the growth line that the plan sets for the current day, and leads on to that
 * line or to a shop. The line is worked out at each use and not stored, so a tap follows the
 * activity's current day even if the picture was drawn earlier.
 */
import { FuncUtil } from '../../../app/FuncUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { openPanel } from '../../../common/openPanel';
import { lettering } from '../../../common/picture';
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import { setImageAndAnchor } from '../../../common/uiLayout';
import { Activity_WonderfulUpCrit } from '../../../ids/activities';
import { Func_UpCrit } from '../../../ids/functions';
import { Panel_ItemShop } from '../../../ids/panels';
import { Shop_GoldBind } from '../../../ids/shops';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { goToLine } from '../../kaifu/growthRoutes';
import { UpCritCfg } from '../UpCritCfg';
import { WonderfulActivityUtil } from '../WonderfulActivityUtil';

/** The growth line of the day: its advancement strikes more often, and its items are cheaper. */
export class SubUpCritUI extends PanelUILayer<TabData | void> {
  readonly pskinName = 'subUpCritUISkin';
  declare typeImg: Image;
  declare timeTickLabel: Label;
  declare goUpBtn: Button;
  declare goBuyBtn: Button;
  /**
   * Taken from data once, when the panel is built; without an id there the wonderful activity is
   * used.
   */
  private readonly activityId = this.data?.activityId || Activity_WonderfulUpCrit;

  /** The growth line of the day; nothing on a day without one. */
  private get auxType(): number | undefined {
    const activity = act(this.activityId);
    return UpCritCfg.ins().getFirstType(activity.plan(), activity.day());
  }
  protected override initCommon(): void {
    this.bindTap(this.goUpBtn, () => this.goUp());
    this.bindTap(this.goBuyBtn, () => {
      // The shop opens only if the check of the function succeeds; otherwise the tap leads nowhere
      // from here.
      if (FuncUtil.checkFuncOpen(Func_UpCrit)) openPanel(Panel_ItemShop, { shopId: Shop_GoldBind });
    });
    // The end time is passed as a function, so it is looked up from the activity and not frozen at
    // set-up.
    this.countdown(this.timeTickLabel, () => act(this.activityId).endTime(), toCountDownTimeStr_Detail);
  }
  protected override refresh(): void {
    const { auxType } = this;
    // A day without a line uses an empty name instead of asking for a picture with an undefined
    // type.
    const name = auxType === undefined ? '' : WonderfulActivityUtil.getTypeImgByFirstType(auxType);
    setImageAndAnchor(this.typeImg, lettering(name), 0.5, 0.5);
  }
  private goUp(): void {
    const { auxType } = this;
    // Tested against undefined and not for truth, so a line numbered 0 would still be followed.
    if (auxType !== undefined) goToLine(auxType);
  }
}
