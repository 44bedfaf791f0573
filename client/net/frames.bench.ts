/*
 * Measures how fast incoming frames reach a listener, next to protobufjs on the same data. Four
 * sample messages are encoded once, outside the timing. One run takes whole messages through
 * `readFrame`, `admit` and the dispatcher to a decoding listener; the other two only decode the
 * bodies, without and with a conversion to plain records.
 */
import { encodeFrame, GAMECODE } from '@game/common/frame';
import { buildProto, CmdCode, type Draft, type MessageType } from '@game/common/proto';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { log } from '@game/engine';
import { type Benchmark, timeSideBySide } from '@game/tests/benchmark';
import { readSchemaFiles } from '@game/tools/proto/generate';
import protobuf from 'protobufjs';
import { admit, readFrame } from './inbound';

/**
 * Keeps the bare body beside the framed message, since the yardsticks have no frame to read.
 */
function sample<T>(cmd: number, type: MessageType<T>, record: NoInfer<Draft<T>>) {
  const body = type.encode(record);
  return { cmd, type, body, message: encodeFrame({ mainCode: GAMECODE, cmd, userId: 1001, body }) };
}

/**
 * 2 ** 34 doesn't fit into 32 bits, yet a number holds it exactly.
 */
const caught = { fishid: 70_412, fishState: true, charid: 1, bulletId: 2 ** 34, fishScore: 2400, fishDeadMutiple: 24 };
const fish = { fishid: 70_413, fishScore: 12, fishspeed: 80, fishType: 9, fishpath: 31, liveSeconds: 40 };

/** What a busy room hears most. */
const SAMPLES = [
  sample(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireResp, { fishscore: 1_250_000, bulletId: 2 ** 34 }),
  sample(CmdCode.GAMESERVER_FISHFIREOTHER, buildProto.GameServerFishBulletResp, {
    charid: 1,
    bulletId: 2 ** 34,
    bulletx: 568.5,
    bullety: 60,
    bulletangle: 4.2,
    fishscore: 980_000,
  }),
  sample(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishResp, {
    fishscore: 1_252_400,
    gameServerFishFishState: [caught, caught],
  }),
  sample(CmdCode.GAMESERVER_PUSHFISH, buildProto.GameServerAppearFishResp, { fishInfo: Array(6).fill(fish) }),
];

/** What our listeners get: every field a property of its own, and 64-bit values as numbers. */
const PLAIN_RECORD = { defaults: true, longs: Number };

export const measure: Benchmark = () => {
  const library = new protobuf.Root();
  // All schemas go into one root, so that types can refer to each other across files. `keepCase`
  // stops protobufjs from turning field names into camel case.
  for (const { text } of readSchemaFiles()) protobuf.parse(text, library, { keepCase: true });
  const yardsticks = SAMPLES.map(({ type, body }) => ({ type: library.lookupType(type.name), body }));

  const dispatcher = HandleMsgPack.getHandleMsgPack();
  const listener = { latest: null as unknown };
  for (const { cmd, type } of SAMPLES) {
    // Storing the result keeps the engine from dropping the decoding as unused work. The
    // yardsticks store theirs for the same reason.
    dispatcher.regCmd(listener, cmd, (_cmd, bytes) => (listener.latest = type.decode(bytes)));
  }

  /** The whole way from the socket to a listener, without the wait for the dispatcher's tick. */
  function receive(message: Uint8Array): void {
    const frame = readFrame(message, '');
    if (frame) admit(frame, message, false);
    // Fires after each message, so every sample bears the cost of a dispatch.
    dispatcher.fire();
  }

  // A release doesn't log these lines, either.
  log.info = () => {};
  const [ours, decoding, plainRecords] = timeSideBySide(
    [
      () => SAMPLES.forEach(({ message }) => receive(message)),
      () => yardsticks.forEach(({ type, body }) => (listener.latest = type.decode(body))),
      () => yardsticks.forEach(({ type, body }) => (listener.latest = type.toObject(type.decode(body), PLAIN_RECORD))),
    ],
    5000,
  );
  // The dispatcher is shared, and would go on calling this listener after the measurement.
  dispatcher.popRegCmdForTarget(listener);
  // `ours` is the time in milliseconds for one round of the four samples: 0.02 would give 200,000
  // frames a second. A ratio above 1 means that our way takes longer than the library's.
  return [
    { what: 'Frames read, decoded and delivered', value: (SAMPLES.length * 1000) / ours, unit: 'a second' },
    { what: "  against the library's generated decoders alone", value: ours / decoding, unit: '×' },
    { what: '  against the same, made into plain records like ours', value: ours / plainRecords, unit: '×' },
  ];
};
