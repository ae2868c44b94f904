/*
 * Registers the recharge panels, a reward cell, the message handler and the dot rules as one
 * feature object, and types the payloads of two local messages.
 */
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/recharge';
import type { LocalMsg_FIVETIMES_RECHARGE, LocalMsg_MainBattleUI_CloseFiveTimesRchgTips } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { ConfirmFiveRechargeUI } from './ConfirmFiveRechargeUI';
import { FiveTimesRechargeUI } from './FiveTimesRechargeUI';
import { OfferRewardCell } from './OfferRewardCell';
import { RechargeGuideUI } from './RechargeGuideUI';
import { RechargeMsgHdlr } from './RechargeMsgHdlr';
import { RechargeUI } from './RechargeUI';
import { VipUI } from './VipUI';

/**
 * Merges into the interface of the app, so that these two messages are checked against their
 * payloads wherever they are used. The keys are needed as types alone, hence the type import.
 */
declare module '../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_MainBattleUI_CloseFiveTimesRchgTips]: { id: number };
    [LocalMsg_FIVETIMES_RECHARGE]: { visible: boolean };
  }
}

export const recharge = {
  panels: {
    [Panel.Panel_ConfirmFiveRechargeUI]: ConfirmFiveRechargeUI,
    [Panel.Panel_FiveTimesRechargeUI]: FiveTimesRechargeUI,
    [Panel.Panel_Recharge]: RechargeUI,
    [Panel.Panel_RechargeGuideUI]: RechargeGuideUI,
    [Panel.Panel_VipUI]: VipUI,
  },
  cells: { OfferRewardCell },
  handlers: [RechargeMsgHdlr],
  dots,
} satisfies Feature;
