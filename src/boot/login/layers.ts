/** What the account scene shows. The create-role screen is a scene of its own above it. */
export const Layer_Login = 1;
export const Layer_CreateRole = 3;
export const Layer_ServerList = 4;
export const Layer_EnterGame = 5;
