import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/magic';
import { AuxType_magic } from '../../../ids/auxTypes';
import * as Panel from '../../../ids/panels';
import { AuxMgr } from '../../aux1/AuxMgr';
import { MagicMgr } from './MagicMgr';
import { MagicMsgHdlr } from './MagicMsgHdlr';
import { MagicUI } from './MagicUI';

export const magic = {
  panels: { [Panel.Panel_MagicUI]: MagicUI },
  handlers: [MagicMsgHdlr],
  dots,
  looks: {
    [AuxType_magic]: {
      key: (skinId) => AuxMgr.ins().getCfg(AuxType_magic).getSkinResKey(skinId),
      own: () => MagicMgr.ins().getMagicSkinId(),
    },
  },
} satisfies Feature;
