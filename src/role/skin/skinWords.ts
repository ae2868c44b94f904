import { AuxType_change, AuxType_fashion, AuxType_footprint, AuxType_shenbing, AuxType_title } from '../../ids/auxTypes';

/** The word of a skin type: it names the type's texts and its table. */
export const skinWords: Readonly<Record<number, string>> = {
  [AuxType_fashion]: 'fashion',
  [AuxType_title]: 'title',
  [AuxType_footprint]: 'footprint',
  [AuxType_change]: 'change',
  [AuxType_shenbing]: 'shenbing',
};
