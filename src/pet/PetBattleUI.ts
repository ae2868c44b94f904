import { SN } from '../boot/SN';
import { LineupPopup } from '../growth/aux2/LineupPopup';
import { FmSystemMgr } from '../growth/fly/fengmo/FmSystemMgr';

/** Puts a pet into the fight, or lets it stand by. */
export class PetBattleUI extends LineupPopup {
  readonly pskinName = 'petBattleUISkin';

  protected override initCommon(): void {
    super.initCommon();
    if (FmSystemMgr.ins().hasActiveSkill()) this.nameTwoFighters();
  }
  private nameTwoFighters(): void {
    const [fights, waits] = ['common_out', 'common_alternate'].map((key) => SN.GS(key) + SN.GS('common_battle'));
    const labels = [`${fights}1`, `${fights}2`, `${waits}1`, `${waits}2`];
    [this.battleBtn, this.prepare1Btn, this.prepare2Btn, this.prepare3Btn].forEach((button, place) => {
      if (button) button.label = labels[place];
    });
  }
}
