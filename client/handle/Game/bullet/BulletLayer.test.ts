/*
 * Checks how bullets bounce, hit, count and are reported, from single reflections up to fights
 * between two seats. Most tests start a room, place fish at known points and fire from a fixed
 * muzzle. They then compare three things: the messages sent to the server, the bullets still
 * flying, and the nets announced by event. Wings and skills are switched on by pushing the
 * server's messages; the rival is driven through his own connection.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { ROUTES } from '@game/common/fish/paths';
import { buildProto, CmdCode } from '@game/common/proto';
import { distance, events, type Point } from '@game/engine';
import { type Room, startRoom } from '@game/tests/harness/room';
import { describe, expect, it } from 'vitest';
import { WingCommonConfig } from '../wing/WingConstanVals';
import { Bullets } from './Bullets';

const { PI } = Math;
const TURTLE = 12;
const MUZZLE = { x: 568, y: 144 };
/**
 * Shares its x with the muzzle, so a shot at it flies straight up.
 */
const AHEAD = { x: 568, y: 400 };
const near = ({ x, y }: Point) => ({ x: expect.closeTo(x), y: expect.closeTo(y) });

/**
 * Reads what the server was told, which may differ from what flies: some shots are reported
 * without a bullet.
 */
const shots = ({ game }: Room) => game.sent(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireReq);
const hits = ({ game }: Room) => game.sent(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishReq);
const flying = ({ bullets }: Room) => bullets.node.getComponentsInChildren(Bullets);
/**
 * A lock of -1 means that the bullet may hit any fish.
 */
const fire = ({ bullets, chairId }: Room, target = AHEAD, lockFishId = -1) =>
  bullets.addBullet(null, MUZZLE, target, 1, 1, 1, chairId, false, lockFishId);

// Each row gives the start, the heading, the wall point and the heading after the bounce, in a
// field of 1136 by 640. The sine of a heading counts downwards: PI/2 flies to y 0, and 1.75 PI
// flies up to the right. Headings outside one turn are accepted.
it.each<[string, Point, number, Point, number]>([
  ['down', { x: 300, y: 200 }, PI / 2, { x: 300, y: 0 }, 1.5 * PI],
  ['down, a turn later', { x: 300, y: 200 }, 2.5 * PI, { x: 300, y: 0 }, 1.5 * PI],
  ['up, a turn earlier', { x: 300, y: 200 }, -PI / 2, { x: 300, y: 640 }, PI / 2],
  ['right, a whole turn', { x: 300, y: 200 }, 2 * PI, { x: 1136, y: 200 }, PI],
  ['just short of the corner', { x: 568, y: 100 }, 1.75 * PI, { x: 1108, y: 640 }, PI / 4],
  ['to the left wall', { x: 100, y: 100 }, 1.25 * PI, { x: 0, y: 200 }, 1.75 * PI],
  ['into the wall that it touches', { x: 1136, y: 300 }, PI / 4, { x: 1136, y: 300 }, 0.75 * PI],
])('bounces a bullet that flies %s', (_, from, heading, end, reflected) => {
  const bullet = new Bullets();
  // This call also stores the reflected heading in radian, so it has to come before the next
  // check.
  expect(bullet.getTargetPoint(from, heading)).toEqual(near(end));
  expect(bullet.radian).toBeCloseTo(reflected);
});

describe("the player's shot", () => {
  it('leaves the muzzle, is paid for, and bounces about an empty room', async () => {
    const room = await startRoom();
    const { game } = room;
    const before = game.player.wallet.score;
    await game.tap({ x: 868, y: 324 });
    await game.quiet();

    const [shot] = shots(room);
    expect(shot.bulletangle).toBeCloseTo(1.75 * PI);
    // The precision of -1 allows a distance of up to 5 from 120.
    expect(distance({ x: shot.bulletx, y: shot.bullety }, ConstantVals.CANNON_BASEPOS)).toBeCloseTo(120, -1);
    expect(GameUtil.userInfo.lUserScore).toBe(before - 10);

    const [bullet] = flying(room);
    const headings = new Set<number>();
    // Long enough to meet all the walls. A bounce only flips the horizontal or the vertical
    // direction, so a slanting shot knows just four headings.
    for (let frame = 0; frame < 400; frame++) {
      await game.step();
      const { x, y } = bullet.getPostion();
      expect(x >= 0 && x <= 1136 && y >= 0 && y <= 640).toBe(true);
      headings.add(Math.round(bullet.node.angle));
    }
    expect(headings.size).toBe(4);
    expect(bullet.bullet.spriteFrame).toBeTruthy();
  });

  it('names the first fish that it touches, and opens a net there that closes again', async () => {
    const room = await startRoom();
    const { game, bullets, place } = room;
    room.setLuck(false);
    // One turtle stands off the line and one behind the target, and neither may be named.
    await place(TURTLE, { x: 900, y: 400 });
    await place(TURTLE, { x: 568, y: 600 });
    const turtle = await place(TURTLE, AHEAD);
    fire(room);

    const nets = game.get('netLayer');
    const net = await game.until(() => nets.children[0]);
    expect(hits(room)).toMatchObject([{ bulletId: shots(room)[0].bulletId, fishId: [turtle.fishId], fishY: 400 }]);
    // The net opens at the exact point, while the report carries it rounded down.
    expect(Math.floor(net.y)).toBe(hits(room)[0].bulletY);
    expect(bullets.bulletCountMy).toBe(0);
    await game.until(() => nets.children.length === 0, 2000);
  });

  it('passes other fish while its locked fish lives, and hits anything afterwards', async () => {
    const room = await startRoom();
    const { game, place, fishLayer } = room;
    // Without luck the fish survives its hit, so the same prey can be shot at again below.
    room.setLuck(false);
    // Stands between the muzzle at y 144 and the prey at y 520, so an unlocked bullet would hit it
    // first.
    const shield = await place(TURTLE, { x: 568, y: 280 });
    const prey = await place(TURTLE, { x: 568, y: 520 });
    fire(room, prey.getPostion(), prey.fishId);
    // The prey moves after the shot, so a hit shows that the bullet follows its fish rather than
    // the first aim.
    prey.node.x += 300;
    await game.step(1500);
    expect(hits(room).map(hit => hit.fishId)).toEqual([[prey.fishId]]);

    prey.node.x -= 300;
    fire(room, prey.getPostion(), prey.fishId);
    // With its fish gone the bullet loses its lock, and the shield in its way takes the hit.
    fishLayer.popFishForFishId(prey.fishId);
    await game.step(500);
    expect(hits(room)[1].fishId).toEqual([shield.fishId]);
  });

  it('counts towards the limit until it is spent or cleared', async () => {
    const room = await startRoom();
    const { game, bullets } = room;
    const nets = game.heard(ConstantVals.ADDFISHNET);
    for (let i = 0; i < ConstantVals.BULLETCOUNTLIMIT; i++) fire(room);
    expect(bullets.bulletCountMaxStatus()).toBe(true);
    // Clearing removes the bullets without opening a net, and frees the whole limit.
    events.emit(ConstantVals.DELETE_TOTAL_BULLET);
    expect([bullets.bulletCountMy, flying(room), nets]).toEqual([0, [], []]);

    await room.place(TURTLE, MUZZLE);
    for (let i = 0; i < 3; i++) fire(room);
    // Called by hand, so no frame passes: one pass has to spend all three bullets on the same
    // fish.
    bullets.collide();
    expect(nets).toHaveLength(3);
  });

  it('is larger while it costs double or triple, and so is its net', async () => {
    const room = await startRoom();
    const { game } = room;
    const nets = game.heard(ConstantVals.ADDFISHNET);
    const { GAME_SERVER_PUSH_SKILL_BEGIN: begin, GAME_SERVER_PUSH_SKILL_END: end } = CmdCode;
    const { SKILL_ATTACKDOUBLE: double, SKILL_ATTACKFURY: fury } = ConstantVals;
    const sizeAfter = async (command: number, skill: number, uid = game.player.id) => {
      await game.push(command, buildProto.SkillUseBegin, { id: String(skill), uid });
      fire(room);
      return flying(room).at(-1)?.node.scale;
    };
    // Another player's skill leaves the own shots at their plain size.
    expect(await sizeAfter(begin, fury, game.player.id + 1)).toBe(1);
    expect(await sizeAfter(begin, double)).toBe(1.3);
    // While both skills run the larger size holds; when fury ends, the size falls back to 1.3 and
    // not to 1.
    expect(await sizeAfter(begin, fury)).toBe(1.6);
    await room.place(TURTLE, MUZZLE);
    room.bullets.collide();
    expect(nets).toEqual([[expect.objectContaining({ power: 3 })]]);
    expect(await sizeAfter(end, fury)).toBe(1.3);
    expect(await sizeAfter(end, double)).toBe(1);
  });

  it('of the powerful skill strikes its locked fish without a bullet', async () => {
    const room = await startRoom();
    const { fishId } = await room.place(TURTLE, AHEAD);
    // No lock, a lock on a fish that is not there and a shot of the other chair all come to
    // nothing; only the last case strikes.
    const cases = [
      [room.chairId, -1],
      [room.chairId, 999],
      [room.chairIdOther, fishId],
      [room.chairId, fishId],
    ];
    for (const [chair, lock] of cases) room.bullets.specialBullet(null, MUZZLE, AHEAD, 1, 1, chair, false, lock);
    expect(shots(room)).toHaveLength(1);
    // The hit carries the id of the shot, which ties the two together although no bullet was made.
    expect(hits(room)).toMatchObject([{ bulletId: shots(room)[0].bulletId, fishId: [fishId] }]);
    expect(flying(room)).toEqual([]);
  });
});

describe('a wing', () => {
  const arm = ({ game, chairId }: Room, codes: object) =>
    game.push(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireResp, {
      charid: chairId,
      fishscore: 500,
      ...codes,
    });

  it('puts a tiger in the place of the next shot', async () => {
    const room = await startRoom();
    const tigers = room.game.heard(WingCommonConfig.notifyWingTaigerPlay);
    await arm(room, { wingShotStatus: 2, tigerStatus: 2 });
    expect(fire(room)).toBe(true);
    // The tiger's target is the wall point above the muzzle at y 640, not the point aimed at.
    expect(tigers).toEqual([
      [room.chairId, MUZZLE, near({ x: 568, y: 640 }), expect.any(Number), shots(room)[0].bulletId],
    ]);
    // The entries are evaluated in order, so the count and the bullets are read before the next
    // shot is tried and refused.
    expect([room.bullets.bulletCountMy, flying(room), fire(room)]).toEqual([0, [], false]);
  });

  it('takes the hit of an assist bullet once, and the server hears of none', async () => {
    const room = await startRoom();
    const assists = room.game.heard(WingCommonConfig.notifyWingAssistBulletPlay);
    // Three turtles lie on one point, yet the assist bullet may announce only one hit.
    for (let i = 0; i < 3; i++) await room.place(TURTLE, AHEAD);
    await arm(room, { wingShotStatus: 2 });
    fire(room);
    await room.game.step(500);
    expect([assists.length, hits(room), flying(room)]).toEqual([1, [], []]);
  });
});

describe('the other seat', () => {
  it.each([0, 1] as const)('in chair %i fights the same fight, mirrored', async rivalChair => {
    const room = await startRoom({ rivalChair });
    const { game, rival, seat } = room;
    const [pathId] = ROUTES[0].lanes;
    const turtle = await room.release(TURTLE, pathId);
    // Waits until the turtle swims near the middle of the field, in front of the cannons.
    await game.until(() => turtle.node.x > 400 && turtle.node.x < 740, 60_000);

    // The rival aims at the fish as he sees it; the server knows it as chair 1 does.
    const onServer = seat.room.sea.positionOf(seat.room.sea.fish[0]) ?? AHEAD;
    // The seats differ by a vertical mirror only. Chair 1 sees the fish where the server has it,
    // so the point is flipped for whoever sits in chair 0.
    const [his, mine] = rivalChair === 1 ? [onServer, MathUtil.flipY(onServer)] : [MathUtil.flipY(onServer), onServer];
    expect(distance(turtle.getPostion(), mine)).toBeLessThan(10);
    const nets = game.heard(ConstantVals.ADDFISHNET);
    const { x: bulletx, y: bullety } = ConstantVals.CANNON_BASEPOS;
    const bulletangle = MathUtil.getCannoHdAngl(ConstantVals.CANNON_BASEPOS, his);
    rival.send(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireReq, {
      bulletId: 7,
      bulletx,
      bullety,
      bulletangle,
    });

    const { node } = await game.until(() => flying(room)[0]);
    // Copied, so that the start stays fixed while the node moves on.
    const muzzle = { ...node.position };
    await game.step(50);
    const headingTo = ({ x, y }: Point, from: Point) => Math.atan2(y - from.y, x - from.x);
    // The rival's cannon appears at the mirrored place here. A precision of 1 allows 0.05 radians.
    expect(headingTo(node.position, muzzle)).toBeCloseTo(
      headingTo(mine, MathUtil.flipY(ConstantVals.CANNON_BASEPOS)),
      1,
    );

    await game.until(() => nets.length > 0, 700);
    expect(distance(nets[0][0] as Point, mine)).toBeLessThan(90);
    // The rival's bullet opens a net here, but the hit is his to report; this client must send
    // none.
    expect(hits(room)).toEqual([]);

    room.setLuck(true);
    // Names the bullet by the id 7 that was fired above; with luck the turtle is caught and leaves
    // the sea.
    rival.hit(7, turtle.fishId);
    await game.quiet();
    expect(room.fishLayer.fishArray).toEqual([]);
  });

  it("of a robot fires, and catches by this client's reports", async () => {
    const room = await startRoom({ robots: true, director: true });
    const { game } = room;
    const before = game.player.wallet.score;
    // Waits for more than one catch, as a robot's shots do not all succeed.
    await game.until(() => game.received(CmdCode.GAMESERVER_FISHCATCHFISHOTHER).length > 1, 60_000);
    // All reports carry the robot's chair, none the player's own, and his score stays untouched by
    // them.
    expect(new Set(hits(room).map(hit => hit.charid))).toEqual(new Set([room.chairIdOther]));
    expect(GameUtil.userInfo.lUserScore).toBe(before);
  });
});
