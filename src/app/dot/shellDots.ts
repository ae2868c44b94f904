/** The badges that belong to no feature alone: the tree from the HUD down to the tabs of the hubs. */
export * from '../../dot/rules/generic';
export * from './tree/activities';
export * from './tree/hubs';
export * from './tree/hud';
export * from './tree/role';
export * from './tree/serverOpening';
export * from './tree/shops';
export * from './tree/town';
