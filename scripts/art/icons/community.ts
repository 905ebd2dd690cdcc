/*
 * Draws the icons for feelings, hearts, posting and subjects. Art is a string of SVG, so pieces
 * are joined with `+` and a later one lies on top. The helpers fix size and layout for a family of
 * icons, whose entries then differ in little more than mood, colour or opacity.
 */
import {
  type Art,
  box,
  circle,
  face,
  heart,
  ink,
  type Mood,
  picture,
  type Pictures,
  place,
  shape,
  words,
} from "../kit";
import { glyph, solidGlyph, square } from "./draw";

/**
 * The face is drawn at 150 on a field of 100, and the shift of -25 keeps it in the middle from
 * side to side. `extra` comes last so that it covers the face, as the black shape of EMOTION_HYPE
 * does.
 */
const emotion = (mood: Mood, color: string = ink.yellow, extra: Art = "") =>
  square(28, circle(50, 50, 48, color) + place(face(mood), -25, -31, 150) + extra);

/**
 * The first colour fills the disc, the second the letter: SUBJECT_POINT_BLACK is a black P on
 * white.
 */
const pointSubject = (color: string, letter: string) =>
  square(18, circle(50, 50, 44, color) + words(50, 50, 54, "P", { color: letter }));

/**
 * The opacity belongs to the group, so the heart fades as one piece even where its shapes overlap.
 */
const heartOf = (color: string, opacity = 1) =>
  square(24, `<g opacity="${opacity}">${place(heart(color), 8, 6, 84)}</g>`);

export const community: Pictures = {
  EMOTION_FUN: emotion("laugh"),
  EMOTION_HYPE: emotion("proud", ink.yellow, shape("M12 34h76q-2 24-17 24t-19-15h-4q-4 15-19 15t-17-24z", ink.black)),
  EMOTION_LOVE: emotion("love"),
  EMOTION_SAD: emotion("cry"),
  EMOTION_SURPRISE: emotion("surprised", "#FF9A3D"),

  HEART_DISLIKED: glyph("heart", ink.grey6),
  HEART_DISLIKED_FULL: heartOf(ink.grey5),
  HEART_DISLIKED_FULL_FADED: heartOf(ink.grey5, 0.6),
  HEART_FILLED: solidGlyph("heart", ink.red),
  HEART_FULL: heartOf(ink.red),
  HEART_LIKED_FULL: heartOf("#F2434A"),
  HEART_LIKED_FULL_FADED: heartOf("#F2434A", 0.6),
  HEART_LINE: glyph("heart"),
  HEART_OUTLINED: glyph("heart", ink.red),

  PENCIL: glyph("pencil"),
  PENCIL_PURPLE: glyph("pencil", ink.purple),
  POSTING_HASHTAG: glyph("hash", ink.grey8),
  POSTING_IMAGE: glyph("image", ink.grey8),
  POSTING_NAVI: glyph("pin", ink.grey8),
  POSTING_POINT: glyph("point", ink.grey8),
  SPEECH_BUBBLE_GRAY: glyph("bubble", ink.grey6),
  SPEECH_BUBBLE_PURPLE: glyph("bubbleDots", ink.purple),
  SPEECH_BUBBLE_TAIL: picture(26, 19, shape("M0 0h26q-4 12-17 18.500q-3 1-2.500-2q1.500-9-6.500-16.500z", ink.white)),
  // On a chosen chip, which is black.
  SUBJECT_POINT_BLACK: pointSubject(ink.white, ink.black),
  SUBJECT_POINT_GRAY: pointSubject(ink.grey6, ink.white),
  TALK: glyph("bubbleDots", ink.grey7),
  TOPIC: glyph("topic", ink.grey8),
  WRITER_BADGE: picture(
    33,
    16,
    box(0, 0, 33, 16, 8, ink.purplePale),
    words(16.5, 8, 9.5, "작성자", { color: ink.purple }),
  ),
};
