import './headless';

export { clock, type TimerHandle, type TimeSource } from './core/clock';
export { type Color, mixRgb, rgb, toRgb, WHITE } from './core/color';
export { Component } from './core/Component';
export { Drawable } from './core/Drawable';
export { dropListenersOf, Emitter } from './core/Emitter';
export {
  appState,
  type EventArgs,
  type EventListener,
  events,
  type EventsWith,
  type GlobalEvents,
  type KeyEvent,
} from './core/events';
export { UNSEEN_SPEED } from './core/frame';
export * from './core/geometry';
export { haze } from './core/haze';
export { guard, log } from './core/log';
export { Node } from './core/Node';
export { random } from './core/random';
export {
  type ComponentClass,
  componentClassNamed,
  type ComponentType,
  registerComponents,
  type NamedComponents,
} from './core/registry';
export { type Snapshot, snapshots } from './core/snapshots';
export { stage } from './core/stage';
export * from './host';
export { scenes } from './scenes';

export * as act from './actions/act';
export type { Action } from './actions/Action';
export * as ease from './actions/ease';
export type { Easing } from './actions/ease';

export { Animation } from './animation/Animation';
export type { Clip, Curve, Curves, Key } from './animation/Clip';
export { ClipPlayer } from './animation/ClipPlayer';
export { MotionStreak } from './animation/MotionStreak';
export { Particles, type Span } from './animation/Particles';
export { Skeleton } from './animation/Skeleton';
export { SwimMesh } from './animation/SwimMesh';

export { Asset, type AssetKind, type AssetSource, type Progress } from './assets/Asset';
export { assets, normalizePath } from './assets/assets';
export { Font } from './assets/Font';
export { JsonAsset } from './assets/JsonAsset';
export { type Modules, moduleSource } from './assets/moduleSource';
export { type Insets, SpriteFrame } from './assets/SpriteFrame';

export type { TagProps } from './jsx-runtime';
export { bind, bindAll, bindOptional, type BoundAccessors } from './prefab/bind';
export type { Children, Element, NodeProps, Pair } from './prefab/elements';
export type { PrefabFields } from './prefab/fields';
export { call, Handler, HandlerCall, type MethodName } from './prefab/Handler';
export { Prefab } from './prefab/Prefab';

export { audio } from './audio/audio';
export { AudioClip, scoreSource } from './audio/AudioClip';
export { RecordingOutput } from './audio/RecordingOutput';
export type { Instrument, Note, Score, ScoreHead } from './audio/Score';

export type { ArtManifest } from './assets/ArtManifest';
export { fontSource } from './assets/fontSource';
export { pictureSource } from './assets/pictureSource';

export { BlockInput } from './input/BlockInput';
export { touch } from './input/touch';
export { TouchEvent } from './input/TouchEvent';

export { growthOf } from './widgets/backdrops';
export { Button, buttons, type ClickEvent } from './widgets/Button';
export { DrawGroup } from './widgets/DrawGroup';
export { EditBox } from './widgets/EditBox';
export { Graphics } from './widgets/Graphics';
export { Label } from './widgets/Label';
export { Layout } from './widgets/Layout';
export { List } from './widgets/List';
export { ListItem } from './widgets/ListItem';
export { Mask } from './widgets/Mask';
export { Numerals } from './widgets/Numerals';
export { PageIndicator } from './widgets/PageIndicator';
export { PageView } from './widgets/PageView';
export { ProgressBar } from './widgets/ProgressBar';
export { RichText } from './widgets/RichText';
export { ScrollView } from './widgets/ScrollView';
export { Slider } from './widgets/Slider';
export { type SizeMode, Sprite } from './widgets/Sprite';
export { escapeMarkup } from './widgets/text/markup';
export { TextWidget } from './widgets/text/TextWidget';
export { typesetter } from './widgets/text/typesetter';
export { TiledLayer, TiledMap } from './widgets/TiledMap';
export { Toggle } from './widgets/Toggle';
export { ToggleGroup } from './widgets/ToggleGroup';
export { WebView } from './widgets/WebView';
export { Widget } from './widgets/Widget';
