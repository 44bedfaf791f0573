import { Outlined, Rich } from '@game/assets/theme';
import { GodWarAttackRecord, GodWarDefenseRecord } from '@game/client/handle/layerScript/GodWar/records';
import { call, type HandlerCall } from '@game/engine';
import { CampViews } from './CampViews';

const RecordList = ({ render }: { render: HandlerCall }) => (
  <CampViews
    view={({ look, edge }) => (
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
        <Outlined name="nothing" text="暂无记录" fontSize={32} outline={edge} at={[0, -128]} active={false} />
      </>
    )}
  />
);

export const DefencesPage = () => (
  <node name="defences">
    <GodWarDefenseRecord />
    <RecordList render={call(GodWarDefenseRecord, 'listCall')} />
  </node>
);

export const AttacksPage = () => (
  <node name="attacks">
    <GodWarAttackRecord />
    <RecordList render={call(GodWarAttackRecord, 'listCall')} />
  </node>
);
