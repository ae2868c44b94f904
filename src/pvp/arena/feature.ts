import type { Feature } from '../../app/Feature';
import { Panel_ArenaUI } from '../../ids/panels';
import { ArenaUI } from './ArenaUI';

export const arena = {
  panels: { [Panel_ArenaUI]: ArenaUI },
  // pending: `shops`: the `progress` of `Shop_Arena` and `Shop_ArenaWelfare`, the best place ever
  // pending: `opponent` and `followUp` of `FightType_Arena`
  // pending: `rewards` of kind 6, the season's
} satisfies Feature;
