import { CLUB_PAGE_SIZE, ClubDot, Outcome, Project } from '@game/common/data/clubs';
import { buildProto, CmdCode, type MessageType } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { refusalOf } from '../../../core/Refusal';
import type { World } from '../../../core/World';
import type { Kit } from '../../../feature';
import type { Club } from './Club';
import { isRunning } from './hours';
import { PROJECTS } from './projects';

/** The rows of a page, counted from 1, and the number of pages. */
export function pageOf<Row>(rows: readonly Row[], index: number, size = CLUB_PAGE_SIZE): [rows: Row[], total: number] {
  const first = (Math.max(1, index) - 1) * size;
  return [rows.slice(first, first + size), Math.ceil(rows.length / size)];
}

/** Declares a command whose own reply can tell of a refusal. */
export function onDeed<Request = undefined>(
  { onPlayer }: Kit,
  cmd: number,
  request: MessageType<Request> | undefined,
  deed: (player: Player, request: Request) => void,
): void {
  onPlayer(cmd, { request, reply: buildProto.LabourUnionSuccessOrFailResp }, call => {
    const msg = refusalOf(() => deed(call.player, call.request));
    call.reply({ result: msg === undefined ? Outcome.DONE : Outcome.REFUSED, msg });
  });
}

export const hasSignedIn = ({ tally }: World, player: Player): boolean =>
  tally.count(player, 'day', 'club.signIns') > 0;

/** Whether a boss is there now. He stays for minutes, and his call doesn't reach those who come after it. */
function isBossThere({ clubs, clock }: World, club: Club): boolean {
  const evening = club.levelOf(Project.WORLD_BOSS) > 0 ? clubs.openWorldBossHours : undefined;
  return [club.war, evening].some(span => isRunning(span, clock.now()));
}

/** The dots inside the club's view, by their positions. */
function dotsOf(world: World, player: Player): [position: number, isOn: boolean][] {
  const club = world.clubs.of(player.id);
  const led = club?.record.chairmanId === player.id ? club : undefined;
  const hasRequests = Boolean(led?.record.applicantIds.length);
  return [
    [ClubDot.UPGRADE, PROJECTS.some(({ id }) => led?.canUpgrade(id))],
    [ClubDot.EARN, hasRequests],
    [ClubDot.REQUESTS, hasRequests],
    [ClubDot.WELFARE, club !== undefined && (!hasSignedIn(world, player) || isBossThere(world, club))],
  ];
}

/** Whether the way to the club's view has a dot, too. */
export const hasDots = (world: World, player: Player): boolean => dotsOf(world, player).some(([, isOn]) => isOn);

export function pushDots(world: World, player: Player): void {
  player.push(CmdCode.LABOUR_UNION_PAGE_RED_POINT, buildProto.LabourUnionPageRedPointResp, {
    infoList: dotsOf(world, player).map(([position, isOn]) => ({ position, redPoint: Number(isOn) })),
  });
}

/** Puts a request before the chairman, whose red points show it at once. */
export function fileRequest(world: World, { record }: Club, userId: number): void {
  if (!record.applicantIds.includes(userId)) record.applicantIds.push(userId);
  const chairman = world.accounts.withId(record.chairmanId);
  if (chairman) pushDots(world, chairman);
}
