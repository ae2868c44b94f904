/*
 * Gathers the gift screens for the app in one `Feature` object: panel ids with their classes, the
 * small panels, the message handlers, the town icons and the badge rules. The common and the totem
 * panel open the same class, so this map does not decide what differs between them. Every id among
 * the small panels also has a class in the map.
 */
import { CommonGiftUI } from '../../activity/base/CommonGiftUI';
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/gift';
import * as Panel from '../../ids/panels';
import { CreateActivityMsgHdlr } from './CreateActivityMsgHdlr';
import { CreateRoleGiftMsgHdlr } from './CreateRoleGiftMsgHdlr';
import { CreateRoleGiftUI } from './CreateRoleGiftUI';
import { DailyBuyUI } from './DailyBuyUI';
import { DailyRechargeUI } from './DailyRechargeUI';
import { DirectUpgradeGiftUI } from './DirectUpgradeGiftUI';
import { EverydayBigGiftUI } from './EverydayBigGiftUI';
import { ExclusivePetGiftUI } from './ExclusivePetGiftUI';
import { ExclusiveRechargeGiftUI } from './ExclusiveRechargeGiftUI';
import { OneGoldGiftMsgHdlr } from './OneGoldGiftMsgHdlr';
import { OneYuanGiftUI } from './OneYuanGiftUI';
import { RechargeDirectlyUI } from './RechargeDirectlyUI';
import { RemedyGiftUI } from './RemedyGiftUI';
import { TiannvSkinGiftUI } from './TiannvSkinGiftUI';
import { ZeroYuanGiftUI } from './ZeroYuanGiftUI';
import { townIcons } from './townIcons';

/**
 * `satisfies` checks the shape against `Feature` but keeps the object's own, narrower type for
 * those who import it. The panel keys are computed from constants, so they have to differ in
 * value: of two equal keys, just the later class would remain.
 */
export const gift = {
  panels: {
    [Panel.Panel_CommonGiftUI]: CommonGiftUI,
    [Panel.Panel_TotemGiftUI]: CommonGiftUI,
    [Panel.Panel_TiannvSkinGiftUI]: TiannvSkinGiftUI,
    [Panel.Panel_RemedyGiftUI]: RemedyGiftUI,
    [Panel.Panel_ExclusivePetGiftUI]: ExclusivePetGiftUI,
    [Panel.Panel_ExclusiveRechargeGiftUI]: ExclusiveRechargeGiftUI,
    [Panel.Panel_EverydayBigGiftUI]: EverydayBigGiftUI,
    [Panel.Panel_DirectUpgradeGiftUI]: DirectUpgradeGiftUI,
    [Panel.Panel_CreateRoleGiftUI]: CreateRoleGiftUI,
    [Panel.Panel_DailyBuyUI]: DailyBuyUI,
    [Panel.Panel_DailyRechargeUI]: DailyRechargeUI,
    [Panel.Panel_RechargeDirectlyUI]: RechargeDirectlyUI,
    [Panel.Panel_ZeroYuanGiftUI]: ZeroYuanGiftUI,
    [Panel.Panel_OneYuanGiftUI]: OneYuanGiftUI,
  },
  smallPanels: [
    Panel.Panel_TiannvSkinGiftUI,
    Panel.Panel_EverydayBigGiftUI,
    Panel.Panel_DirectUpgradeGiftUI,
    Panel.Panel_ZeroYuanGiftUI,
    Panel.Panel_RemedyGiftUI,
    Panel.Panel_ExclusiveRechargeGiftUI,
    Panel.Panel_OneYuanGiftUI,
  ],
  handlers: [CreateActivityMsgHdlr, CreateRoleGiftMsgHdlr, OneGoldGiftMsgHdlr],
  townIcons,
  dots,
} satisfies Feature;
