/*
 * Maps short names to lookups of the room's layer scripts, so that one layer can call another
 * without holding a reference to it. Each entry is a function, and the search by layer and class
 * name runs anew on every call, so callers have to expect null. The layer classes are imported as
 * types, which vanish at run time and so add no import cycles among the layers.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameLayerManger, type LayerName } from '@game/client/util/GameLayerManger';
import type { Component } from '@game/engine';
import type { GameButtonLayer } from './btn/GameButtonLayer';
import type { BulletLayer } from './bullet/BulletLayer';
import type { CannonLayer } from './cannon/CannonLayer';
import type { GameChatLayer } from './chat/GameChatLayer';
import type { CoinLayerSprite } from './effect/CoinLayerSprite';
import type { PropFallLayer } from './effect/PropFallLayer';
import type { SpecialEffectLayerScript } from './effect/SpecialEffectLayerScript';
import type { TurntableLayerScript } from './effect/TurntableLayerScript';
import type { FishLayerScript } from './fish/FishLayerScript';
import type { BackgroundLayerScript } from './scene/BackgroundLayerScript';
import type { ChangeBgLayerScript } from './scene/ChangeBgLayerScript';
import type { SkillLayer } from './skill/SkillLayer';

/**
 * The first call fixes the names and the second does the search. The compiler does not compare
 * className with Script, so a renamed class needs its string changed here as well.
 */
const finder =
  <Script extends Component>(layer: LayerName, className: string) =>
  () =>
    GameLayerManger.getLayerScriptForName<Script>(layer, className);

/** The scripts of the running room's layers; null outside a room. Found by name, since they all call each other. */
export const layers = {
  background: finder<BackgroundLayerScript>(ConstantVals.BACKGROUNDLAYER, 'BackgroundLayerScript'),
  bullets: finder<BulletLayer>(ConstantVals.BULLETLAYER, 'BulletLayer'),
  buttons: finder<GameButtonLayer>(ConstantVals.GAMEBUTTONLAYER, 'GameButtonLayer'),
  cannons: finder<CannonLayer>(ConstantVals.CANNONLAYER, 'CannonLayer'),
  chat: finder<GameChatLayer>(ConstantVals.GAMECHATLAYER, 'GameChatLayer'),
  coins: finder<CoinLayerSprite>(ConstantVals.COINLAYER, 'CoinLayerSprite'),
  drops: finder<PropFallLayer>(ConstantVals.FALLLAYER, 'PropFallLayer'),
  effects: finder<SpecialEffectLayerScript>(ConstantVals.SPECIALEFFECTLAYER, 'SpecialEffectLayerScript'),
  fish: finder<FishLayerScript>(ConstantVals.FISHLAYER, 'FishLayerScript'),
  scenery: finder<ChangeBgLayerScript>(ConstantVals.CHANGEBGLAYER, 'ChangeBgLayerScript'),
  skills: finder<SkillLayer>(ConstantVals.SKILLLAYER, 'SkillLayer'),
  wheels: finder<TurntableLayerScript>(ConstantVals.TURNTABLELAYER, 'TurntableLayerScript'),
};
