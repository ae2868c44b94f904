/*
 * Provides a push of three red packets and the data for a tip panel on packet 1. The five shares
 * in the panel match the count of 5 pushed for that packet.
 */
import { AttrType_GoldBind } from '../../src/ids/attrTypes';
import { Panel_FestivalRedPacketInfoTipUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/** One packet can be opened, one was, and of one nothing is left. */
export const tellRedPackets = (): void =>
  server.push('Festivalredpacket30595Nty', {
    redPacketIdList: [1, 2, 3],
    receivedList: [2],
    receivedCnt: [
      { ck: 1, cv: 5 },
      { ck: 3, cv: 1 },
    ],
  });
/**
 * Career and kind of money are fixed, so the rows differ by name and amount alone.
 */
const share = (roleName: string, receivedMoney: number) => ({ roleName, receivedMoney, roleCareer: 1, type: AttrType_GoldBind });

export const samples: Record<number, Sample> = {
  [Panel_FestivalRedPacketInfoTipUI]: {
    data: {
      redPacketId: 1,
      roleInfos: [share('清风徐来', 900), share('苏沐雪', 1400), share('一剑霜寒', 1400), share('云外听松', 800), share('江湖夜雨', 500)],
    },
    prepare: () => runActivities(),
  },
};
