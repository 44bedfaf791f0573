import { Caption, colors, Icon, Panel, pictureFont, Rays, Text, TextButton } from '@game/assets/theme';
import { DailyGreeting } from '@game/client/handle/layerScript/gifts/DailyGreeting';
import { call, type Children } from '@game/engine';

/** For amounts whose units come as letters. */
export const AMOUNT_FONT = pictureFont({ w: '万', y: '亿' }, 'display');

/** What a `DailyGreeting` binds. */
export const GREETING_FIELDS = { row: 'cells', daysLab: 'days', timeLab: 'countDown' };

type GreetingProps = { title: string; picture: string; unit?: string; children?: Children };

/** A day's award, whose cells are the children, with the days that are left. `unit` follows their number. */
export const Greeting = ({ title, picture, unit, children }: GreetingProps) => (
  <>
    <Panel title={title} size={[760, 540]} />
    <Rays size={[200, 200]} at={[-130, 116]} />
    <Icon name="picture" picture={`fish/gifts/packs/${picture}`} side={160} at={[-130, 116]} />
    <layout gap={8} at={[90, 116]}>
      <Text text="还可领取" fontSize={32} />
      <Text name="days" fontSize={48} color={colors.good} />
      {unit !== undefined && <Text text={unit} fontSize={32} />}
    </layout>
    <layout name="cells" gap={16} at={[0, -36]}>
      {children}
    </layout>
    <TextButton name="sure" size={[220, 68]} at={[0, -186]} onClick={call(DailyGreeting, 'onClickSure')}>
      <layout gap={6} at={[0, 3]}>
        <Caption tone="go" text="确定" fontSize={30} />
        <Caption name="countDown" tone="go" fontSize={26} />
      </layout>
    </TextButton>
  </>
);
