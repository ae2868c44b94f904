import type { Sample } from '../samples';
import { Panel_RoleDetailUI, Panel_SkinFashionTitleUI } from '../../src/ids/panels';
import type { UserInfo } from '../../src/role/UserInfo';

const info = { id: 7, name: '云中君', career: 1, lv: 30, fighting: 1000, vipLv: 2, skins: [] as UserInfo['skins'] } as UserInfo;

export const samples: Record<number, Sample> = {
  [Panel_RoleDetailUI]: { data: { info } },
  [Panel_SkinFashionTitleUI]: { data: { type: 53 } },
};
