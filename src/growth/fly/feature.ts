/*
 * Registers the discount gift panel and supplies the level for the fly look. That level is read
 * from `FlyMgr` when asked for, not on loading.
 */
import type { Feature } from '../../app/Feature';
import { Look_Fly } from '../../common/model/slots';
import { Panel_FlyDiscountGiftUI } from '../../ids/panels';
import { FlyDiscountGiftUI } from './FlyDiscountGiftUI';
import { FlyMgr } from './FlyMgr';

export const fly = {
  panels: { [Panel_FlyDiscountGiftUI]: FlyDiscountGiftUI },
  // pending: `skills` of `PSkillOwner_FlyTalent`: `passiveType`
  looks: { [Look_Fly]: { own: () => FlyMgr.ins().getLv() } },
} satisfies Feature;
