import type { Feature } from '../../../app/Feature';
import { EquipSrc_MagicDevice } from '../../../common/item/equipSrc';
import * as dots from '../../../dot/rules/magicDevice';
import type { LocalMsg_MD_TRANSFER_CHECK_COPYEQUIP } from '../../../ids/localMessages';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDeviceMsgHdlr } from './MagicDeviceMsgHdlr';
import { MagicDeviceUtil } from './MagicDeviceUtil';

declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** The device whose enchantments are to be transferred. */
    [LocalMsg_MD_TRANSFER_CHECK_COPYEQUIP]: { id: number };
  }
}

export const magicDevice = {
  handlers: [MagicDeviceMsgHdlr],
  dots,
  items: {
    [EquipSrc_MagicDevice]: {
      icon: (id) => MagicDeviceCfg.ins().getItemIconUrl(id),
      name: (id) => MagicDeviceCfg.ins().getMdNameById(id),
      quality: (id) => MagicDeviceCfg.ins().getMdQualityById(id),
      tipColor: (quality) => MagicDeviceUtil.getEquipNameColorStrByQuality(quality),
    },
  },
} satisfies Feature;
