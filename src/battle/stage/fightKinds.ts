import * as Fight from '../../ids/fightTypes';

/** Fights in passing on the map: its music goes on, and they have no title and no skip button. */
export const FIELD_FIGHTS: readonly number[] = [Fight.FightType_Guaji, Fight.FightType_PetCapture];
/** Fights that the client computes and whose reward it asks for. */
export const ASKS_AWARD: readonly number[] = [Fight.FightType_Guaji, Fight.FightType_GuanqiaClient];
export const STAGE_FIGHTS: readonly number[] = [Fight.FightType_Guanqia, Fight.FightType_GuanqiaClient];
/** Fights against a boss that many players hurt, with a ranking. */
export const RANKED_FIGHTS: readonly number[] = [Fight.FightType_HurtRankBoss, Fight.FightType_KuafuFisheryBoss];
/** The main HUD makes room for these. */
export const BOSS_FIGHTS: readonly number[] = [
  ...STAGE_FIGHTS,
  Fight.FightType_DailyBoss,
  Fight.FightType_HurtRankBoss,
  Fight.FightType_WildBoss,
  Fight.FightType_KuafuBoss,
  Fight.FightType_GuildBoss,
  Fight.FightType_LingjieBoss,
  Fight.FightType_JindiBoss46,
  Fight.FightType_JindiBoss47,
  Fight.FightType_FestivalBoss,
  Fight.FightType_KuafuFisheryBoss,
  Fight.FightType_HefuBoss,
];
