/** The parts that wear a magic device, in the order in which they are shown. */
export const MagicDevicePartTypeList: readonly number[] = [1, 2, 3, 4, 5, 6];
