/*
 * Builds the team page: a pitch with eleven places for players, and beside it the team's score and
 * a button to train them. PLACES gives the formation, and Activity410BuildTeam finds the places
 * and the score by the node names passed to it.
 */
import { Paragraph, Row, Text, TextButton } from '@game/assets/theme';
import { Activity410BuildTeam } from '@game/client/handle/layerScript/Activity/410/Activity410BuildTeam';
import { call, type Pair } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { TeamPlace } from './cards';
import { look } from './look';

/** By position, from the keeper to the right wing. */
const PLACES: Pair[] = [
  [0, -147],
  ...[-195, -65, 65, 195].map((x): Pair => [x, -49]),
  ...[-130, 0, 130].map((x): Pair => [x, 49]),
  ...[-130, 0, 130].map((x): Pair => [x, 147]),
];

/**
 * Pitch and places share one origin, so PLACES counts from the middle of the pitch; move both
 * together. The nodes are named from 1, so index 0, the keeper, is place1 and the last is place11.
 */
export const teamPage = (
  <node name="team">
    <Activity410BuildTeam team="places" score="teamScore" />
    <PageHead look={look} text="点击位置，上阵或培养你的球员" />
    <mask size={[540, 400]} radius={18} at={[-102, -35]}>
      <sprite spriteFrame={`${look}/pitch`} />
    </mask>
    <node name="places" at={[-102, -35]}>
      {PLACES.map((at, index) => (
        <TeamPlace name={`place${index + 1}`} at={at} scale={0.92} />
      ))}
    </node>
    <Row size={[192, 400]} at={[272, -35]}>
      <Text text="球队评分" fontSize={26} at={[0, 160]} />
      <Text name="teamScore" text="0" fontSize={48} size={[176, 60]} at={[0, 112]} />
      <sprite spriteFrame={`${look}/look/token`} at={[0, 30]} />
      <Paragraph text={`评分越高\n排行越靠前`} fontSize={20} size={[164, 90]} at={[0, -66]} />
      <TextButton
        name="change"
        text="培养球员"
        size={[164, 60]}
        at={[0, -154]}
        onClick={call(Activity410BuildTeam, 'clickChangeCb')}
      />
    </Row>
  </node>
);
