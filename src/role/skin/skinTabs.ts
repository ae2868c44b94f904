import { AuxType_fashion, AuxType_footprint, AuxType_title } from '../../ids/auxTypes';
import { Func_Fashion, Func_Footprint, Func_Title } from '../../ids/functions';

export const Tab_Suit = 53;
/** The tabs of the skin panel that list the skins of one type. */
export const skinTabs = [
  { id: 50, button: 'fashionBtn', firstType: AuxType_fashion, funcId: Func_Fashion, dotType: 101 },
  { id: 51, button: 'titleBtn', firstType: AuxType_title, funcId: Func_Title, dotType: 99 },
  { id: 52, button: 'footprintBtn', firstType: AuxType_footprint, funcId: Func_Footprint, dotType: 102 },
] as const;
