/*
 * Registers the activity panels under their ids together with the dot rules, while `satisfies`
 * checks the shape against Feature and keeps the exact keys in the type.
 */
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/guildActivity';
import * as Panel from '../../ids/panels';
import { GuildActiveUI } from './GuildActiveUI';
import { GuildCallUI } from './GuildCallUI';
import { GuildRewardDetailUI } from './GuildRewardDetailUI';
import { GuildTaskGotoUI } from './GuildTaskGotoUI';

export const guildActivity = {
  panels: {
    [Panel.Panel_GuildActiveUI]: GuildActiveUI,
    [Panel.Panel_GuildRewardDetailUI]: GuildRewardDetailUI,
    [Panel.Panel_GuildTaskGotoUI]: GuildTaskGotoUI,
    [Panel.Panel_GuildCallUI]: GuildCallUI,
  },
  dots,
} satisfies Feature;
