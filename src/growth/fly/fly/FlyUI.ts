/*
 * Puts five pages of the ascension behind tab buttons and leaves the switching to TabHubUI. Each
 * entry ties a tab id to its button, its badge and a function that makes its page; some add a
 * guard or a key for a description.
 */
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

/** The ascension (fly) of the role, and what grows with it. */
export class FlyUI extends TabHubUI {
  readonly pskinName = 'flyUISkin';
  declare flyBtn: Button;
  declare hunliBtn: Button;
  declare talentBtn: Button;
  declare equipBtn: Button;
  declare huashenBtn: Button;
  /**
   * The tab shown first is the one entry without a guard, so the panel has a page to open with
   * even if the other functions are still closed.
   */
  protected readonly firstTab = Tab_Fly;

  protected createTabs(): readonly Tab[] {
    // Returns a check instead of its result. The function's state is thus looked up when the guard
    // is called, not frozen when the tabs are built.
    const needs = (func: number) => (): boolean => FuncUtil.checkFuncOpen(func);
    return [
      { id: Tab_Fly, button: this.flyBtn, dot: Badge.FlyPage, page: () => new SubFlyUI(), descKey: 'flyup_desc' },
      {
        id: Tab_Hunli,
        button: this.hunliBtn,
        dot: Badge.FlyHunli,
        // A factory, not an instance: building the tab list does not yet create the page.
        page: () => new SubFlyHunliUI(),
        guard: needs(Func.Func_FlyHunli),
        descKey: 'fly_hunli_desc',
      },
      {
        id: Tab_Talent,
        button: this.talentBtn,
        dot: Badge.FlyTalent,
        page: () => new SubFlyTalentUI(),
        guard: needs(Func.Func_FlyTalent),
        descKey: 'fly_talent_desc',
      },
      { id: Tab_FlyEquip, button: this.equipBtn, dot: Badge.FlyEquip, page: () => new SubFlyEquipUI(), guard: needs(Func.Func_FlyEquip) },
      { id: Tab_Huashen, button: this.huashenBtn, dot: Badge.FlyHuashen, page: () => new SubFlyHuashenUI(), guard: needs(Func.Func_FlyHuashen) },
    ];
  }
}
