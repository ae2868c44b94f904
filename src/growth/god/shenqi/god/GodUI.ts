/*
 * Joins four pages under one row of tabs. The spirit and weapon pages are built by the factories
 * in createTabs, while pills and meridians are first tried as pages on parts of this panel's own
 * skin. Three of the tabs have a guard that asks whether their function is open; the spirit tab
 * has none and is the default.
 */
import { FuncUtil } from '../../../../app/FuncUtil';
import type { AnyPanel } from '../../../../app/PanelUILayer';
import { type Tab, TabHubUI } from '../../../../app/TabHubUI';
import { AuxType_jingling, AuxType_shenbing } from '../../../../ids/auxTypes';
import { Badge } from '../../../../ids/badges';
import { Func_GodMedicine, Func_GodMeridian, Func_Shenbing } from '../../../../ids/functions';
import type { Button } from '../../../../platform/ui/controls';
import { keepParts } from '../../../../platform/ui/standIns';
import { AuxJinglingUI } from '../../../aux1/AuxJinglingUI';
import { AuxShenbingUI } from '../../../aux1/AuxShenbingUI';
import { markRewardedLine } from '../../../aux1/eventMarks';
import { MedicineUI } from './MedicineUI';
import { MeridianUI } from './MeridianUI';
import { Tab_Jingling, Tab_Medicine, Tab_Meridian, Tab_Shenbing } from './tabs';

/**
 * Returns a function so that the check runs when the guard is called, not when the list of tabs is
 * built.
 */
const needs = (funcId: number) => (): boolean => FuncUtil.checkFuncOpen(funcId);

/** What makes a role divine: its spirit, its weapon, pills and meridians. */
export class GodUI extends TabHubUI<{ tabType?: number } | undefined> {
  readonly pskinName = 'godUISkin';
  declare godBtn: Button;
  declare godWeaponBtn: Button;
  declare medicineBtn: Button;
  declare meridianBtn: Button;
  protected override readonly tabSound = false;

  protected override initCommon(): void {
    // Both pages are registered before the base class does its own setup, so that setup already
    // finds them.
    this.keepPage(Tab_Medicine, new MedicineUI());
    this.keepPage(Tab_Meridian, new MeridianUI());
    super.initCommon();
  }
  protected override refresh(): void {
    markRewardedLine({ [AuxType_jingling]: this.godBtn, [AuxType_shenbing]: this.godWeaponBtn });
  }
  /** Pills and meridians stand in the skin of the panel itself, and are hidden until their tab is shown. */
  private keepPage(tabType: number, page: AnyPanel): void {
    // When keepParts reports false, nothing is registered or hidden, and the tab has only its page
    // factory from createTabs.
    if (!keepParts(page, this)) return;
    this.regSubLayer(tabType, page);
    page.visible = false;
  }
  protected createTabs(): Tab[] {
    return [
      { id: Tab_Jingling, button: this.godBtn, dot: Badge.Jingling, page: () => new AuxJinglingUI({ auxType: AuxType_jingling }) },
      {
        id: Tab_Shenbing,
        button: this.godWeaponBtn,
        dot: Badge.Shenbing,
        page: () => new AuxShenbingUI({ auxType: AuxType_shenbing }),
        guard: needs(Func_Shenbing),
      },
      {
        id: Tab_Medicine,
        button: this.medicineBtn,
        dot: Badge.GodMedicine,
        page: () => new MedicineUI(),
        guard: needs(Func_GodMedicine),
        tellAgain: true,
      },
      { id: Tab_Meridian, button: this.meridianBtn, dot: Badge.GodMeridian, page: () => new MeridianUI(), guard: needs(Func_GodMeridian) },
    ];
  }
  /**
   * The panel may be opened without data. Only a missing tabType falls back to the spirit tab; a
   * type of 0 would be kept.
   */
  protected get firstTab(): number {
    return this.data?.tabType ?? Tab_Jingling;
  }
  override selTab(tabType: number): void {
    // An unknown type is only logged here; the call still goes on to the base class.
    if (!this.tabTypes.includes(tabType)) console.error('Unkown Tab Sellected!!!');
    super.selTab(tabType);
  }
}
