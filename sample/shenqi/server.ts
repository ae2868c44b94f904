/*
 * Keeps the artifacts, eaten pills and meridian of each role and answers the requests that raise
 * them. An artifact request finds its next step, pays the price in the matching table row and
 * changes the state; after that all artifact notices go out and the attributes are reported as
 * changed. Pills and the meridian skip those notices and return their new state in the reply.
 * Attributes are not stored but summed from the state and the tables on demand, so a new kind of
 * progress has to be added there as well.
 */
import { AttrType_Coin } from '../../src/ids/attrTypes';
import { nextStep, type Place } from '../../src/common/growth/nextStep';
import { take } from '../common/server';
import { type Attr, pairs } from '../../sandbox/growth';
import { attrsChanged, changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Cost = [itemId: number, count: number];
/**
 * The places are pairs of an outer step, called overlay or stage in the tables, and a level within
 * it. The skills map a skill id to its level, and lianshen maps a row id to the value gained so
 * far.
 */
interface Artifact {
  stage: number;
  yuanhun: Place;
  skills: Map<number, number>;
  shenyuan: Place;
  lianshen: Map<number, number>;
  awake: Place;
  jiling: number;
}
/** What refining adds, in parts of the whole. */
const LITTLE = 0.05;
const MUCH = 0.2;
/**
 * Shared by yuanhun and awake, whose ladders both count levels within an overlay.
 */
const OVERLAY_LEVELS = 10;
const SHENYUAN_LEVELS = 4;
const MERIDIAN_POINTS = 8;

const own = perRole(() => ({ artifacts: new Map<number, Artifact>(), eaten: new Map<number, number>(), meridian: [1, 0] as Place }));
/**
 * This has to be a function: a shared constant would make all artifacts write into the same two
 * maps. Awake starts at overlay 1, the other two places at 0.
 */
const fresh = (): Artifact => ({ stage: 0, yuanhun: [0, 0], skills: new Map(), shenyuan: [0, 0], lianshen: new Map(), awake: [1, 0], jiling: 0 });

/** The row with these values in its key columns. */
function rowOf(table: string, keys: Record<string, number>): number {
  // The first row that agrees in all the given columns wins; 0 stands for no match, and the
  // attribute reader relies on that.
  return rowIds(table).find((id) => Object.entries(keys).every(([name, value]) => number(table, id, name) === value)) ?? 0;
}
/**
 * Reads the whole table on each call; a table without rows would give -Infinity.
 */
const topOf = (table: string, name: string): number => Math.max(...rowIds(table).map((id) => number(table, id, name)));
/** Charges the step that leads to the row, or out of it. */
function charge(player: Player, table: string, keys: Record<string, number>): void {
  const row = rowOf(table, keys);
  // A row without a price means that the ladder ends here, so the request is refused before
  // anything is paid.
  const [itemId, count] = column<Cost | undefined>(table, row, 'consume') ?? refuse('top');
  const coin = number(table, row, 'coin_cost');
  if (coin) changeAmount(player, AttrType_Coin, -coin);
  take(player, itemId, count);
}

const list = (player: Player): [number, Artifact][] => [...own(player).artifacts];
/** The stages of all artifacts together. */
export const shenqiStages = (player: Player): number => list(player).reduce((sum, [, { stage }]) => sum + stage, 0);
function tell(player: Player): void {
  // Each notice lists all active artifacts, whichever one has changed, so the client can replace
  // what it holds.
  const all = list(player);
  player.push('ShenQiInfoNty', { infos: pairs(all.map(([id, { stage }]) => [id, stage])) });
  player.push('ShenQiYuanHunInfoNty', {
    infos: all.map(([shenQiId, { yuanhun, skills }]) => ({ shenQiId, overlay: yuanhun[0], lv: yuanhun[1], skills: pairs(skills) })),
  });
  player.push('ShenQiShenYuanInfoNty', {
    infos: all.map(([shenQiId, { shenyuan, lianshen }]) => ({ shenQiId, stage: shenyuan[0], lv: shenyuan[1], lianshen: pairs(lianshen) })),
  });
  player.push('ShenQiAwakeInfoNty', { infos: all.map(([shenQiId, { awake }]) => ({ shenQiId, overlay: awake[0], lv: awake[1] })) });
  player.push('ShenQiJiLingInfoNty', { infos: pairs(all.map(([id, { jiling }]) => [id, jiling])) });
}
export const entered = (player: Player): void => {
  const { eaten, meridian } = own(player);
  tell(player);
  player.push('GodInfoNty', { medicineRecords: pairs(eaten), stage: meridian[0], lv: meridian[1] });
};

/** Changes an active artifact, and tells the player. */
function raise(player: Player, id: number, step: (artifact: Artifact) => void): void {
  // Only active artifacts are in the map, so others are refused before the step runs. The step
  // does both the charging and the changing, and the notices come last because they read the
  // changed state.
  step(own(player).artifacts.get(id) ?? refuse('unmet'));
  tell(player);
  attrsChanged(player);
}

/**
 * Row 0, the answer for no match, gives no attributes, so a step without a row of its own adds
 * nothing.
 */
const three = (table: string, row: number): Attr[] =>
  row ? [1, 2, 3].map((i) => [number(table, row, `attrtype${i}`), number(table, row, `attrval${i}`)]) : [];
/** What the artifacts, pills and meridians give the role; the share of the abyss and the spirits of all artifacts are left out. */
export function roleAttrs(player: Player): Attr[] {
  const { eaten, meridian } = own(player);
  // Meridian rows are taken by id, stage * 100 + point, and all up to the current place count,
  // earlier stages included. At stage 2, level 5 the limit is 206, so rows up to 205 count; a new
  // role at [1, 0] has the limit 101, which leaves out row 101.
  const points = rowIds('god_meridian').filter((id) => id < meridian[0] * 100 + meridian[1] + 1);
  // The artifact ladders add only the row of the current step, whereas pills multiply their row by
  // the number eaten and meridian rows add up.
  return [
    ...list(player).flatMap(([type, { stage, yuanhun, skills, shenyuan, lianshen, awake, jiling }]) => [
      ...three('shenqi', type),
      ...three('shenqi_up', rowOf('shenqi_up', { type, lv: stage })),
      ...three('shenqi_yuanhun_up', rowOf('shenqi_yuanhun_up', { type, overlay: yuanhun[0], lv: yuanhun[1] })),
      ...[...skills].flatMap(([skill, skill_lv]) => three('shenqi_yuanhun_skill_up', rowOf('shenqi_yuanhun_skill_up', { type: skill, skill_lv }))),
      ...three('shenqi_shenyuan_up', rowOf('shenqi_shenyuan_up', { stage: shenyuan[0], lv: shenyuan[1] })),
      ...[...lianshen].map(([id, value]): Attr => [number('shenqi_shenyuan_lianshen', id, 'attr_type'), value]),
      ...three('shenqi_awake', rowOf('shenqi_awake', { overlay: awake[0], lv: awake[1] })),
      ...three('shenqi_jiling_up', rowOf('shenqi_jiling_up', { type, lv: jiling })),
    ]),
    ...[...eaten].flatMap(([itemId, count]) => three('god_medicine', itemId).map(([attrType, value]): Attr => [attrType, value * count])),
    ...points.flatMap((id) =>
      ['attr1', 'attr2'].flatMap((name) =>
        [column<Attr | undefined>('god_meridian', id, name) ?? []].filter((attr): attr is Attr => attr.length === 2),
      ),
    ),
  ];
}

export const handlers: Handlers = {
  ShenQiActiveReq: ({ shenQiId }, player) => {
    const { artifacts } = own(player);
    if (artifacts.has(shenQiId)) refuse('unmet');
    // The item is taken before the artifact is stored, so a refusal here leaves it inactive.
    take(player, ...(column<Cost | undefined>('shenqi', shenQiId, 'active_item') ?? refuse('unmet')));
    artifacts.set(shenQiId, fresh());
    // The artifact must already be in the map, since raise looks it up; the empty step is there
    // just to get the notices and attributes sent.
    raise(player, shenQiId, () => {});
  },
  ShenQiUpgradeReq: ({ shenQiId }, player) =>
    raise(player, shenQiId, (artifact) => {
      // The price stands in the row of the stage to be reached: going from 3 to 4 reads lv 4.
      charge(player, 'shenqi_up', { type: shenQiId, lv: artifact.stage + 1 });
      artifact.stage++;
    }),
  ShenqiYuanhunUpgradeReq: ({ shenQiId }, player) =>
    raise(player, shenQiId, (artifact) => {
      const [overlay, lv] = nextStep(artifact.yuanhun, topOf('shenqi_yuanhun_up', 'overlay'), OVERLAY_LEVELS) ?? refuse('top');
      charge(player, 'shenqi_yuanhun_up', { type: shenQiId, overlay, lv });
      artifact.yuanhun = [overlay, lv];
      // All skills reached so far are gone through at each upgrade, not only the new ones, so the
      // levels already gained have to be kept and only a missing skill starts at 1.
      const unlocked = rowIds('shenqi_yuanhun_skill_active').filter((id) => number('shenqi_yuanhun_skill_active', id, 'active_overlay') <= overlay);
      for (const id of unlocked) artifact.skills.set(id, artifact.skills.get(id) ?? 1);
    }),
  YuanhunSkillUpgradeReq: ({ shenQiId, skillIdx }, player) => {
    raise(player, shenQiId, ({ skills }) => {
      const lv = skills.get(skillIdx) ?? refuse('unmet');
      // Here the price stands in the row of the present level, unlike the stage upgrade: going
      // from 3 to 4 reads skill_lv 3.
      charge(player, 'shenqi_yuanhun_skill_up', { type: skillIdx, skill_lv: lv });
      skills.set(skillIdx, lv + 1);
    });
    // Reading again is sound because raise has refused by now if the artifact or the skill were
    // missing.
    return { lv: own(player).artifacts.get(shenQiId)!.skills.get(skillIdx)! };
  },
  ShenqiShenyuanUpgradeReq: ({ shenQiId }, player) =>
    raise(player, shenQiId, (artifact) => {
      const [stage, lv] = nextStep(artifact.shenyuan, topOf('shenqi_shenyuan_up', 'stage'), SHENYUAN_LEVELS) ?? refuse('top');
      // The table has no column for the artifact among these keys, so all artifacts pay the same
      // for a step.
      charge(player, 'shenqi_shenyuan_up', { stage, lv });
      artifact.shenyuan = [stage, lv];
    }),
  ShenqiLianshenReq: ({ shenQiId, itemId }, player) =>
    raise(player, shenQiId, ({ lianshen }) => {
      const { shenqi_lianshen_item: item, shenqi_lianshen_best_item: best } = globals;
      if (itemId !== item && itemId !== best) refuse('unmet');
      take(player, itemId, 1);
      for (const id of rowIds('shenqi_shenyuan_lianshen')) {
        const top = number('shenqi_shenyuan_lianshen', id, 'max_value');
        // One item raises all rows at once, by a share of each row's own maximum, rounded up and
        // capped. With a maximum of 110 the normal item adds 6 and the best one 22; from 107
        // either stops at 110.
        lianshen.set(id, Math.min((lianshen.get(id) ?? 0) + Math.ceil(top * (itemId === best ? MUCH : LITTLE)), top));
      }
    }),
  ShenqiAwakeUpgradeReq: ({ shenQiId }, player) =>
    raise(player, shenQiId, (artifact) => {
      const [overlay, lv] = nextStep(artifact.awake, topOf('shenqi_awake', 'overlay'), OVERLAY_LEVELS) ?? refuse('top');
      charge(player, 'shenqi_awake', { overlay, lv });
      artifact.awake = [overlay, lv];
    }),
  ShenqiJilingUpgradeReq: ({ shenQiId }, player) =>
    raise(player, shenQiId, (artifact) => {
      charge(player, 'shenqi_jiling_up', { type: shenQiId, lv: artifact.jiling + 1 });
      artifact.jiling++;
    }),
  UseGodMedicineReq: ({ itemId }, player) => {
    const { eaten } = own(player);
    // A row without a type is no pill; the check comes first so that no other item is used up.
    if (!number('god_medicine', itemId, 'type')) refuse('unmet');
    take(player, itemId, 1);
    eaten.set(itemId, (eaten.get(itemId) ?? 0) + 1);
    attrsChanged(player);
    return { medicineRecords: pairs(eaten) };
  },
  UpGodMeridianLvReq: (_message, player) => {
    const state = own(player);
    const [stage, lv] = state.meridian;
    const to = nextStep(state.meridian, topOf('god_meridian', 'stage'), MERIDIAN_POINTS) ?? refuse('top');
    // The price is that of the point being opened, in the stage the role is still in; the new
    // place may already belong to the next stage, so it can't name the row.
    charge(player, 'god_meridian', { stage, lv: lv + 1 });
    state.meridian = to;
    attrsChanged(player);
    return { stage: to[0], lv: to[1] };
  },
};
