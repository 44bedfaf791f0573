/*
 * Builds the small pieces that the main view hands to its board script as templates: a plain peg,
 * an award peg and the marker of a prize.
 */
import { Bar, Icon, Outlined } from '@game/assets/theme';
import { Animation, type Clip } from '@game/engine';
import { look } from './look';

/**
 * The dot stands for the node that carries the animation. The scale returns to 1, so a peg rests
 * at its own size after a hit.
 */
const HIT: Clip = { name: 'hit', seconds: 0.3, nodes: { '.': { scale: [1, 1.7, 1] } } };

export const Peg = () => (
  <sprite name="point" spriteFrame={`${look}/peg`}>
    <Animation clips={[HIT]} />
  </sprite>
);

export const AwardPeg = () => (
  <Bar name="awardPoint" size={[34, 8]} tone="gold" dark>
    <sprite spriteFrame={`${look}/awardPeg`} at={[0, 4]} />
  </Bar>
);

/** The prize of an award peg, with how far it has come. */
export const PrizeMarker = () => (
  <Bar name="awardProp" size={[50, 11]} tone="gold" dark>
    <sprite spriteFrame="theme/round" color="#fff4dc" size={[46, 46]} at={[0, 29]} />
    <Icon name="icon" side={40} at={[0, 30]} />
    <Outlined name="count" fontSize={18} at={[12, 13]} />
  </Bar>
);
