/** The tabs of the activity hall: the events of the own server, and those of several. */
export const Tab_OwnServer = 320;
export const Tab_CrossServer = 321;
