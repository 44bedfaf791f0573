/*
 * Defines two weapons that attack the enemy's pool and two that stop an attack; their texts
 * promise a reset every Monday at midnight.
 */
import { prop } from '../data/props';

const attack = (id: number, name: string) => prop(id, name, 3, '在诸神之战中进攻敌方奖池，每周一0点重置');
const defence = (id: number, name: string) => prop(id, name, 3, '在诸神之战中拦截敌方的一次进攻，每周一0点重置');

export const props = {
  YHZQ: attack(100948, '永恒之枪'),
  HBZY: defence(100949, '寒冰之匣'),
  SWQZ: attack(100950, '神王权杖'),
  ZSZD: defence(100951, '宙斯之盾'),
};
