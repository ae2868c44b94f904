/*
 * Gathers the features of the game into one ordered list and, on import, connects a few managers
 * to code that does not import them from here. The step list goes through the array twice: every
 * feature is registered before the first is started, and the dot tree is grown after the last
 * start. For two features A and B that means register A, register B, start A, start B. The order
 * of the imports has no bearing on this, only that of the array. A new feature needs both an
 * import and a place after those it relies on at its start.
 */
import { draw } from '../activity/base/draw/feature';
import { activity } from '../activity/base/feature';
import { treasure } from '../activity/base/treasure/feature';
import { festivalBoss } from '../activity/festival/boss/feature';
import { festivalConsume } from '../activity/festival/consume/feature';
import { festivalDraw } from '../activity/festival/draw/feature';
import { festivalExplor } from '../activity/festival/explor/feature';
import { festival } from '../activity/festival/feature';
import { festivalLogin } from '../activity/festival/login/feature';
import { nationalDay } from '../activity/festival/nationalDay/feature';
import { festivalPurchase } from '../activity/festival/purchase/feature';
import { festivalRank } from '../activity/festival/rank/feature';
import { festivalRecharge } from '../activity/festival/recharge/feature';
import { festivalRedPacket } from '../activity/festival/redPacket/feature';
import { festivalSchool } from '../activity/festival/school/feature';
import { festivalShop } from '../activity/festival/shop/feature';
import { hefuBoss } from '../activity/hefu/boss/feature';
import { hefuDraw } from '../activity/hefu/draw/feature';
import { hefu } from '../activity/hefu/feature';
import { hefuGift } from '../activity/hefu/gift/feature';
import { huigui } from '../activity/hefu/huigui/feature';
import { hefuLists } from '../activity/hefu/lists/feature';
import { kaifu } from '../activity/kaifu/feature';
import { kaifuGodEquip } from '../activity/kaifu/godEquip/feature';
import { kaifuRank } from '../activity/kaifu/rank/feature';
import { kaifuShop } from '../activity/kaifu/shop/feature';
import { kaifuSingle } from '../activity/kaifu/single/feature';
import { kaifuTargets } from '../activity/kaifu/targets/feature';
import { kaifuThemes } from '../activity/kaifu/themes/feature';
import { collect } from '../activity/misc/collect/feature';
import { dgtb } from '../activity/misc/dgtb/feature';
import { egg } from '../activity/misc/egg/feature';
import { fishing } from '../activity/misc/fishing/feature';
import { buyFootprint } from '../activity/misc/footprint/feature';
import { miscGift } from '../activity/misc/gift/feature';
import { hjtx } from '../activity/misc/hjtx/feature';
import { luckyBox } from '../activity/misc/luckyBox/feature';
import { luckyPurchase } from '../activity/misc/luckyPurchase/feature';
import { peach } from '../activity/misc/peach/feature';
import { qixing } from '../activity/misc/qixing/feature';
import { quanmin } from '../activity/misc/quanmin/feature';
import { redPacketRain } from '../activity/misc/redPacket/feature';
import { relic } from '../activity/misc/relic/feature';
import { miscShop } from '../activity/misc/shop/feature';
import { starDia } from '../activity/misc/starDia/feature';
import { miscTreasure } from '../activity/misc/treasure/feature';
import { zcjb } from '../activity/misc/zcjb/feature';
import { animals } from '../activity/wonderful/animals/feature';
import { wonderfulDraw } from '../activity/wonderful/draw/feature';
import { wonderful } from '../activity/wonderful/feature';
import { growUp } from '../activity/wonderful/growUp/feature';
import { happy } from '../activity/wonderful/happy/feature';
import { jigsaw } from '../activity/wonderful/jigsaw/feature';
import { lianchong } from '../activity/wonderful/lianchong/feature';
import { limit } from '../activity/wonderful/limit/feature';
import { wonderfulRank } from '../activity/wonderful/rank/feature';
import { rebate } from '../activity/wonderful/rebate/feature';
import { scratch } from '../activity/wonderful/scratch/feature';
import { wonderfulShop } from '../activity/wonderful/shop/feature';
import { tjhl } from '../activity/wonderful/tjhl/feature';
import { weekend } from '../activity/wonderful/weekend/feature';
import { bag } from '../bag/feature';
import { battle } from '../battle/feature';
import { MsgHdlr } from '../boot/MsgHdlr';
import { common } from '../common/feature';
import { armour } from '../growth/aux1/armour/feature';
import { aux1 } from '../growth/aux1/feature';
import { lingbao } from '../growth/aux1/lingbao/feature';
import { starpower } from '../growth/aux1/starpower/feature';
import { tiannv } from '../growth/aux1/tiannv/feature';
import { faxiang } from '../growth/aux2/faxiang/feature';
import { aux2 } from '../growth/aux2/feature';
import { fuling } from '../growth/aux2/fuling/feature';
import { tianxian } from '../growth/aux2/tianxian/feature';
import { aux2Treasure } from '../growth/aux2/treasure/feature';
import { xingjun } from '../growth/aux2/xingjun/feature';
import { yijieshenmo } from '../growth/aux2/yijieshenmo/feature';
import { fiveLineBook } from '../growth/fly/fiveLineBook/feature';
import { fly } from '../growth/fly/fly/feature';
import { fengmo } from '../growth/fly/fengmo/feature';
import { fiveElements } from '../growth/fly/fiveElements/feature';
import { flyEquip } from '../growth/fly/flyEquip/feature';
import { huashen } from '../growth/fly/huashen/feature';
import { godEquip } from '../growth/god/equip/feature';
import { kun } from '../growth/god/kun/feature';
import { shenqi } from '../growth/god/shenqi/feature';
import { shenyin } from '../growth/god/shenyin/feature';
import { magicDevice } from '../growth/magic/device/feature';
import { fuzhou } from '../growth/magic/fuzhou/feature';
import { lingjie } from '../growth/magic/lingjie/feature';
import { magic } from '../growth/magic/magic/feature';
import { mingge } from '../growth/magic/mingge/feature';
import { magicRing } from '../growth/magic/ring/feature';
import { tujian } from '../growth/magic/tujian/feature';
import { xiuchan } from '../growth/magic/xiuchan/feature';
import { qishou } from '../growth/tianming/qishou/feature';
import { shengqi } from '../growth/tianming/shengqi/feature';
import { syzygy } from '../growth/tianming/syzygy/feature';
import { talisman } from '../growth/tianming/talisman/feature';
import { tianming } from '../growth/tianming/tianming/feature';
import { xiantong } from '../growth/xiantong/feature';
import { miji } from '../growth/xiantong/miji/feature';
import { yuhun } from '../growth/xiantong/yuhun/feature';
import { zhaoling } from '../growth/xiantong/zhaoling/feature';
import { guildActivity } from '../guild/activity/feature';
import { guildBarbecue } from '../guild/barbecue/feature';
import { guildBoss } from '../guild/boss/feature';
import { guildElite } from '../guild/elite/feature';
import { guild } from '../guild/feature';
import { guildSkill } from '../guild/skill/feature';
import { guildWar } from '../guild/war/feature';
import { destiny } from '../pet/destiny/feature';
import { pet } from '../pet/feature';
import { jiban } from '../pet/jiban/feature';
import { neidan } from '../pet/neidan/feature';
import { partner } from '../pet/partner/feature';
import { withProps } from '../platform/withProps';
import { expedition } from '../pve/adventure/expedition/feature';
import { adventure } from '../pve/adventure/feature';
import { tslx } from '../pve/adventure/tslx/feature';
import { boss } from '../pve/boss/feature';
import { dungeon } from '../pve/dungeon/feature';
import { fishery } from '../pve/fishery/feature';
import { mapBoss } from '../pve/mapBoss/feature';
import { team } from '../pve/team/feature';
import { teamTower } from '../pve/team/tower/feature';
import { teamTrial } from '../pve/team/trial/feature';
import { tower } from '../pve/tower/feature';
import { escort } from '../pvp/arena/escort/feature';
import { arena } from '../pvp/arena/feature';
import { flyUpFight } from '../pvp/arena/flyUpFight/feature';
import { hegemony } from '../pvp/arena/hegemony/feature';
import { kingFight } from '../pvp/arena/kingFight/feature';
import { lingmai } from '../pvp/arena/lingmai/feature';
import { mineFight } from '../pvp/arena/mineFight/feature';
import { strongestTeam } from '../pvp/arena/strongestTeam/feature';
import { xianmo } from '../pvp/arena/xianmo/feature';
import { blcx } from '../pvp/crossserver/blcx/feature';
import { cqzd } from '../pvp/crossserver/cqzd/feature';
import { cup } from '../pvp/crossserver/bracket/feature';
import { hjxb } from '../pvp/crossserver/hjxb/feature';
import { kfbz } from '../pvp/crossserver/kfbz/feature';
import { ttbz } from '../pvp/crossserver/ttbz/feature';
import { txdy } from '../pvp/crossserver/txdy/feature';
import { xlsl } from '../pvp/crossserver/xlsl/feature';
import { equipment } from '../role/equip/feature';
import { role } from '../role/feature';
import { profession } from '../role/profession/feature';
import { auction } from '../shop/auction/feature';
import { shop } from '../shop/base/feature';
import { card } from '../shop/card/feature';
import { firstRecharge } from '../shop/firstRecharge/feature';
import { fuli } from '../shop/fuli/feature';
import { gift } from '../shop/gift/feature';
import { marketing } from '../shop/marketing/feature';
import { recharge } from '../shop/recharge/feature';
import { chat } from '../social/chat/feature';
import { friend } from '../social/friend/feature';
import { jiebai } from '../social/jiebai/feature';
import { kuafuMarry } from '../social/kuafuMarry/feature';
import { mail } from '../social/mail/feature';
import { marry } from '../social/marry/feature';
import { rank } from '../social/rank/feature';
import { teacher } from '../social/teacher/feature';
import { userInfo } from '../social/userInfo/feature';
import { achieve } from '../task/achieve/feature';
import { advice } from '../task/advice/feature';
import { guide } from '../task/guide/feature';
import { GuideMgr } from '../task/guide/GuideMgr';
import { lilian } from '../task/lilian/feature';
import { mainTask } from '../task/main/feature';
import { play } from '../task/play/feature';
import { quiz } from '../task/quiz/feature';
import { story } from '../task/story/feature';
import { world } from '../world/feature';
import { DotMgr } from './dot/DotMgr';
import { FuncMgr } from './FuncMgr';
import { shell } from './shell';
import { SavePowerMgr } from './sys/SavePowerMgr';
import { up } from './up';

/** In the order in which they start. */
export const features = [
  shell,
  common,
  bag,
  role,
  equipment,
  profession,
  aux1,
  armour,
  tiannv,
  starpower,
  lingbao,
  aux2,
  faxiang,
  tianxian,
  xingjun,
  fuling,
  yijieshenmo,
  aux2Treasure,
  xiantong,
  miji,
  yuhun,
  zhaoling,
  pet,
  partner,
  neidan,
  destiny,
  jiban,
  fly,
  huashen,
  flyEquip,
  fiveElements,
  fiveLineBook,
  fengmo,
  godEquip,
  shenqi,
  shenyin,
  kun,
  tianming,
  qishou,
  shengqi,
  syzygy,
  talisman,
  lingjie,
  magic,
  magicRing,
  magicDevice,
  mingge,
  xiuchan,
  fuzhou,
  tujian,
  shop,
  auction,
  recharge,
  firstRecharge,
  fuli,
  card,
  gift,
  marketing,
  chat,
  friend,
  mail,
  userInfo,
  rank,
  teacher,
  marry,
  kuafuMarry,
  jiebai,
  guild,
  guildActivity,
  guildSkill,
  guildBoss,
  guildBarbecue,
  guildWar,
  guildElite,
  world,
  battle,
  team,
  teamTrial,
  teamTower,
  dungeon,
  tower,
  adventure,
  tslx,
  expedition,
  boss,
  mapBoss,
  fishery,
  arena,
  flyUpFight,
  kingFight,
  hegemony,
  xianmo,
  strongestTeam,
  mineFight,
  escort,
  lingmai,
  cup,
  txdy,
  kfbz,
  ttbz,
  cqzd,
  xlsl,
  blcx,
  hjxb,
  mainTask,
  guide,
  story,
  advice,
  play,
  quiz,
  achieve,
  lilian,
  activity,
  draw,
  treasure,
  kaifu,
  kaifuTargets,
  kaifuShop,
  kaifuSingle,
  kaifuGodEquip,
  kaifuRank,
  kaifuThemes,
  hefu,
  hefuLists,
  hefuGift,
  hefuBoss,
  hefuDraw,
  huigui,
  festival,
  festivalRecharge,
  festivalConsume,
  festivalLogin,
  festivalShop,
  festivalRedPacket,
  festivalBoss,
  festivalExplor,
  festivalDraw,
  festivalPurchase,
  festivalRank,
  festivalSchool,
  nationalDay,
  wonderful,
  wonderfulDraw,
  wonderfulRank,
  wonderfulShop,
  weekend,
  happy,
  rebate,
  scratch,
  tjhl,
  limit,
  growUp,
  animals,
  jigsaw,
  lianchong,
  hjtx,
  relic,
  dgtb,
  peach,
  starDia,
  qixing,
  quanmin,
  zcjb,
  miscTreasure,
  egg,
  luckyBox,
  luckyPurchase,
  buyFootprint,
  miscGift,
  redPacketRain,
  fishing,
  collect,
  miscShop,
] as const;
// Runs as a side effect of loading this module, so an import of types alone, which is erased,
// would not bring it about. It passes the classes themselves and not their instances, so nothing
// is created by this line's own arguments. The shorthand takes the property names from the
// imported names: renaming one of the three here would also change the key under which it is
// handed over.
withProps(up, { GuideMgr, FuncMgr, SavePowerMgr });
// Lets the message handler raise dot events without importing DotMgr itself. Each entry is an
// array of arguments that is spread into one call: [[a, 1], [b]] becomes triggerDotEvent(a, 1) and
// then triggerDotEvent(b). A single event therefore still needs the outer array, and an empty list
// does nothing. The entries go in order and nothing is caught here, so an exception from one keeps
// the later ones from being raised. DotMgr.ins() is called when an event is raised, not when the
// function is assigned, so loading this module does not ask for the manager yet.
MsgHdlr.raiseDots = (dots) => dots.forEach((dot) => DotMgr.ins().triggerDotEvent(...dot));
