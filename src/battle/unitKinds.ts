// Who fights is numbered in four ways. As types of their own they can't be mixed up.

/** In a battle record; each is drawn by a class of its own. */
export enum RecordKind {
  Player = 1,
  Monster = 2,
  Pet = 3,
  Partner = 4,
  Tiannv = 5,
  Xiantong = 6,
  Faxiang = 7,
  Xingjun = 8,
  Tianxian = 9,
  Heti = 10,
  Shenmo = 11,
}

/** In a fight that the client computes. */
export enum SimKind {
  Player = 1,
  Partner = 2,
  Tiannv = 3,
  Pet = 4,
  Monster = 5,
  Xiantong = 6,
  Faxiang = 7,
  Xingjun = 8,
  Tianxian = 9,
  Shenmo = 10,
}

/** In the server's battle messages. */
export enum ServerKind {
  Player = 0,
  Monster = 1,
  Pet = 2,
  Partner = 3,
  Tiannv = 4,
  Xiantong = 5,
  Faxiang = 6,
  Xingjun = 7,
  Tianxian = 8,
  Heti = 9,
  Shenmo = 10,
}

/** The growth line that a companion comes from; the same numbers as `AuxType_...`. */
export enum AuxKind {
  Pet = 4,
  Partner = 7,
  Tiannv = 11,
  Xiantong = 35,
  Faxiang = 52,
  Xingjun = 57,
  Tianxian = 64,
  Heti = 83,
  Shenmo = 97,
}

const ofSim: Readonly<Record<SimKind, RecordKind>> = {
  [SimKind.Player]: RecordKind.Player,
  [SimKind.Partner]: RecordKind.Partner,
  [SimKind.Tiannv]: RecordKind.Tiannv,
  [SimKind.Pet]: RecordKind.Pet,
  [SimKind.Monster]: RecordKind.Monster,
  [SimKind.Xiantong]: RecordKind.Xiantong,
  [SimKind.Faxiang]: RecordKind.Faxiang,
  [SimKind.Xingjun]: RecordKind.Xingjun,
  [SimKind.Tianxian]: RecordKind.Tianxian,
  [SimKind.Shenmo]: RecordKind.Shenmo,
};
export const sActorType2rActorType = (kind: SimKind): RecordKind => ofSim[kind];

const ofServer: Readonly<Record<ServerKind, RecordKind>> = {
  [ServerKind.Player]: RecordKind.Player,
  [ServerKind.Monster]: RecordKind.Monster,
  [ServerKind.Pet]: RecordKind.Pet,
  [ServerKind.Partner]: RecordKind.Partner,
  [ServerKind.Tiannv]: RecordKind.Tiannv,
  [ServerKind.Xiantong]: RecordKind.Xiantong,
  [ServerKind.Faxiang]: RecordKind.Faxiang,
  [ServerKind.Xingjun]: RecordKind.Xingjun,
  [ServerKind.Tianxian]: RecordKind.Tianxian,
  [ServerKind.Heti]: RecordKind.Heti,
  [ServerKind.Shenmo]: RecordKind.Shenmo,
};
/** An unknown kind of the server stands there as a monster. */
export const gameObjType2RecorderActorType = (type: ServerKind): RecordKind => ofServer[type] ?? RecordKind.Monster;
