/*
 * Pushes invented server messages so that the device panels have something to show. One function
 * fills the role, the devices and the bag, and the table below ties it to each panel id, with
 * opening data where a panel is about one part or one device. The treasure panel needs its
 * activity running as well, so its preparation adds that step.
 */
import { attrCoefficient } from '../../src/growth/magic/device/values';
import { Activity_KaifuMagicDeviceTreasure } from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { runActivities } from '../../testing/activities';
import { server } from '../../testing/server';

/**
 * Pairs of attribute type and value. A type raised by attrCoefficient means a percentage. A device
 * takes the first so many pairs, so the order decides what is seen: a device with three shows two
 * flat lines and one percentage.
 */
const enchants = [
  [1, 1600],
  [2, 90],
  [2 + attrCoefficient, 12],
  [3, 30],
  [7, 10],
  [1 + attrCoefficient, 6],
  [8, 25],
];
/** Id, kind, quality, stars, and how many enchantments. */
const worn = [
  [1, 13921, 6, 4, 7],
  [2, 13922, 2, 0, 1],
  [3, 13923, 3, 2, 2],
  [4, 13924, 5, 7, 3],
];
/**
 * Same columns as above, with ids from 11 so that none meets a worn one. Device 13 outdoes worn
 * device 2, with quality 5 against 2 for the same kind, and 15 has no enchantments at all.
 */
const spare = [
  [11, 13921, 3, 0, 3],
  [12, 13921, 1, 0, 1],
  [13, 13922, 5, 0, 4],
  [14, 13925, 4, 0, 2],
  [15, 13923, 1, 0, 0],
];

/** Four of the six parts wear a device; a better one is spare for the second, and one for the empty fifth. */
export function playMagicDevices(): void {
  server.push('RoleInfoNty', { name: '云中君', career: 1, lv: 400, attrs: [] });
  const advAttrs = enchants.map(([ck, cv]) => ({ ck, cv }));
  // Parts 5 and 6 have no row among the worn, so their id falls back to 0, which means empty.
  // Device 12 is locked, and 14 is shown as the last one made.
  server.push('MagicEquipInfoNty', {
    libs: [1, 2, 3, 4, 5, 6].map((index) => ({ index, id: worn[index - 1]?.[0] ?? 0, lv: [8, 3, 20, 1, 1, 1][index - 1], exp: index < 3 ? 20 : 0 })),
    equips: [...worn, ...spare].map(([id, itemId, quality, lv, count]) => ({ id, itemId, quality, lv, advAttrs: advAttrs.slice(0, count) })),
    lockIds: [12],
    count: 5,
    id: 14,
  });
  for (let itemId = 13901; itemId <= 13908; itemId++) server.push('BagItemChangeNty', { id: itemId, itemId, count: 20 });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_MagicDeviceUI]: { prepare: playMagicDevices },
  [Panel.Panel_MagicDeviceEquipListUI]: { data: { partId: 1 }, prepare: playMagicDevices },
  [Panel.Panel_MagicDeviceEquipTipUI]: { data: { id: 11, isShowBtn: true }, prepare: playMagicDevices },
  [Panel.Panel_MagicDeviceCopyEquipListUI]: { data: { partId: 1 }, prepare: playMagicDevices },
  [Panel.Panel_MagicDeviceBuildResolveUI]: { prepare: playMagicDevices },
  [Panel.Panel_MagicDeviceResonanceUI]: { prepare: playMagicDevices },
  [Panel.Panel_MagicDeviceTreasureUI]: {
    prepare: () => {
      playMagicDevices();
      runActivities(Activity_KaifuMagicDeviceTreasure);
    },
  },
};
