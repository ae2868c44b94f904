/*
 * Shows a hub with one tab for each of six dungeons. createTabs ties a button, a function, a badge
 * and a page together, and TabHubUI drives the switching from that list. After the common setup
 * the tab strip is prepared, and a pointing finger may be added for a finished treasure task;
 * leaving the panel passes that hint on to the HUD. The flag for the finger is static, so it
 * outlives the panel.
 */
import { RewardCarnivalUtil } from '../../activity/hefu/lists/RewardCarnivalUtil';
import { FuncCfg } from '../../app/FuncCfg';
import { FuncUtil } from '../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { BaseCnst } from '../../boot/BaseCnst';
import { SN } from '../../boot/SN';
import { isShenheVer } from '../../common/CommonUtil';
import { GlobalUtil } from '../../common/GlobalUtil';
import { initTabStrip } from '../../common/lists/tabStrip';
import { addMcToDisplayObj } from '../../common/uiEffect';
import { Badge } from '../../ids/badges';
import * as Func from '../../ids/functions';
import { LocalMsg_MainUI_RefreshTaskGrpSpGuide } from '../../ids/localMessages';
import { Panel_Play2ShopUI } from '../../ids/panels';
import { Shop_Material } from '../../ids/shops';
import { keepStatics } from '../../platform/single';
import type { Button, Group, Scroller } from '../../platform/ui/controls';
import { TaskMgr } from '../../task/main/TaskMgr';
import { SubDemonUI } from '../tower/SubDemonUI';
import { SubEightyOneUI } from '../tower/SubEightyOneUI';
import { SubXiaoLeiYinSiUI } from '../tower/SubXiaoLeiYinSiUI';
import { SubXingjunDazhenUI } from '../tower/SubXingjunDazhenUI';
import { Tab_Demon, Tab_EightyOne, Tab_LongWang, Tab_Material, Tab_XiaoLeiYinSi, Tab_XingjunDazhen } from './fubenTabs';
import { SubLongWangUI } from './SubLongWangUI';
import { SubMaterialFubenUI } from './SubMaterialFubenUI';

interface FubenTab extends Tab {
  func: number;
  /** The badge that goes out once the tab was looked at. */
  seen?: Badge;
}
const FINGER_SCALE = 0.85;
/** Where the temple's button stands in the version for store reviews, which hides those before it. */
const TEMPLE_X = 163;
/**
 * A function, so the id is read at each use and not once while the module loads.
 */
const treasureTask = (): number => GlobalUtil.ins().getValue('task_id_longwangbaozang');

/** The dungeons that one role fights alone. */
export class FubenUI extends TabHubUI<{ tabType?: number; isTaskRewardSkip?: boolean } | void, FubenTab> {
  /** The player is shown the way back to a finished task once in a run. */
  static _HAS_RETURN_FINGER_SHOW = false;
  readonly pskinName = 'fubenUISkin';
  /**
   * declare only gives these parts a type and emits no field, so nothing assigned by the base
   * class is overwritten when the instance is built.
   */
  declare btnScroller: Scroller;
  declare btnGrp: Group;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare shopBtn: Button;
  declare materialFubenBtn: Button;
  declare longWangBaoZangBtn: Button;
  declare xiaoLeiYinSiBtn: Button;
  declare tianTingShiLianBtn: Button;
  declare demonBtn: Button;
  declare xingjunDazhenBtn: Button;
  protected override readonly tabSound = false;

  /** The HUD points at a task that was finished here, if its reward comes first. */
  static ntyRefreshTaskGrpSpGuide(): void {
    if (TaskMgr.ins().get1stUnawardTask() === treasureTask()) SN.DLM(LocalMsg_MainUI_RefreshTaskGrpSpGuide);
  }

  /**
   * The || also sends a tabType of 0 to the material tab, as it does when the panel was opened
   * without data.
   */
  protected override get firstTab(): number {
    return this.data?.tabType || Tab_Material;
  }
  protected override createTabs(): FubenTab[] {
    const isTaskRewardSkip = !!this.data?.isTaskRewardSkip;
    // The guard is a function, so whether func is open is checked when the guard is called, not
    // when the tabs are built.
    const tab = (id: number, button: Button, func: number, dot: Badge, page: Tab['page'], seen?: Badge): FubenTab => {
      return { id, button, func, dot, page, seen, guard: () => FuncUtil.checkFuncOpen(func), tellAgain: true };
    };
    return [
      tab(Tab_Material, this.materialFubenBtn, Func.Func_MaterialFuben, Badge.MaterialFuben, () => new SubMaterialFubenUI()),
      tab(
        Tab_LongWang,
        this.longWangBaoZangBtn,
        Func.Func_LongWang,
        Badge.LongWang,
        () => new SubLongWangUI({ isTaskRewardSkip }),
        Badge.LongWangVisit,
      ),
      tab(Tab_XiaoLeiYinSi, this.xiaoLeiYinSiBtn, Func.Func_XiaoLeiYinSi, Badge.XiaoLeiYinSi, () => new SubXiaoLeiYinSiUI(), Badge.XiaoLeiYinSiVisit),
      tab(Tab_EightyOne, this.tianTingShiLianBtn, Func.Func_EightyOne, Badge.EightyOne, () => new SubEightyOneUI(), Badge.EightyOneVisit),
      tab(Tab_Demon, this.demonBtn, Func.Func_Demon, Badge.Demon, () => new SubDemonUI(), Badge.DemonVisit),
      tab(Tab_XingjunDazhen, this.xingjunDazhenBtn, Func.Func_XingjunDazhen, Badge.XingjunDazhen, () => new SubXingjunDazhenUI()),
    ];
  }

  protected override initCommon(): void {
    super.initCommon();
    if (!FuncCfg.ins().isVisible(Func.Func_XingjunDazhen)) {
      this.xingjunDazhenBtn.visible = false;
      this.xingjunDazhenBtn.x = 0;
    }
    this.bindPanel(this.shopBtn, Panel_Play2ShopUI, { shopId: Shop_Material });
    if (isShenheVer()) this.showForReview();
    // Runs after buttons were hidden and moved, so the strip starts from their final places; the
    // button is undefined if no tab is shown.
    initTabStrip(this, this.shownTab?.button);
    this.initGuideFinger();
  }
  protected override refresh(): void {
    // Both lists come from the same tabs in the same order, so a button and its function id share
    // an index. The ! holds because createTabs gives every tab a button.
    const buttons = this.tabs.map(({ button }) => button!);
    const funcIds = this.tabs.map(({ func }) => func);
    RewardCarnivalUtil.addFanbeiImg(buttons, funcIds);
    RewardCarnivalUtil.addZhuanshuImg(buttons, funcIds);
  }
  private showForReview(): void {
    // Hidden buttons keep their entry in tabs, so refresh still handles them.
    this.longWangBaoZangBtn.visible = this.tianTingShiLianBtn.visible = this.shopBtn.visible = false;
    this.xiaoLeiYinSiBtn.x = TEMPLE_X;
  }
  override selTab(tabType: number): void {
    super.selTab(tabType);
    // Read after super.selTab, so the badge put out is that of the tab now shown, which need not
    // be the one asked for if a guard refused. Tabs without seen have nothing to put out.
    const { seen } = this.shownTab ?? {};
    if (seen) this.closeDotForever(seen);
  }

  /** Back to the task that was finished here. */
  private initGuideFinger(): void {
    const { returnBtn } = this.bgComp ?? {};
    if (this.tabType !== Tab_LongWang || FubenUI._HAS_RETURN_FINGER_SHOW || !TaskMgr.ins().isTaskUnaward(treasureTask())) return;
    // Set before the button is looked at, so the single showing counts as used even where there is
    // no returnBtn.
    FubenUI._HAS_RETURN_FINGER_SHOW = true;
    if (!returnBtn) return;
    const finger = addMcToDisplayObj(returnBtn, BaseCnst.FINGER_CLICK_RESKEY);
    finger.scaleX = finger.scaleY = FINGER_SCALE;
  }
  override onExit(): void {
    FubenUI.ntyRefreshTaskGrpSpGuide();
  }
}
keepStatics(FubenUI);
