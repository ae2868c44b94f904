/*
 * Sets up three panels for display, by panel number. The activity show needs a filled bag, the
 * server's day and two running activities first; the red packet panels make do with fixed data,
 * one with a confirm function that does nothing.
 */
import { Activity_KaifuActivityShow, Activity_TreasureGodEquipDial } from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/** The third day of a server. */
function playOpening(): void {
  fillBag();
  server.push('KaifuTimeNty', { openServerDays: 3 });
  runActivities(Activity_KaifuActivityShow, Activity_TreasureGodEquipDial);
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_ActivityShowUI]: { prepare: playOpening },
  [Panel.Panel_RedPacketBaseTipUI]: { data: { count: 50 } },
  [Panel.Panel_RedPacketBaseUI]: { data: { msg: '青衣的红包', tip: '恭喜发财，大吉大利', confirmFunc: () => {} } },
};
