import { FightTypeCfg } from '../FightTypeCfg';
import { GuanqiaCfg } from '../GuanqiaCfg';
import { STAGE_FIGHTS } from '../stage/fightKinds';

/** Stages have names of their own. */
export const fightTitle = (fightType: number, param1: number): string =>
  STAGE_FIGHTS.includes(fightType) ? GuanqiaCfg.ins().getGuanqiaTitle(param1) : FightTypeCfg.ins().getName(fightType);
