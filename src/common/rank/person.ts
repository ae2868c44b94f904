import { RoleCfg } from '../../boot/RoleCfg';
import { getServerIdPart } from '../../boot/serverIdPart';
import type { Image, Label } from '../../platform/ui/controls';
import { getFcValueStr, getShortFcValueStr } from '../uiFormat';

/** "S3", the server of a player or guild. */
export const serverOf = (id: number): string => `S${getServerIdPart(id)}`;
/** "青衣.S3": a player or guild of one server seen from another; nobody has no server either. In markup: `escapeText(serverName(name, id))`. */
export const serverName = (name: string, id: number): string => name && `${name}.${serverOf(id)}`;

interface RoleParts {
  headImg?: Image;
  nameLabel?: Label;
  lvLabel?: Label;
  fcLabel?: Label;
}
interface Role {
  name: string;
  career?: number;
  lv?: number;
  fc?: number;
}
interface RoleLook {
  /** Before the level: "Lv.". */
  lv?: string;
  /** Fighting capacity in units from a million on, from a hundred thousand on, or with all its digits. */
  fc?: 'long' | 'short' | 'digits';
}
const fcTexts = { long: getFcValueStr, short: (fc: number) => getShortFcValueStr(fc), digits: String };

/** A person in a row; what the role record does not tell stays as it is. */
export function fillRole(parts: RoleParts, role: Role, { lv = '', fc = 'long' }: RoleLook = {}): void {
  if (parts.nameLabel) parts.nameLabel.text = role.name;
  if (parts.headImg && role.career !== undefined) parts.headImg.source = RoleCfg.ins().getHeadUrlByProfession(role.career);
  if (parts.lvLabel && role.lv !== undefined) parts.lvLabel.text = lv + role.lv;
  if (parts.fcLabel && role.fc !== undefined) parts.fcLabel.text = fcTexts[fc](role.fc);
}
