import { AuxType_fashion, AuxType_footprint, AuxType_title } from '../../ids/auxTypes';
import { Func_Fashion, Func_Footprint, Func_Title } from '../../ids/functions';

export const Tab_Fashion = 50;
export const Tab_Title = 51;
const Tab_Footprint = 52;
export const Tab_Suit = 53;
/** The tabs of the skin panel that list the skins of one type. */
export const skinTabs = [
  { id: Tab_Fashion, button: 'fashionBtn', firstType: AuxType_fashion, funcId: Func_Fashion, dotType: 101 },
  { id: Tab_Title, button: 'titleBtn', firstType: AuxType_title, funcId: Func_Title, dotType: 99 },
  { id: Tab_Footprint, button: 'footprintBtn', firstType: AuxType_footprint, funcId: Func_Footprint, dotType: 102 },
] as const;
