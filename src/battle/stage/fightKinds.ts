import * as Fight from '../../ids/fightTypes';

/** Fights at whose start the map's music goes on. */
export const QUIET: readonly number[] = [Fight.FightType_Guaji, Fight.FightType_PetCapture];
/** Fights that the client computes and whose reward it asks for. */
export const ASKS_AWARD: readonly number[] = [Fight.FightType_Guaji, Fight.FightType_GuanqiaClient];
export const STAGE_FIGHTS: readonly number[] = [Fight.FightType_Guanqia, Fight.FightType_GuanqiaClient];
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
