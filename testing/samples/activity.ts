/*
 * Open data for two red packet panels; neither sample prepares any state of the managers.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../samples';

export const samples: Record<number, Sample> = {
  [Panel.Panel_RedPacketBaseTipUI]: { data: { count: 50 } },
  [Panel.Panel_RedPacketBaseUI]: { data: { msg: '青衣的红包', tip: '恭喜发财，大吉大利', confirmFunc: () => {} } },
};
