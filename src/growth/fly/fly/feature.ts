import type { Feature } from '../../../app/Feature';
import { PSkillOwner_FlyTalent } from '../../../battle/skillOwners';
import { Look_Fly } from '../../../common/model/slots';
import * as dots from '../../../dot/rules/fly';
import * as Panel from '../../../ids/panels';
import { FlyCfg } from './FlyCfg';
import { FlyDiscountGiftUI } from './FlyDiscountGiftUI';
import { FlyMgr } from './FlyMgr';
import { FlyMsgHdlr } from './FlyMsgHdlr';
import { FlyUI } from './FlyUI';
import { FlyUpDetailUI } from './FlyUpDetailUI';

export const fly = {
  panels: {
    [Panel.Panel_FlyDiscountGiftUI]: FlyDiscountGiftUI,
    [Panel.Panel_FlyUI]: FlyUI,
    [Panel.Panel_FlyUpDetailUI]: FlyUpDetailUI,
  },
  smallPanels: [Panel.Panel_FlyUpDetailUI],
  handlers: [FlyMsgHdlr],
  looks: { [Look_Fly]: { own: () => FlyMgr.ins().getLv() } },
  dots,
  skills: { [PSkillOwner_FlyTalent]: { passiveType: (id) => FlyCfg.ins().getTalentPSkillPassiveType(id) } },
} satisfies Feature;
