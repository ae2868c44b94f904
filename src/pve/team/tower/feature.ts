import type { Feature } from '../../../app/Feature';
import { FightType_Yaoshendian } from '../../../ids/fightTypes';
import { YaoshendianMgr } from './YaoshendianMgr';

export const teamTower = { fights: { [FightType_Yaoshendian]: { skipAtOnce: () => YaoshendianMgr.ins().isViewReport() } } } satisfies Feature;
