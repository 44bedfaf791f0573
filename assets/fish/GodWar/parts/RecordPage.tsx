import { Rich, Text } from '@game/assets/theme';
import { GodWarAttackRecord, GodWarDefenseRecord } from '@game/client/handle/layerScript/GodWar/records';
import { call, type HandlerCall } from '@game/engine';
import { CampViews } from './CampViews';

const RecordList = ({ render }: { render: HandlerCall }) => (
  <CampViews
    view={({ look, accent }) => (
      <>
        <list
          name="scrollViewList"
          size={[740, 460]}
          gap={6}
          row={
            <sprite name="record" spriteFrame={`${look}/row`} size={[736, 78]}>
              <Rich name="content" fontSize={21} lineHeight={30} align="left" size={[700, 66]} />
            </sprite>
          }
          render={render}
        />
        <Text name="nothing" text="暂无记录" fontSize={28} color={accent} active={false} />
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
