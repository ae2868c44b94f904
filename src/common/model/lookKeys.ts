import { parseCompSkinId } from '../../growth/aux1/auxTypes';
import { AuxType_title } from '../../ids/auxTypes';
import { single } from '../../platform/single';

export * from './slots';

/** Who wears a look, as far as its drawing depends on it. */
export interface Wearer {
  /** The base profession. */
  profession: number;
  has_mount?: boolean;
  /** In a fashion, which takes the place of the body. */
  has_fashion?: boolean;
  has_role?: boolean;
  /** The large variant of the clips, for panels that show nothing else. */
  large?: boolean;
}

/** What a feature puts into a slot of a figure. */
export interface LookSource {
  /** The clip, particle system or picture of a look, the same in panels and on the map; empty for what the tables lack. */
  key?: (look: number, wearer: Wearer) => string;
  /** Of a title that is a picture. */
  isImage?: (look: number) => boolean;
  /** What the player's own role shows there now, 0 for nothing. */
  own?: () => number;
}
/** By slot. Each feature names its own in its `feature.ts`. */
export const lookSources = single((): Record<number, LookSource> => ({}));

export const lookKey = (slot: number, look: number, wearer: Wearer): string => lookSources()[slot]?.key?.(look, wearer) ?? '';
export const canShow = (slot: number): boolean => !!lookSources()[slot]?.key;
export const isTitleImg = (look: number): boolean => !!lookSources()[AuxType_title]?.isImage?.(look);
export const selfLook = (slot: number): number => lookSources()[slot]?.own?.() ?? 0;

/** Whether a role is shown, in a fashion or not. */
export const hasBody = ({ has_role, has_fashion }: Wearer): boolean => !!(has_role || has_fashion);
/** The id within a composite look id. */
export const lookId = (look: number): number => parseCompSkinId(look)[1];
/** A rider has a sitting version of each clip. */
export const rider = (key: string, { has_mount }: Wearer): string => (key && has_mount ? `${key}r` : key);
