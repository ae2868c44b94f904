export { createRole, randCreateRole } from './createRole';
export { authEntry, checkRoleBriefList, entry } from './entry';
export * from './mainMod';
export { clearGameRoleList, getGameRoleListAsync } from './roleList';
export * from './servers';
export * from './services';
