/*
 * Lays out two stands where the player sets off plain or festive fireworks, one or ten at a time.
 * A click passes the number as a string to the stand's own method on the page script. The script
 * also gets the labels for the held amounts, the four buttons by path, and `fireworkShow`, which
 * is handed over as an attribute and not placed in the page.
 */
import { Glow, Icon, Outlined, TextButton, Title, Toast } from '@game/assets/theme';
import { GongQingHuaDan323 as Page } from '@game/client/handle/layerScript/Activity/323/GongQingHuaDan323';
import { props } from '@game/common/props/activity323';
import { call, type MethodName } from '@game/engine';
import { PAGE_SIZE, PageScene } from '../kit/parts/frames';
import { fireworkShow } from './parts/fireworkShow';
import { look } from './parts/look';

/**
 * Feeds both the buttons and `btn_list`, which becomes `normal/fire1`, `normal/fire10`,
 * `festive/fire1`, `festive/fire10`. There is room for two: a third would land on top of the
 * second, at x 82.
 */
const COUNTS = [1, 10];

interface StandProps {
  name: string;
  x: number;
  prop: { id: number; fullname: string };
  /**
   * Called with the count, `1` or `10`, as text.
   */
  onFire: MethodName<Page>;
}

/**
 * The `Toast` gets no name here, yet the page looks for `normal/toast/held`, so that path rests on
 * the name the widget gives itself.
 */
const Stand = ({ name, x, prop, onFire }: StandProps) => (
  <sprite name={name} spriteFrame="theme/row-dark" size={[344, 330]} at={[x, -34]} opacity={235}>
    <Title text={prop.fullname} fontSize={30} at={[0, 132]} />
    <Glow size={[230, 200]} at={[0, 36]} opacity={170} />
    <Icon picture={`fish/bag/icon/${prop.id}`} side={132} at={[0, 42]} />
    <Toast size={[150, 38]} at={[0, -50]}>
      <Outlined text="拥有" fontSize={20} at={[-38, 0]} />
      <Outlined name="held" fontSize={23} color="#ffe680" at={[30, 0]} />
    </Toast>
    {COUNTS.map((count, index) => (
      <TextButton
        name={`fire${count}`}
        tone={index === 0 ? 'go' : 'gold'}
        text={`燃放${count}支`}
        size={[152, 58]}
        fontSize={25}
        at={[index === 0 ? -82 : 82, -114]}
        onClick={call(Page, onFire, `${count}`)}
      />
    ))}
  </sprite>
);

export default (
  <node name="gongqinghuadan_323" size={PAGE_SIZE}>
    <Page
      lb_normal_num="normal/toast/held"
      lb_guoqing_num="festive/toast/held"
      lb_tips="tips"
      pre_fire_ani={fireworkShow}
      btn_list={['normal', 'festive'].flatMap(stand => COUNTS.map(count => `${stand}/fire${count}`))}
    />
    <PageScene picture={`${look}/night`} />
    <Toast size={[640, 46]} at={[0, 186]}>
      <Outlined name="tips" fontSize={23} size={[610, 34]} />
    </Toast>
    <Stand name="normal" x={-180} prop={props.FIREWORK} onFire="clickBtnNormal" />
    <Stand name="festive" x={180} prop={props.GRAND_FIREWORK} onFire="clickBtnGuoQing" />
  </node>
);
