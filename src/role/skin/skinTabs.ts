import { AuxType_fashion, AuxType_footprint, AuxType_title } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import { Func_Fashion, Func_Footprint, Func_Title } from '../../ids/functions';

export const Tab_Fashion = 50;
export const Tab_Title = 51;
const Tab_Footprint = 52;
export const Tab_Suit = 53;
/** The tabs of the skin panel that list the skins of one type. */
export const skinTabs = [
  { id: Tab_Fashion, button: 'fashionBtn', firstType: AuxType_fashion, funcId: Func_Fashion, dot: Badge.Fashion },
  { id: Tab_Title, button: 'titleBtn', firstType: AuxType_title, funcId: Func_Title, dot: Badge.Title },
  { id: Tab_Footprint, button: 'footprintBtn', firstType: AuxType_footprint, funcId: Func_Footprint, dot: Badge.Footprint },
] as const;
