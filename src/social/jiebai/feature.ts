import type { Feature } from '../../app/Feature';
import * as Panel from '../../ids/panels';
import { JieBaiBeInviteUI } from './JieBaiBeInviteUI';
import { JieBaiCeremonyGrp } from './JieBaiCeremonyGrp';
import { JieBaiConfirmUI } from './JieBaiConfirmUI';
import { JieBaiFriendsListUI } from './JieBaiFriendsListUI';
import { JieBaiHouseDetailUI } from './JieBaiHouseDetailUI';
import { JieBaiHouseGrp } from './JieBaiHouseGrp';
import { JieBaiHouseUpDrawUI } from './JieBaiHouseUpDrawUI';
import { JieBaiLeaderChangeUI } from './JieBaiLeaderChangeUI';
import { JieBaiMgr } from './JieBaiMgr';
import { JieBaiMsgHdlr } from './JieBaiMsgHdlr';
import { JieBaiPersonsKictoutUI } from './JieBaiPersonsKictoutUI';
import { JieBaiSlotCell } from './JieBaiSlotCell';
import { JieBaiTitleChoiceUI } from './JieBaiTitleChoiceUI';

const panels = {
  [Panel.Panel_JieBaiTitleChoice]: JieBaiTitleChoiceUI,
  [Panel.Panel_JieBaiHouseUpDrawUI]: JieBaiHouseUpDrawUI,
  [Panel.Panel_JieBaiPersonsKictoutUI]: JieBaiPersonsKictoutUI,
  [Panel.Panel_JieBaiLeaderChangeUI]: JieBaiLeaderChangeUI,
  [Panel.Panel_JieBaiConfirmUI]: JieBaiConfirmUI,
  [Panel.Panel_JieBaiHouseDetailUI]: JieBaiHouseDetailUI,
  [Panel.Panel_JieBaiFriendsListUI]: JieBaiFriendsListUI,
  [Panel.Panel_JieBaiBeInviteUI]: JieBaiBeInviteUI,
};
export const jiebai = {
  panels,
  smallPanels: Object.keys(panels).map(Number), // all are windows over the tab or the HUD
  cells: { JieBaiCeremonyGrp, JieBaiHouseGrp, JieBaiSlotCell },
  handlers: [JieBaiMsgHdlr],
  selfInfo: () => ({ jiebaiId: JieBaiMgr.ins().getJieBaiId() }),
} satisfies Feature;
