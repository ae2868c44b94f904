import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/kaifuSingle';
import { Panel_GodPetComingUI, Panel_MagicLimitTimeUnlockUI } from '../../../ids/panels';
import { GodPetComingUI } from './GodPetComingUI';
import { IntimacyTargetMsgHdlr } from './IntimacyTargetMsgHdlr';
import { MagicLimitTimeUnlockUI } from './MagicLimitTimeUnlockUI';

export const kaifuSingle = {
  panels: { [Panel_GodPetComingUI]: GodPetComingUI, [Panel_MagicLimitTimeUnlockUI]: MagicLimitTimeUnlockUI },
  dots,
  handlers: [IntimacyTargetMsgHdlr],
} satisfies Feature;
