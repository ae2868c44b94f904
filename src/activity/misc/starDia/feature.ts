/*
 * Gathers the star map's panels, message handler, town icon and dot rules into one feature record.
 * It also types the local message by which a reward row tells its panel what was chosen.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/starDia';
import { Activity_TreasureStarDia } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import type { LocalMsg_STARDIA_SelReward } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { StarDiaMsgHdlr } from './StarDiaMsgHdlr';
import { StarDiaUI } from './StarDiaUI';
import { StarRewardConfirmUI } from './StarRewardConfirmUI';
import { StarRewardShowUI } from './StarRewardShowUI';

/**
 * Adds to the shared payload types and leaves nothing at run time. The sender takes 1 off the
 * tier's order, so tier 1 arrives as index 0, its place in the array of choices.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** The reward that the player wants from a tier; tiers count from 0 here. */
    [LocalMsg_STARDIA_SelReward]: { index: number; id: number };
  }
}

/**
 * Using satisfies checks the record against Feature while keeping its own, narrower type.
 */
export const starDia = {
  panels: {
    [Panel.Panel_StarDiaUI]: StarDiaUI,
    [Panel.Panel_StarRewardShowUI]: StarRewardShowUI,
    [Panel.Panel_StarRewardConfirmUI]: StarRewardConfirmUI,
  },
  handlers: [StarDiaMsgHdlr],
  townIcons: {
    draws: [icon('starDiaGrp', Activity_TreasureStarDia, Panel.Panel_StarDiaUI, { dot: Badge.StarDiaDraw })],
  },
  dots,
} satisfies Feature;
