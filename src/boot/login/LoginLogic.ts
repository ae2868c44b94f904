/** The service behind the login screens: servers, accounts and roles, up to the hand-over to the main module. */
export * as LoginLogic from './logic/all';
