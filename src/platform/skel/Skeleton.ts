import { Clock } from '../Clock';
import { Bitmap } from '../display/Bitmap';
import { Texture } from '../res/Texture';
import { SceneNode } from '../SceneNode';
import { withProps } from '../withProps';

/** What a bone can change over time; angles in degrees, places from the bone above. */
interface Pose {
  x: number;
  y: number;
  rotation: number;
  scaleX: number;
  scaleY: number;
}
interface Bone extends Partial<Pose> {
  name: string;
  /** Stands earlier in the list. */
  parent?: string;
  /** The piece of the atlas that it carries. */
  part?: string;
}
interface Key extends Partial<Pose> {
  /** Seconds. */
  time: number;
}
/** Bones in drawing order, and how they move in each animation. */
export interface SkeletonData {
  bones: Bone[];
  animations: Record<string, { duration: number; bones: Record<string, Key[]> }>;
}
/** Where each piece lies on the picture; it hangs on its bone by its pivot. */
export type AtlasData = Record<string, { x: number; y: number; width: number; height: number; pivotX: number; pivotY: number }>;

const REST: Pose = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };
const keys = Object.keys(REST) as (keyof Pose)[];

/** A figure of pieces that hang on bones. It moves while it is on the stage. */
export class Skeleton extends SceneNode {
  readonly #bones = new Map<string, SceneNode>();
  #playing = '';
  #time = 0;
  #stop = (): void => {};

  constructor(
    private readonly data: SkeletonData,
    atlas: AtlasData,
    texture: Texture,
  ) {
    super();
    for (const bone of data.bones) this.#addBone(bone, atlas, texture);
  }

  /** Over and over; an unknown animation leaves the figure at rest. */
  play(animation: string): void {
    this.#playing = animation;
    this.#time = 0;
    this.#move(0);
  }

  #addBone({ name, parent, part, ...pose }: Bone, atlas: AtlasData, texture: Texture): void {
    const bone = (this.#bones.get(parent ?? '') ?? this).addChild(new SceneNode());
    this.#bones.set(name, withProps(bone, { ...REST, ...pose }));
    const piece = part && atlas[part];
    if (!piece) return;
    const { x, y, width, height, pivotX, pivotY } = piece;
    const picture = bone.addChild(new Bitmap(new Texture(texture.bitmapData, texture.x + x, texture.y + y, width, height)));
    withProps(picture, { anchorOffsetX: pivotX, anchorOffsetY: pivotY });
  }

  #move(dt: number): void {
    const animation = this.data.animations[this.#playing];
    if (!animation) return;
    this.#time = (this.#time + dt) % animation.duration;
    for (const bone of this.data.bones) {
      const line = animation.bones[bone.name];
      if (line) withProps(this.#bones.get(bone.name)!, poseAt(bone, line, this.#time));
    }
  }
  protected override enterStage(): void {
    super.enterStage();
    this.#stop();
    this.#stop = Clock.ins().onFrame((dt) => this.#move(dt));
  }
  protected override leaveStage(): void {
    super.leaveStage();
    this.#stop();
  }
}

/** Between two keys in a straight line; before the first and after the last as they say. */
function poseAt(bone: Bone, line: readonly Key[], time: number): Partial<Pose> {
  const next = line.findIndex((key) => key.time > time);
  const from = line.at(next < 0 ? -1 : Math.max(next - 1, 0))!;
  const to = next < 0 ? from : line[next];
  const share = to.time > from.time ? Math.max(time - from.time, 0) / (to.time - from.time) : 0;
  const value = (key: Key, name: keyof Pose): number => key[name] ?? bone[name] ?? REST[name];
  return Object.fromEntries(keys.map((name) => [name, value(from, name) + (value(to, name) - value(from, name)) * share]));
}
