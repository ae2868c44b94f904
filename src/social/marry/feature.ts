import type { Feature } from '../../app/Feature';
import type { LocalMsg_MARRY_SelProposalTar } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import * as dots from '../../dot/rules/marry';
import { DivorceUI } from './DivorceUI';
import { HouseAttrUI } from './HouseAttrUI';
import { HouseUpDrawUI } from './HouseUpDrawUI';
import { MarryCertificateUI } from './MarryCertificateUI';
import { MarryMgr, type ProposalTarInfo } from './MarryMgr';
import { MarryMsgHdlr } from './MarryMsgHdlr';
import { MarryUI } from './MarryUI';
import { PresentFlowerUI } from './PresentFlowerUI';
import { ProposalTarListUI } from './ProposalTarListUI';
import { ProposalUI } from './ProposalUI';
import { RecvFlowerUI } from './RecvFlowerUI';

declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** Whom the player wants to propose to. */
    [LocalMsg_MARRY_SelProposalTar]: { info: ProposalTarInfo };
  }
}

export const marry = {
  panels: {
    [Panel.Panel_MarryUI]: MarryUI,
    [Panel.Panel_ProposalTarListUI]: ProposalTarListUI,
    [Panel.Panel_ProposalUI]: ProposalUI,
    [Panel.Panel_RecvFlowerUI]: RecvFlowerUI,
    [Panel.Panel_PresentFlowerUI]: PresentFlowerUI,
    [Panel.Panel_MarryCertificateUI]: MarryCertificateUI,
    [Panel.Panel_DivorceUI]: DivorceUI,
    [Panel.Panel_HouseAttrUI]: HouseAttrUI,
    [Panel.Panel_HouseUpDrawUI]: HouseUpDrawUI,
  },
  smallPanels: [
    Panel.Panel_ProposalTarListUI,
    Panel.Panel_MarryCertificateUI,
    Panel.Panel_DivorceUI,
    Panel.Panel_HouseAttrUI,
    Panel.Panel_HouseUpDrawUI,
  ],
  handlers: [MarryMsgHdlr],
  selfInfo: () => (MarryMgr.ins().hasMate() ? { mateName: MarryMgr.ins().getMateName() } : {}),
  dots,
} satisfies Feature;
