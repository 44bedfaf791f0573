import type { Component, Label, Node, Widget } from '@game/engine';
import type { BasePlatform } from './BasePlatform/BasePlatform';

/** A sound file as a mini-game host holds it. */
export interface HostAudioFile {
  url: string;
  nativeUrl: string;
}

/** What only some hosts do. On the others the call does nothing and returns nothing, which counts as "no". */
export interface HostOperations {
  initMoneyConversion(): void;
  setLabelInfo(label: Label, fontSize: number, callback?: () => void): void;
  /** Moves controls of the named scene or view out from under the host's own buttons. */
  fixUIOnStart(name: string, component: Component): void;
  isH5(): boolean | undefined;
  isNative(): boolean | undefined;
  /** Memory is short: keep no pools, preload nothing, release what the next scene doesn't use. */
  isReleaseCache(): boolean | undefined;
  isMt(): boolean | undefined;
  logoScale(node: Node, widget?: Widget | null): void;
  weChatTrue(): boolean | undefined;
  minusOneFontSize(node: Node): void;
  isWeChatAndroid(): boolean | undefined;
  getLeftActActive(): boolean | undefined;
  /** WeChat on iOS, with payment closed. */
  isWeChatIos(): boolean | undefined;
  isWeChatClosePay(): boolean | undefined;
  checkWeChatIosAd(): void;
  registerWeChatFreeDrawInfo(target: Component): void;
  checkUserIsAuthorize(type: number): void;
  onClickArena(): void;
  getMatchNodePrefabPath(): string | undefined;
  setSubMatchNode(parent: Node): Promise<void> | undefined;
  replaceTempAssetsPathToStorage(asset: Partial<HostAudioFile>): void;
  BeforeOnLoad(name: string, component: Component): void;
  AfterOnLoad(name: string, component: Component): void;
  setDollarIcon(...args: unknown[]): void;
}

/** The platform object as callers see it: every operation can be called on every host. */
export type Platform = BasePlatform & HostOperations;
