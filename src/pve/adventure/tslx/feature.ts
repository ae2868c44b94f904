import type { Feature } from '../../../app/Feature';
import { FightType_TSLX } from '../../../ids/fightTypes';
import { TSLXMgr } from './TSLXMgr';

export const tslx = { fights: { [FightType_TSLX]: { skipAtOnce: (stage) => stage <= TSLXMgr.ins().getLastMaxGuanqiaId() } } } satisfies Feature;
