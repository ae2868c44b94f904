/*
 * Lays out the dots of the magic device screens and states when each one lights. The reg functions
 * return rows that give a rule by the name of its export, so a rule and its string have to be
 * renamed together. The rules share one function and two events through about, and leave the
 * decision to the device lines and MagicDeviceMgr.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { Dot_DeviceSlot, Dot_DeviceStar } from '../../growth/magic/device/dotKinds';
import { canBuild, canResolve, canUpgradeSlot, canUpStar } from '../../growth/magic/device/lines';
import { MagicDeviceMgr } from '../../growth/magic/device/MagicDeviceMgr';
import { MagicDevicePartTypeList } from '../../growth/magic/device/MagicDevicePartTypeList';
import { Badge } from '../../ids/badges';
import { DotEvent_BagItemChange, DotEvent_MagicEquipInfo, DotEvent_magicDeviceUI_subStarUI_draw } from '../../ids/dotEvents';
import { Func_MagicDevice } from '../../ids/functions';

/**
 * Each part gets its own dot type, and the part follows as the argument that the rule is called
 * with.
 */
const ofParts = (name: string, kind: number): DotRow[] =>
  MagicDevicePartTypeList.map((part) => dot(name, DotUtil.genMagicDeviceDotType(part, kind), part));

export const reg_magicDeviceUI_subStarUI = (): DotRow[] => [
  comp(Badge.MagicDeviceForge, [dot('Dot_magicDeviceUI_subStarUI_buildBtn_draw'), dot('Dot_magicDeviceUI_subStarUI_buildUI_resolveUI_draw')]),
  ...ofParts('Dot_magicDeviceUI_subStarUI_draw', Dot_DeviceStar),
];
export const reg_magicDeviceUI_subSlotUI = (): DotRow[] => ofParts('Dot_magicDeviceUI_subSlotUI_draw', Dot_DeviceSlot);

/** Putting a device on and locking one change no item. */
const about = { func: Func_MagicDevice, events: [DotEvent_BagItemChange, DotEvent_MagicEquipInfo] };

export const Dot_magicDeviceUI_subSlotUI_draw = rule((part: number) => ({ ...about, test: () => canUpgradeSlot(part) }));
export const Dot_magicDeviceUI_subStarUI_draw = rule((part: number) => ({
  ...about,
  events: [...about.events, DotEvent_magicDeviceUI_subStarUI_draw],
  // Either reason is enough, and hasBetter is asked only when the star can't go up.
  test: () => canUpStar(part) || MagicDeviceMgr.ins().hasBetter(part),
}));
/**
 * The badge is given here because the row of this rule names no dot type.
 */
export const Dot_magicDeviceUI_subStarUI_buildBtn_draw = rule(() => ({ ...about, test: canBuild }), Badge.MagicDeviceMake);
export const Dot_magicDeviceUI_subStarUI_buildUI_resolveUI_draw = rule(() => ({ ...about, test: canResolve }), Badge.MagicDeviceTakeApart);
