/** Of one part, as `DotUtil.genMagicDeviceDotType(part, kind)` numbers them. */
export const Dot_DeviceStar = 1;
export const Dot_DeviceSlot = 2;

/** The tabs of the hub. */
export const Dot_StarTab = 1376;
export const Dot_SlotTab = 1377;
export const Dot_EnchantTab = 1378;
/** The button to the two next ones. */
export const Dot_MakeOrResolve = 1379;
export const Dot_Build = 1380;
export const Dot_Resolve = 1382;
