/*
 * Makes the entrance button, whose press calls cOpen on the RabbitEnterance component it carries.
 */
import { RabbitEnterance } from '@game/client/handle/layerScript/Activity/322/RabbitEnterance';
import { call } from '@game/engine';
import { pictureOf } from './parts/look';

export default (
  <button name="rabbitButton" spriteFrame={pictureOf('look/icon')} onClick={call(RabbitEnterance, 'cOpen')}>
    <RabbitEnterance />
  </button>
);
