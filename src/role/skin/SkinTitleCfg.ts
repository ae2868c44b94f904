/*
 * Adds to the plain skin reader the two sources of a title's look: an image address or a resource
 * key.
 */
import { AuxType_title } from '../../ids/auxTypes';
import { SkinBaseCfg } from './SkinBaseCfg';

export class SkinTitleCfg extends SkinBaseCfg {
  constructor() {
    super(AuxType_title);
  }
  getTitleResUrl(titleId: number): string {
    return this.image('title', this.skin(titleId, 'res_id', 0));
  }
  getTitleReskey(titleId: number): string {
    return this.getSkinResKey(titleId);
  }
}
