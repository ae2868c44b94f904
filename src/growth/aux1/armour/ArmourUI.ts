/*
 * Builds a hub of four tabs for the companion named by auxType and typeId. The three lines share
 * one page class and differ only in the kind passed as armourTabType, while the gems have a page
 * of their own. Each tab carries its button, its dot type and a guard; the page is a factory, so
 * building the tabs creates no page.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { FuncUtil } from '../../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import type { Button, Label } from '../../../platform/ui/controls';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import * as Kinds from './armourKinds';
import { ArmourUtil } from './ArmourUtil';
import { SubArmourGemUI } from './SubArmourGemUI';
import { SubArmourUI } from './SubArmourUI';

/** The armour of one companion: three ways to raise its parts, and their gems. */
export class ArmourUI extends TabHubUI<{ auxType: number; typeId: number }> {
  readonly pskinName = 'armourUISkin';
  /** Names the companion that wears the armour. */
  declare titleLabel: Label;
  declare stageBtn: Button;
  declare starBtn: Button;
  declare cuilianBtn: Button;
  declare gemBtn: Button;
  protected override readonly descKey = 'armour';

  protected override get firstTab(): number {
    return Kinds.Armour_Stage;
  }
  protected override initCommon(): void {
    const { auxType, typeId } = this.data;
    this.titleLabel.text = Aux2Mgr.ins().getMgr(auxType).getName(typeId);
    super.initCommon();
  }
  protected override createTabs(): Tab[] {
    const lines = [
      [Kinds.Armour_Stage, this.stageBtn],
      [Kinds.Armour_Star, this.starBtn],
      [Kinds.Armour_Cuilian, this.cuilianBtn],
    ] as const;
    const dot = (kind: number): number => DotUtil.genArmourDotType(this.data.auxType, this.data.typeId, kind);
    // Returns a closure, so whether the function is open is worked out when the guard is called,
    // not when the tabs are built. The `!` relies on the companion having an entry for this kind
    // in armourFuncs.
    const guard = (kind: number) => (): boolean => FuncUtil.checkFuncOpen(ArmourUtil.ArmourType2FuncId(this.data.auxType, kind)!);
    return [
      ...lines.map(([kind, button]) => ({
        id: kind,
        button,
        dot: dot(kind),
        guard: guard(kind),
        page: () => new SubArmourUI({ ...this.data, armourTabType: kind }),
      })),
      {
        id: Kinds.Armour_Gem,
        button: this.gemBtn,
        dot: dot(Kinds.Armour_Gem),
        guard: guard(Kinds.Armour_Gem),
        page: () => new SubArmourGemUI(this.data),
      },
    ];
  }
}
