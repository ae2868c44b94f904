/** What the badges of one part are about, for `DotUtil.genMagicDeviceDotType(part, kind)`. */
export const Dot_DeviceStar = 1;
export const Dot_DeviceSlot = 2;
