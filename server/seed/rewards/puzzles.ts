/*
 * Draws one picture for each attendance puzzle, cuts it into pieces and joins the pieces with a
 * title and description. Drawings and texts are two records over the same key type, so the
 * compiler asks for both when a puzzle is added. The whole list is built once, when the module is
 * loaded, and its order is that of the drawings. Nothing is stored in a world here; the rewards
 * seeder does that from the exported list.
 */
import {
  type Art,
  box,
  boxPath,
  circle,
  cloud,
  coin,
  cut,
  cutWide,
  ellipse,
  flag,
  gift,
  heart,
  house,
  ink,
  line,
  map,
  mapPin,
  mascot,
  type Picture,
  picture,
  place,
  scooter,
  sparkle,
  speech,
  station,
  store,
  tree,
} from "../../../scripts/art/kit";
import type { Frame } from "../../../scripts/art/render";
import { BOARD_SIZE, puzzleFrames, puzzlePaths } from "../../../scripts/art/kit/puzzleBoard";
import type { AttendancePuzzleTemplateRow } from "@/models";

/**
 * The parts are joined from back to front: sky, sun, clouds, grass, then the things in the order
 * given. Something that should stand before another has to come later in the call.
 */
const outdoors = (sky: string, grass: string, ...things: Art[]): Art =>
  box(0, 0, BOARD_SIZE, BOARD_SIZE, 0, sky) +
  circle(292, 58, 26, ink.yellowSoft) +
  place(cloud(), 24, 18, 92) +
  place(cloud(), 176, 44, 66) +
  ellipse(150, 350, 340, 130, grass) +
  things.join("");

/** What each finished puzzle shows. */
const scenes: Record<AttendancePuzzleTemplateRow["key"], Art> = {
  "kick-scooter-cleanup-king": outdoors(
    ink.bluePale,
    ink.lime,
    place(tree(), 8, 150, 130),
    place(station(), 214, 150, 124),
    place(scooter(ink.yellow), 22, 236, 92),
    place(scooter(ink.blue), 246, 244, 92),
    place(mascot({ mood: "proud", arms: "hips", wears: "crown" }), 92, 120, 170),
  ),
  "regular-spot": outdoors(
    ink.yellowPale,
    ink.limePale,
    place(house(ink.white, ink.red), 10, 150, 130),
    place(store(), 214, 156, 126),
    place(mascot({ mood: "love", arms: "wave", holds: heart() }), 98, 146, 160),
    place(mapPin(ink.red), 48, 70, 64),
  ),
  "spot-explorer": outdoors(
    ink.blueMist,
    ink.limeDeep,
    place(tree(), 226, 128, 132),
    place(flag(ink.red), 18, 126, 116),
    place(map(), 196, 226, 120),
    place(mascot({ mood: "happy", legs: "walk", wears: "cap", arms: "forward" }), 76, 130, 170),
  ),
  "row-charge-parking": outdoors(
    ink.purplePale,
    ink.lime,
    place(station(ink.purpleDeep), 178, 104, 164),
    place(scooter(), 196, 204, 116),
    place(mascot({ mood: "wink", wears: "helmet", arms: "up" }), 18, 136, 168),
  ),
  "full-charge-removal": outdoors(
    ink.limePale,
    ink.limeDeep,
    place(tree(), 238, 136, 120),
    place(scooter(ink.red), 120, 132, 208),
    place(mascot({ mood: "laugh", wears: "helmet", legs: "walk" }), 14, 148, 160),
    place(sparkle(), 282, 118, 34),
  ),
  "sharing-mania": outdoors(
    ink.redPale,
    ink.limePale,
    place(speech(ink.white, place(heart(), 30, 23, 40)), 135, 36, 112),
    place(mascot({ mood: "happy", arms: "forward", holds: gift(ink.red) }), 14, 144, 164),
    place(mascot({ mood: "love", arms: "up", color: { body: ink.yellow, shade: ink.yellowDeep } }), 182, 152, 156),
    place(coin(), 158, 268, 40),
  ),
};

/**
 * Both versions of a piece pass through this, so each is a picture the size of the whole board,
 * clipped to the same outline. The board version is cut with cutWide and 1, the dialog version
 * along the exact path with a line of 1.5 over it. Paths and frames are matched by index, so
 * puzzlePaths and puzzleFrames must have the same order and length.
 */
const onBoard = (art: Art) => picture(BOARD_SIZE, BOARD_SIZE, cut(art, boxPath(0, 0, BOARD_SIZE, BOARD_SIZE, 20)));

/** The eight pieces of a puzzle: as they lie on the board, and cut out, with an outline on the white dialog. */
const piecesOf = (scene: Art): { onBoard: Picture; cutOut: Picture; frame: Frame }[] =>
  puzzlePaths.map((path, index) => ({
    onBoard: onBoard(cutWide(scene, path, 1)),
    cutOut: onBoard(cut(scene, path) + line(path, ink.grey5, 1.5)),
    frame: puzzleFrames[index],
  }));

/**
 * Looked up by key, so the order here has no effect. Within a pair the title comes first.
 */
const texts: Record<AttendancePuzzleTemplateRow["key"], [title: string, description: string]> = {
  "kick-scooter-cleanup-king": ["킥보드 정리왕", "길이 넓어지니 동네가 환해졌어요."],
  "regular-spot": ["동네 단골", "매일 들르는 곳이 있다는 건 참 좋은 일이에요."],
  "spot-explorer": ["스팟 탐험가", "오늘은 어느 골목으로 가볼까요?"],
  "row-charge-parking": ["충전 도우미", "지친 킥보드가 기운을 차렸어요."],
  "full-charge-removal": ["출발 도우미", "가득 충전하고 신나게 달려요."],
  "sharing-mania": ["나눔 매니아", "나눌수록 동네가 가까워져요."],
};

/**
 * Entries come in the order the drawings are written, which puts "kick-scooter-cleanup-king"
 * first. The seeder gives the rich customer's attendance to the first puzzle, so moving the
 * drawings moves that too.
 */
export const puzzles = Object.entries(scenes).map(([name, scene]) => {
  // Object.entries widens the keys to plain strings; the cast restores the key type, which the
  // Record type of the drawings already checks.
  const key = name as AttendancePuzzleTemplateRow["key"];
  const [title, description] = texts[key];
  return { key, title, description, pictures: piecesOf(scene) };
});
