import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/magicRing';
import { AuxType_devilring } from '../../../ids/auxTypes';
import { MagicCfg } from '../magic/MagicCfg';

export const magicRing = {
  dots,
  looks: { [AuxType_devilring]: { key: (ringId) => MagicCfg.ins().getMagicRingResKey(MagicCfg.ins().getMagicRingResId(ringId)) } },
} satisfies Feature;
