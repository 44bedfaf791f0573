import type { ScrollView } from '@game/engine';

/** Scrolls sideways to a part of the whole way, from 0 to 1. */
export const scrollToShare = (view: ScrollView, share: number, seconds: number): void =>
  view.scrollToOffset({ x: share * view.maxOffset.x }, seconds);
