import { SN } from '../boot/SN';
import { MCAdv } from '../engine/mc/MCAdv';
import { PSParticleSystem } from '../engine/particle/PSParticleSystem';
import type { SceneNode } from '../platform/SceneNode';
import { type Group, Image } from '../platform/ui/controls';
import { DEF_ANIM } from './uiValues';

type Kind<T> = abstract new (...args: never[]) => T;
/** Effects are found again by their name; other children may carry the same one. */
function named<T extends SceneNode>(group: SceneNode, name: string, kind: Kind<T>): T | undefined {
  return group.children.find((child): child is T => child.name === name && child instanceof kind);
}

/** Plays a pooled clip in the middle of a group; one with the name of an older clip takes its place. `times` -1 loops. */
export function addMcToGrp(
  group: SceneNode,
  key: string,
  dx: number | null = 0,
  dy: number | null = 0,
  name = '',
  times = -1,
  replace = true,
  frameRate = 10,
): MCAdv {
  const old = name ? named(group, name, MCAdv) : undefined;
  if (old && !replace) return old;
  old?.removeSelf();
  const clip = SN.MCC(key);
  clip.x = group.width / 2 + (dx ?? 0);
  clip.y = group.height / 2 + (dy ?? 0);
  clip.playAnimation(DEF_ANIM, times);
  clip.frameRate = frameRate;
  clip.touchEnabled = false;
  if (name) clip.name = name;
  return group.addChild(clip);
}
export function removeMcFromGrp(group: SceneNode | undefined, name: string): void {
  if (group) named(group, name, MCAdv)?.removeSelf();
}
/** On a node that is no group: a button, an image. */
export function addMcToDisplayObj(node: SceneNode, key: string): MCAdv {
  return addMcToGrp(node, key);
}
export function mcGoToAndPlay(clip: MCAdv, label: string, times = 0): void {
  clip.playAnimation(label, times);
}

export function addParticleToGrp(group: SceneNode, key: string, dx = 0, dy = 0, name = ''): PSParticleSystem {
  if (name) removeParticleFromGrp(group, name);
  const particles = SN.PSC(key);
  particles.x = group.width / 2 + dx;
  particles.y = group.height / 2 + dy;
  if (name) particles.name = name;
  particles.touchEnabled = false;
  return group.addChild(particles);
}
export function removeParticleFromGrp(group: SceneNode | undefined, name: string): void {
  if (group) named(group, name, PSParticleSystem)?.removeSelf();
}
export function particlesIn(group: SceneNode, name: string): PSParticleSystem | undefined {
  return named(group, name, PSParticleSystem);
}
export function hasParticleInGrp(group: SceneNode, name: string): boolean {
  return !!particlesIn(group, name);
}

export const addParticleToDisplayObj = addParticleToGrp;
export const removeParticleFromDisplayObj = removeParticleFromGrp;
export function showParticleFromDisplayObj(node: SceneNode, name: string): void {
  setParticleVisible(node, name, true);
}
export function hideParticleFromDisplayObj(node: SceneNode, name: string): void {
  setParticleVisible(node, name, false);
}
function setParticleVisible(node: SceneNode, name: string, visible: boolean): void {
  const particles = named(node, name, PSParticleSystem);
  if (particles) particles.visible = visible;
}

/** A badge picture on the upper right corner of a button; the same picture only once. */
export function addImgToDisplayObj(node: Group, source: string, dx = 0, dy = 0): Image {
  const old = named(node, source, Image);
  if (old) return old;
  const badge = new Image();
  badge.name = badge.source = source;
  badge.touchEnabled = false;
  badge.right = -dx; // its width is known once the picture is there
  badge.top = dy;
  return node.addChild(badge);
}
