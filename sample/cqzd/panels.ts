/*
 * Fills the two CQZD panels with sample data: a ranking that arrives as a server push, and a
 * closing message handed over directly.
 */
import { AuxType_mount, AuxType_wing } from '../../src/ids/auxTypes';
import { Panel_CQZDRankUI, Panel_CQZDRewardUI } from '../../src/ids/panels';
import { Clock } from '../../src/platform/Clock';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { ranks } from '../../testing/specialMaps';

const [first] = ranks;
/**
 * Both kinds of look use the same id, 200003.
 */
const skins = [AuxType_mount, AuxType_wing].map((ck) => ({ ck, cv: 200_003 }));

export const samples: Record<number, Sample> = {
  [Panel_CQZDRankUI]: {
    data: { currentFlag: true },
    // The push waits for the next frame, so `prepare` has returned before the ranks arrive.
    prepare: () => Clock.ins().nextFrame(() => server.push('CqzdRankNty', { ranks, myRank: 12 })),
  },
  [Panel_CQZDRewardUI]: {
    data: {
      cqzd_end_nty: {
        top1Info: { id: first.roleId, name: first.name, career: 2, skins },
        myRewards: [
          { ck: 1001, cv: 5 },
          { ck: 1002, cv: 1 },
        ],
      },
    },
  },
};
