import { AuxType_title } from '../../ids/auxTypes';
import { SkinBaseMgr } from './SkinBaseMgr';

export class SkinTitleMgr extends SkinBaseMgr {
  /** Titles above it are still pictures, the others are clips. */
  static readonly TITLE_MIN_ID = 1000;

  constructor() {
    super(AuxType_title);
  }
  isTitleImg(titleId: number): boolean {
    return titleId > SkinTitleMgr.TITLE_MIN_ID;
  }
}
