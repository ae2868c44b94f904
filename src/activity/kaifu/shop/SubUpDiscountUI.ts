/*
 * Presents the growth line whose turn it is today, with a button to its upgrade page and one to
 * the shop for bound gold. refresh first settles the activity id, and the title picture, the
 * countdown and the upgrade button all go by it. A message about activity times brings the next
 * refresh.
 */
import { FuncUtil } from '../../../app/FuncUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { openPanel } from '../../../common/openPanel';
import { lettering } from '../../../common/picture';
import { toCountDownTimeStr_Kaifu } from '../../../common/timeTexts';
import { Activity_KaifuPersonUpMount } from '../../../ids/activities';
import { Func_UpCrit } from '../../../ids/functions';
import { NetMsg_KAIFUACTIVITY_onKaifuActivityTimeNty } from '../../../ids/netMessages';
import { Panel_ItemShop } from '../../../ids/panels';
import { Shop_GoldBind } from '../../../ids/shops';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import type { TabData } from '../../base/activityTabs';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { KaifuActivityUtil } from '../KaifuActivityUtil';

/** The growth line of the day, whose items are cheaper. */
export class SubUpDiscountUI extends PanelUILayer<TabData> {
  readonly pskinName = 'subUpDiscountUISkin';
  protected override readonly redrawsOn = [NetMsg_KAIFUACTIVITY_onKaifuActivityTimeNty];
  declare titleImg: Image;
  declare timeTickLabel: Label;
  declare goUpBtn: Button;
  declare goBuyBtn: Button;
  /** The activity of today's growth line. */
  private activityId = Activity_KaifuPersonUpMount;

  protected override initCommon(): void {
    // The id is read at the tap and not when the button is bound, so the button follows a change
    // of growth line.
    this.bindTap(this.goUpBtn, () => KaifuActivityUtil.PersonUpGoToUILayer(this.activityId));
    this.bindTap(this.goBuyBtn, () => {
      // While the function is not open the tap opens no shop.
      if (FuncUtil.checkFuncOpen(Func_UpCrit)) openPanel(Panel_ItemShop, { shopId: Shop_GoldBind });
    });
  }
  protected override refresh(): void {
    // Has to come before the two steps below, which read the field. When the manager gives 0, the
    // last known activity stays, or the mount's if there has been none, so the picture and the
    // countdown have an id to work with.
    this.activityId = KaifuActivityMgr.ins().getPersonUpId() || this.activityId;
    this.titleImg.source = lettering(KaifuActivityUtil.getTypeImgByActivityId(this.activityId));
    this.countdown(this.timeTickLabel, () => KaifuActivityMgr.ins().getActivityEndTime(this.activityId), toCountDownTimeStr_Kaifu);
  }
}
