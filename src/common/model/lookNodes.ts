import { SN } from '../../boot/SN';
import type { MCAdv } from '../../engine/mc/MCAdv';
import type { PSParticleSystem } from '../../engine/particle/PSParticleSystem';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxShouhunCfg } from '../../growth/aux1/AuxShouhunCfg';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { AuxXianweiCfg } from '../../growth/aux1/AuxXianweiCfg';
import * as Aux from '../../ids/auxTypes';
import type { SceneNode } from '../../platform/SceneNode';
import { Image } from '../../platform/ui/controls';
import { setImageAndAnchor } from '../uiLayout';
import { hasBody, isTitleImg, Look_Lingjie, lookId, type Wearer } from './lookKeys';
import * as V from './values';

/** What the parts of a figure know of the whole. */
export interface Figure extends Wearer {
  has_partner: boolean;
  /** How high the mount carries its rider. */
  _mount_y_offset: number;
  flip_x: boolean;
  jingling: readonly [x: number, y: number];
  kun: readonly [x: number, y: number];
}

function genMc(key: string, z: number, action = 'standfront'): MCAdv {
  const made = SN.MCC(key);
  made.zorder = z;
  made.playAnimation(action, -1);
  made.frameRate = V.DEF_FRAME_RATE;
  made.touchEnabled = false;
  return made;
}
function particles(key: string, z: number): PSParticleSystem {
  const made = SN.PSC(key);
  made.zorder = z;
  made.touchEnabled = false;
  return made;
}
function genTitle(url: string, scale: number): Image {
  const made = new Image();
  made.zorder = V.Z.title;
  made.scaleX = made.scaleY = scale;
  setImageAndAnchor(made, url, 0.5, 0.5);
  return made;
}

type Make = (key: string, look: number, figure: Figure) => SceneNode[];
/** The circle under a companion, and what rises from it. */
const genFazhenParticle =
  (auxType: number): Make =>
  (key, look) => [particles(key, V.Z.around), particles(AuxMgr.ins().getCfg(auxType).getResKeyXia(lookId(look)), V.Z.under)];
const weaponZ = ({ profession }: Figure): number => (V.WEAPON_BEHIND.includes(profession) ? V.Z.weaponBehind : V.Z.weapon);

/** Slots that are not just one clip at the depth of the body. */
const makers: Readonly<Record<number, Make>> = {
  [Aux.AuxType_mount]: (key) => [genMc(key, V.Z.mount), genMc(key, V.Z.mountBack, 'standfront2')],
  [Aux.AuxType_magic]: (key) => [genMc(key, V.Z.magic), genMc(key, V.Z.magicBack, 'standback')],
  [Aux.AuxType_tongling]: genFazhenParticle(Aux.AuxType_tongling),
  [Aux.AuxType_fazhen]: genFazhenParticle(Aux.AuxType_fazhen),
  [Aux.AuxType_shouhun]: (key) => [particles(key, V.Z.title)],
  [Aux.AuxType_footprint]: (key) => [particles(key, V.Z.under)],
  [Aux.AuxType_title]: (key, look) => [isTitleImg(look) ? genTitle(key, 1) : genMc(key, V.Z.title)],
  [Aux.AuxType_xianwei]: (key, _look, { has_partner }) => [genTitle(key, has_partner ? V.PARTNER_TITLE_SCALE : AuxXianweiCfg.UI_SCALE)],
  [Aux.AuxType_the_kun_skin]: (key) => [genMc(key, V.Z.title)],
  [Aux.AuxType_wing]: (key) => [genMc(key, V.Z.wing)],
  [Aux.AuxType_shenbing]: (key, _look, figure) => [genMc(key, weaponZ(figure))],
  [Aux.AuxType_jingling]: (key) => [genMc(key, V.Z.around)],
  [Look_Lingjie]: (key) => [genMc(key, V.Z.around)],
};
/** A look without a resource gets no node. */
export function makeLook(slot: number, key: string, look: number, figure: Figure): SceneNode[] {
  if (!key) return [];
  return makers[slot]?.(key, look, figure) ?? [genMc(key, V.Z.figure)];
}

type Place = (node: SceneNode, figure: Figure, look: number) => void;
function moveTo(node: SceneNode, x: number, y: number): void {
  node.x = x;
  node.y = y;
}
const rides: Place = (node, { _mount_y_offset }) => {
  node.y = -_mount_y_offset;
};
function titleImgY(figure: Figure): number {
  if (figure.has_partner) return V.TITLE_IMG_Y.partner;
  if (!hasBody(figure)) return V.TITLE_IMG_Y.alone;
  return figure.has_mount ? V.TITLE_IMG_Y.riding : V.TITLE_IMG_Y.standing;
}
function titleMcY(figure: Figure): number {
  if (!hasBody(figure)) return V.DEF_TITLE_Y_NO_ROLE;
  return figure.has_mount ? V.DEF_TITLE_Y_ON_MOUNT : V.DEF_TITLE_Y_NO_MOUNT;
}
const placeTitle: Place = (node, figure) => {
  node.y = node instanceof Image ? titleImgY(figure) : titleMcY(figure);
  node.scaleX = Math.abs(node.scaleX) * (figure.flip_x ? -1 : 1);
};

/** Places that depend on the rest of the figure, so they are set whenever that changes. */
const places: Readonly<Record<number, Place>> = {
  [Aux.AuxType_role]: rides,
  [Aux.AuxType_fashion]: rides,
  [Aux.AuxType_wing]: rides,
  [Aux.AuxType_shenbing]: rides,
  [Aux.AuxType_title]: placeTitle,
  [Aux.AuxType_xianwei]: placeTitle,
  [Aux.AuxType_magic]: (node, { has_mount }) => moveTo(node, 0, has_mount ? V.DEF_MAGIC_Y_ON_MOUNT : V.DEF_MAGIC_Y_NO_MOUNT),
  [Aux.AuxType_shouhun]: (node) => {
    moveTo(node, -AuxShouhunCfg.SHOUHUN_OFFSET_X_UI, -AuxShouhunCfg.SHOUHUN_OFFSET_Y_UI);
    node.scaleX = node.scaleY = 1 / AuxUtil.getAuxModelScale(0);
  },
  [Aux.AuxType_the_kun_skin]: (node, { kun: [x, y] }) => moveTo(node, -x, -y),
  [Aux.AuxType_jingling]: (node, figure, look) => {
    const [x, y] = figure.jingling;
    if (hasBody(figure)) moveTo(node, -x, -y);
    else moveTo(node, 0, 0);
    node.scaleX = node.scaleY = AuxUtil.getJinglingScale(look);
  },
};
export function placeLook(slot: number, node: SceneNode, figure: Figure, look: number): void {
  places[slot]?.(node, figure, look);
}
