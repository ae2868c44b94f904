import { FightType_Guanqia, FightType_GuanqiaClient } from '../../ids/fightTypes';
import { FightTypeCfg } from '../FightTypeCfg';
import { GuanqiaCfg } from '../GuanqiaCfg';

/** Stages have names of their own. */
export const fightTitle = (fightType: number, param1: number): string =>
  fightType === FightType_Guanqia || fightType === FightType_GuanqiaClient
    ? GuanqiaCfg.ins().getGuanqiaTitle(param1)
    : FightTypeCfg.ins().getName(fightType);
