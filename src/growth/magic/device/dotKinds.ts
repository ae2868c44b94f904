/** Of one part, as `DotUtil.genMagicDeviceDotType(part, kind)` numbers them. */
export const Dot_DeviceStar = 1;
export const Dot_DeviceSlot = 2;
