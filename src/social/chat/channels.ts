/** Channels as the chat server numbers them. */
export const Channel_Guild = 1;
export const Channel_Private = 2;
export const Channel_World = 3;
export const Channel_Public = 4;
export const Channel_System = 6;
export const Channel_Cross = 7;
export const Channel_CrossSystem = 8;
/** Not a channel, but the view of them all. */
export const Channel_All = 101;
