import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/syzygy';
import { AuxType_heti } from '../../../ids/auxTypes';
import { SyzygyCfg } from './SyzygyCfg';

export const syzygy = {
  // pending: `skills` of `AuxType_heti`, `SkillOwner_SyzygySkin` and `PSkillOwner_SyzygySkin`: `activeRow`, `passiveType`, `passiveNameUrl`
  dots,
  looks: { [AuxType_heti]: { key: (beastId) => SyzygyCfg.ins().getBeastResKeyById(beastId) } },
} satisfies Feature;
