import { SN } from '../../../boot/SN';
import type { StepPayment } from '../../../common/growth/payment';
import { Sound_BtnTap } from '../../../ids/sounds';
import { Ev_Change } from '../../../platform/events';
import type { CheckBox } from '../../../platform/ui/controls';

/** The box with which the player lets the server buy what is missing. */
export function bindAutoBuy(box: CheckBox, payment: StepPayment): void {
  box.on(Ev_Change, () => {
    SN.playEffect(Sound_BtnTap);
    payment.setAutoBuy(box.selected);
  });
}
