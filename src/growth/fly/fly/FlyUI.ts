import { FuncUtil } from '../../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { Badge } from '../../../ids/badges';
import * as Func from '../../../ids/functions';
import type { Button } from '../../../platform/ui/controls';
import { SubFlyEquipUI } from '../flyEquip/SubFlyEquipUI';
import { SubFlyHuashenUI } from '../huashen/SubFlyHuashenUI';
import { SubFlyHunliUI } from './SubFlyHunliUI';
import { SubFlyTalentUI } from './SubFlyTalentUI';
import { SubFlyUI } from './SubFlyUI';
import { Tab_Fly, Tab_FlyEquip, Tab_Huashen, Tab_Hunli, Tab_Talent } from './tabs';

const tabDots = { fly: Badge.FlyPage, hunli: Badge.FlyHunli, talent: Badge.FlyTalent, equip: Badge.FlyEquip, huashen: Badge.FlyHuashen };

/** The ascension (fly) of the role, and what grows with it. */
export class FlyUI extends TabHubUI {
  readonly pskinName = 'flyUISkin';
  declare flyBtn: Button;
  declare hunliBtn: Button;
  declare talentBtn: Button;
  declare equipBtn: Button;
  declare huashenBtn: Button;
  protected readonly firstTab = Tab_Fly;

  protected createTabs(): readonly Tab[] {
    const needs = (func: number) => (): boolean => FuncUtil.checkFuncOpen(func);
    return [
      { id: Tab_Fly, button: this.flyBtn, page: () => new SubFlyUI(), descKey: 'flyup_desc' },
      { id: Tab_Hunli, button: this.hunliBtn, page: () => new SubFlyHunliUI(), guard: needs(Func.Func_FlyHunli), descKey: 'fly_hunli_desc' },
      { id: Tab_Talent, button: this.talentBtn, page: () => new SubFlyTalentUI(), guard: needs(Func.Func_FlyTalent), descKey: 'fly_talent_desc' },
      { id: Tab_FlyEquip, button: this.equipBtn, page: () => new SubFlyEquipUI(), guard: needs(Func.Func_FlyEquip) },
      { id: Tab_Huashen, button: this.huashenBtn, page: () => new SubFlyHuashenUI(), guard: needs(Func.Func_FlyHuashen) },
    ];
  }
  protected override regDots(): void {
    this.regDot(tabDots.fly, this.flyBtn);
    this.regDot(tabDots.hunli, this.hunliBtn);
    this.regDot(tabDots.talent, this.talentBtn);
    this.regDot(tabDots.equip, this.equipBtn);
    this.regDot(tabDots.huashen, this.huashenBtn);
  }
}
