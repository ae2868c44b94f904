import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/firstRecharge';
import { Panel_FirstRecharge, Panel_FirstRechargeLoginGiftUI, Panel_FirstRchgGiftUI } from '../../ids/panels';
import { FirstRchgGiftUI } from './FirstRchgGiftUI';
import { FirstRechargeLoginGiftUI } from './FirstRechargeLoginGiftUI';
import { FirstRechargeMsgHdlr } from './FirstRechargeMsgHdlr';
import { FirstRechargeUI } from './FirstRechargeUI';

export const firstRecharge = {
  panels: {
    [Panel_FirstRecharge]: FirstRechargeUI,
    [Panel_FirstRchgGiftUI]: FirstRchgGiftUI,
    [Panel_FirstRechargeLoginGiftUI]: FirstRechargeLoginGiftUI,
  },
  smallPanels: [Panel_FirstRchgGiftUI],
  handlers: [FirstRechargeMsgHdlr],
  dots,
} satisfies Feature;
