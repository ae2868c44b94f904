/*
 * Adds to the common result panel buttons that lead to places where a fighter can be strengthened,
 * and builds the panels for a lost fight and for the CQZD event on it. Each of these buttons first
 * leaves the result, which starts what follows the fight, and then opens its own panel. The
 * countdown and the exit button come from the base class and end in the same leave.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { openPanel } from '../../common/openPanel';
import { Func_EquipShop } from '../../ids/functions';
import * as Panel from '../../ids/panels';
import type { Button } from '../../platform/ui/controls';
import { Tab_GoldEquip } from '../../shop/base/shopTabs';
import { BattleUtil } from '../BattleUtil';
import { BattleResultUI } from './BattleResultUI';

/** A result that shows the ways of growing stronger. */
export abstract class AdviceResultUI extends BattleResultUI {
  declare firstRechargeBtn: Button;
  declare petBtn: Button;
  declare equipShopBtn: Button;
  declare skillSettingBtn: Button;

  protected override initCommon(): void {
    super.initCommon();
    this.firstRechargeBtn.visible = PlatformUtil.canShowRecharge();
    this.advise(this.firstRechargeBtn, () => openPanel(Panel.Panel_FirstRecharge));
    this.advise(this.petBtn, () => openPanel(Panel.Panel_PetUI));
    this.advise(this.equipShopBtn, () => {
      // The result has already been left when this is checked, so a shop that is not open yet
      // still ends the panel.
      if (FuncUtil.checkFuncOpen(Func_EquipShop)) openPanel(Panel.Panel_EquipShopUI, { tabType: Tab_GoldEquip });
    });
    this.advise(this.skillSettingBtn, () => openPanel(Panel.Panel_SkillSetting));
  }
  private advise(button: Button, open: () => void): void {
    const follow = (): void => {
      // Leaving comes first, so the advised panel is opened after whatever the end of the fight
      // brings up.
      this.leave();
      open();
    };
    // The last argument turns off the tap sound.
    this.bindTap(button, follow, false);
  }
}

/**
 * Differs from its base in what comes after leaving: the extra false is passed on with the kind of
 * fight.
 */
export class BattleFailUI extends AdviceResultUI {
  readonly pskinName = 'battleFailUISkin';

  /** Without another attempt. */
  protected override onLeave(): void {
    BattleUtil.doIt_afterResult(this.fightType, this.param1, false);
  }
}

/** The end of a fight of the CQZD event, won or lost. */
export class BattleWinCQZDUI extends AdviceResultUI {
  readonly pskinName = 'battleWinCQZDUISkin';
  declare closeBtn: Button;

  protected override initCommon(): void {
    super.initCommon();
    // A second way out beside the exit button; the countdown of the base class runs here too.
    this.bindTap(this.closeBtn, () => this.leave());
  }
}
