/*
 * Builds the two record pages, one for defences and one for attacks, from the same list layout.
 * The pages differ in the script that fills the rows and in the arm pictured while the list is
 * empty. The text "nothing" starts inactive and carries the glow and picture as children, so
 * showing or hiding it takes them along.
 */
import { Glow, Icon, Outlined, Rich } from '@game/assets/theme';
import { GodWarAttackRecord, GodWarDefenseRecord } from '@game/client/handle/layerScript/GodWar/records';
import { call, type HandlerCall } from '@game/engine';
import { CampViews } from './CampViews';
import type { CampLook } from './look';

/** As long as nothing has happened, it shows what such a fight is fought with. */
const RecordList = ({ render, arm }: { render: HandlerCall; arm: keyof CampLook['arms'] }) => (
  <CampViews
    view={({ look, edge, arms }) => (
      <>
        <sprite name="annals" spriteFrame={`${look}/annals`} />
        <list
          name="scrollViewList"
          size={[720, 436]}
          gap={6}
          row={
            <sprite name="record" spriteFrame={`${look}/row`} size={[704, 78]}>
              <Rich name="content" fontSize={21} lineHeight={30} align="left" size={[672, 66]} />
            </sprite>
          }
          render={render}
        />
        <Outlined name="nothing" text="暂无记录" fontSize={32} outline={edge} at={[0, -128]} active={false}>
          <Glow size={[420, 420]} color="#fff3b0" at={[0, 160]} />
          <Icon picture={`fish/GodWar/image/${arms[arm]}`} side={220} at={[0, 160]} />
        </Outlined>
      </>
    )}
  />
);

/**
 * The script mounted here and the one named in the render call have to be the same class, or the
 * rows would be asked of a script this page lacks.
 */
export const DefencesPage = () => (
  <node name="defences">
    <GodWarDefenseRecord />
    <RecordList render={call(GodWarDefenseRecord, 'listCall')} arm="defence" />
  </node>
);

/**
 * The arm is a key, not a picture: "attack" gives "yhzq" in Odin's camp and "swqz" in Zeus's.
 */
export const AttacksPage = () => (
  <node name="attacks">
    <GodWarAttackRecord />
    <RecordList render={call(GodWarAttackRecord, 'listCall')} arm="attack" />
  </node>
);
