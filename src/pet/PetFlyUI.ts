import { DotUtil } from '../app/dot/DotUtil';
import { type Tab, TabHubUI } from '../app/TabHubUI';
import { AuxType_pet } from '../ids/auxTypes';
import { NetMsg_AUX2_onFlyInfoNty } from '../ids/netMessages';
import type { Button } from '../platform/ui/controls';
import { Dot_PetFly } from './dotKinds';
import { SubPetFlyUI } from './SubPetFlyUI';
import { SubPetRecoverUI } from './SubPetRecoverUI';
import { Tab_PetFly, Tab_PetRecover } from './tabs';

/** One pet learns to fly; what others have learnt can be taken back. */
export class PetFlyUI extends TabHubUI<{ tabType?: number; auxType: number; typeId: number } | void> {
  readonly pskinName = 'petFlyUISkin';
  protected override readonly redrawsOn = [NetMsg_AUX2_onFlyInfoNty];
  declare flyBtn: Button;
  declare recoverBtn: Button;

  private get pet(): { auxType: number; typeId: number } {
    const { auxType = AuxType_pet, typeId = 0 } = this.data ?? {};
    return { auxType, typeId };
  }
  protected get firstTab(): number {
    return this.data?.tabType || Tab_PetFly;
  }
  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_PetFly, button: this.flyBtn, page: () => new SubPetFlyUI(this.pet), tellAgain: true, descKey: 'pet_fly' },
      { id: Tab_PetRecover, button: this.recoverBtn, page: () => new SubPetRecoverUI(), tellAgain: true, descKey: 'pet_recover' },
    ];
  }
  protected override initCommon(): void {
    super.initCommon();
    this.addDotImg(this.flyBtn);
  }
  protected override onDotsChanged(): void {
    this.refresh();
  }
  protected override refresh(): void {
    this.switchDotImg(this.flyBtn, DotUtil.isPetDotActive(this.pet.typeId, Dot_PetFly, true));
  }
}
