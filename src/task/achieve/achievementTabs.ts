/**
 * Ids of the panel's two tabs, which callers can also pass as its tabType.
 */
export const Tab_Achievement = 507;
export const Tab_Share = 508;
