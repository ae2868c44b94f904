import { FuncUtil } from '../app/FuncUtil';
import { type Tab, TabHubUI } from '../app/TabHubUI';
import { AuxMountUI } from '../growth/aux1/AuxMountUI';
import { AuxWingUI } from '../growth/aux1/AuxWingUI';
import { markRewardedLine } from '../growth/aux1/eventMarks';
import { AuxType_mount, AuxType_wing } from '../ids/auxTypes';
import { Badge } from '../ids/badges';
import { Func_Mount, Func_Wing } from '../ids/functions';
import type { Button } from '../platform/ui/controls';
import { SubEquipUI } from './equip/SubEquipUI';
import { Tab_Equip, Tab_Mount, Tab_Skill, Tab_Wing } from './roleTabs';
import { SubSkillUI } from './skill/SubSkillUI';

/** The player's own character. */
export class RoleUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'roleUISkin02';
  declare equipBtn: Button;
  declare skillBtn: Button;
  declare mountBtn: Button;
  declare wingBtn: Button;
  protected override readonly tabSound = false;

  protected override get firstTab(): number {
    return this.data?.tabType || Tab_Equip;
  }
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_Equip, button: this.equipBtn, dot: Badge.EquipPage, page: () => new SubEquipUI() },
      { id: Tab_Skill, button: this.skillBtn, dot: Badge.SkillPage, page: () => new SubSkillUI() },
      {
        id: Tab_Mount,
        button: this.mountBtn,
        dot: Badge.Mount,
        page: () => new AuxMountUI({ auxType: AuxType_mount }),
        guard: () => FuncUtil.checkFuncOpen(Func_Mount),
      },
      {
        id: Tab_Wing,
        button: this.wingBtn,
        dot: Badge.Wing,
        page: () => new AuxWingUI({ auxType: AuxType_wing }),
        guard: () => FuncUtil.checkFuncOpen(Func_Wing),
      },
    ];
  }
  protected override refresh(): void {
    markRewardedLine({ [AuxType_mount]: this.mountBtn, [AuxType_wing]: this.wingBtn });
  }
}
