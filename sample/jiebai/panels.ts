import { AttrType_AffectionPoints } from '../../src/ids/attrTypes';
import * as Panel from '../../src/ids/panels';
import { RoleMgr } from '../../src/role/RoleMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

const susu = { id: 901, name: '苏小小', lv: 58, career: 2, fighting: 152_000, accept: true };
const crane = { id: 902, name: '云中鹤', lv: 62, career: 1, fighting: 161_000, accept: true };
const lu = { id: 903, name: '陆长庚', lv: 71, career: 3, fighting: 184_000, accept: false };
const own = (): object => ({ id: RoleMgr.ins().getRoleId(), name: '云中君', lv: 30, career: 1, fighting: 186_000, accept: true });
export const invitation = { info: lu, jiebaiModule: 3, firstNameId: 2, lastNameId: 1, personsCount: 2 };

/** The role leads a group that is still to swear. */
export function playInvited(): void {
  playRole();
  server.push('JieBaiInfoNty', { jieBaiRemainder: 1 });
  server.push('JieBaiInviteGroupNty', { inviteGrpInfo: [{ ...own(), owner: true }, susu, lu] });
}
/** It has sworn with two others, and has a house with them. */
export function playSworn(): void {
  playRole();
  server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_AffectionPoints, cv: 320 }] });
  const group = { baseInfo: [{ ...own(), owner: true }, susu, crane], firstNameId: 1, lastNameId: 2, jiebaiModule: 2 };
  server.push('JieBaiInfoNty', { houseLv: 3, houseExp: 150, houseStage: 2, jieBaiRemainder: 1, groupinfos: [group] });
  server.push('JieBaiHouseUpLogNty', { timestampsList: [1_700_090_000, 1_700_000_000], totalExp: 1200 });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_JieBaiTitleChoice]: { prepare: playSworn },
  [Panel.Panel_JieBaiHouseUpDrawUI]: { prepare: playSworn },
  [Panel.Panel_JieBaiPersonsKictoutUI]: { prepare: playSworn },
  [Panel.Panel_JieBaiLeaderChangeUI]: { prepare: playSworn },
  [Panel.Panel_JieBaiConfirmUI]: {
    data: { msg: '确定退出结义吗？', msg2: '断义之后，义府之力与称号一并失去', msg3: '今日可结义次数：1/1', tick: -1 },
  },
  [Panel.Panel_JieBaiHouseDetailUI]: { prepare: playSworn },
  [Panel.Panel_JieBaiFriendsListUI]: { prepare: playInvited },
  [Panel.Panel_JieBaiBeInviteUI]: { prepare: playRole, data: { data: invitation } },
};
