import type { Group } from '../platform/res/readGroup';
import { Resources } from '../platform/res/Resources';

/** Of groups of tables and of particle systems ("cnfgrp7", "wxcnfgrp7_zip", "pscnfgrp1") the name within their archive. */
export function groupEntry(resKey: string): string | undefined {
  const name = /^(?:wx)?((?:ps)?cnfgrp.*?)(?:_zip)?$/.exec(resKey)?.[1];
  return name && `${name}.json`;
}

/** A loaded group for good: its values go one by one as they are parsed. */
export function takeGroup(resKey: string, missing: string): Group | undefined {
  const group = Resources.ins().getRes(resKey) as Group | undefined;
  if (!group) console.warn(missing, resKey);
  Resources.ins().destroyRes(resKey);
  return group;
}
