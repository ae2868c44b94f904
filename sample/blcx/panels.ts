import { AuxType_mount, AuxType_wing } from '../../src/ids/auxTypes';
import { FightType_BLCX } from '../../src/ids/fightTypes';
import * as Panel from '../../src/ids/panels';
import { RoleMgr } from '../../src/role/RoleMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { ranks } from '../../testing/specialMaps';
import { playRole } from '../role/panels';
import { members } from '../team/panels';

const rewards = (...itemIds: number[]): { ck: number; cv: number }[] => itemIds.map((ck) => ({ ck, cv: 5 }));
const [first] = ranks;
const skins = [AuxType_mount, AuxType_wing].map((ck) => ({ ck, cv: 200_003 }));
const prepare = (): void => {
  playRole();
  server.push('BlcxUserInfoNty', { isOpen: true, camp: 2, buffInfo: [{ ck: 19401, cv: 1 }] });
  server.push('BlcxSceneInfoNty', { top1Info: { id: RoleMgr.ins().getRoleId(), name: first.name, career: 2, skins }, defCount: 2, canDraw: true });
};

export const samples: Record<number, Sample> = {
  [Panel.Panel_BLCXBuffUI]: { prepare },
  [Panel.Panel_BLCXRankUI]: {},
  [Panel.Panel_BLCXRecordUI]: {},
  [Panel.Panel_BLCXRewardDetailUI]: { prepare },
  [Panel.Panel_BLCXRewardUI]: { data: { act_end_nty: { winCamp: 2, campReward: rewards(1001, 3), personalRewards: rewards(1001, 1002, 3) } } },
  [Panel.Panel_BLCXTeamListUI]: {
    prepare: () => {
      prepare();
      const infos = [
        { teamId: 3, needFc: 25_999, infos: members.slice(1) },
        { teamId: 4, needFc: 9999, infos: [...members.slice(0, 2), { ...members[2]!, hp: 0 }] },
      ];
      server.push('TeamDetailedInfoNty', { fightType: FightType_BLCX, fubenId: -1, infos });
    },
  },
};
