/** How a value is stored. */
export const BaseType_Number = 1;
export const BaseType_Text = 3;
/** Picked from the effects. */
export const ComplexType_Effect = 1;

/** A column of "skillact", or a place in one of its special actions. */
export interface AttrDesc<Key extends string | number = string | number> {
  /** As the editor shows it. */
  name: string;
  key: Key;
  def: number | string;
  baseType: number;
  complexType?: number;
  /** Key of the text that explains it. */
  tip?: string;
}
const number = <Key extends string | number>(name: string, key: Key, def = 0, tip?: string): AttrDesc<Key> => ({
  name,
  key,
  def,
  baseType: BaseType_Number,
  tip,
});
const text = <Key extends string | number>(name: string, key: Key, more: Partial<AttrDesc<Key>> = {}): AttrDesc<Key> => ({
  name,
  key,
  def: '',
  baseType: BaseType_Text,
  ...more,
});

/** By attribute type. */
export const SkillAttrDesc: Readonly<Record<number, AttrDesc<string>>> = {
  1: text('名称', 'name'),
  2: number('动作类型', 'type', 1, 'type'),
  3: text('受击特效', 'particle_beatked', { complexType: ComplexType_Effect }),
  4: number('受击延迟(秒)', 'beatked_delay', 0.3, 'beatked_delay'),
  5: number('最短时间(秒)', 'min_time', 0, 'min_time'),
  6: number('攻击帧率', 'frm_rate', 0, 'frm_rate'),
  7: text('单帧帧率', 'sp_frm_rate', { tip: 'sp_frm_rate' }),
  8: text('单帧帧率2', 'sp_frm_rate2', { tip: 'sp_frm_rate' }),
};
export const ParticleAttrDesc: Readonly<Record<number, AttrDesc<number>>> = {
  1: number('触发帧', 0, 1, 'frame'),
  2: number('位置', 1, 1, 'place'),
  3: text('特效', 2, { complexType: ComplexType_Effect }),
  4: number('偏移x', 3),
  5: number('偏移y(向上)', 4),
  6: number('层次z', 5, 0, 'z'),
  7: number('时长(秒)', 6, -1, 'life'),
  8: number('缩放', 7, 1),
  9: number('播放速度', 8, 1),
  10: number('旋转(度)', 9),
  11: number('跳过(秒)', 10),
  12: number('左右翻转', 11, 0, 'flip'),
  13: number('速度x', 12, 0, 'speed'),
  14: number('速度y', 13, 0, 'speed'),
  15: number('上下翻转', 14, 0, 'flip'),
};
export const SkillAttrList: readonly number[] = Object.keys(SkillAttrDesc).map(Number);
export const ParticleAttrList: readonly number[] = Object.keys(ParticleAttrDesc).map(Number);
/** The attribute type of a motion's name. */
export const SKILL_NAME = 1;
/** The place of a special action by which the editor names it. */
export const PARTICLE_KEY = 2;

/** The editor's own texts. */
export const BEStrCnf: Readonly<Record<string, string>> = {
  type: '1 近身  2 远程  3、4 连续近身  5 分身  6 法相  7 合体',
  beatked_delay: '从动作开始到目标受击的时间，0 按 0.3 秒计',
  min_time: '整个动作至少持续的时间',
  frm_rate: '攻击动画每秒的帧数，0 用动画自己的',
  sp_frm_rate: '个别帧的帧率：帧|帧率|帧|帧率……',
  frame: '攻击动画播到这一帧时出现，从 1 起',
  place: '1 自己身上  2 目标身上  3 目标脚下  4 对方阵中  5 自己脚下  6 飞行  7 飞向目标  8 至 10 为动画：对方阵中、自己脚下、目标身上',
  z: '越大越靠前',
  life: '-1 播完为止；飞行特效为飞行时间',
  flip: '0 否  1 是',
  speed: '每秒的距离，只用于飞行特效；两个方向都不为 0 才会移动',
};
