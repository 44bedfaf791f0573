/*
 * Builds a hand of three cards, which starts on its backs; `CardList` is given the five faces and
 * the back picture.
 */
import { CardsTypeToDisplay } from '@game/client/handle/Game/roomPlay/baipao/BaiPaoConfig';
import { CardList } from '@game/client/handle/Game/roomPlay/baipao/CardList';
import type { NodeProps } from '@game/engine';
import { FACES, look } from './look';

/**
 * The index in `CardsTypeToDisplay` becomes the file number, so reordering that list changes which
 * picture a hand gets.
 */
export const HAND_PICTURES = CardsTypeToDisplay.map((_, type) => `${look}/res/hand${type}`);

/** A `CardList`, face down. */
export const Cards = (props: NodeProps) => (
  <node name="cardList" {...props}>
    <CardList valueList={FACES.map((_, value) => `${look}/res/card${value}`)} cardBack={`${look}/res/back`} />
    {[-1, 0, 1].map(place => (
      <sprite name={`card${place + 1}`} spriteFrame={`${look}/res/back`} at={[place * 92, 0]} />
    ))}
  </node>
);
