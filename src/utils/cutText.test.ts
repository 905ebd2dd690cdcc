/*
 * Checks limits counted in UTF-16 units: the tree takes two, so a cut inside it drops it whole.
 */
import { cutText } from "./cutText";

test.each([
  ["산책길", 2, "산책"],
  ["산책길", 3, "산책길"],
  ["산책길🌳", 4, "산책길"],
  ["산책길🌳", 5, "산책길🌳"],
  ["👍🏽", 2, ""],
  ["아👩‍👩‍👧길", 6, "아"],
  ["🇰🇷🇰🇷", 6, "🇰🇷"],
  ["한".normalize("NFD"), 2, ""],
  ["1️⃣2️⃣", 4, "1️⃣"],
])("%s cut at %i", (text, limit, expected) => {
  expect(cutText(text, limit)).toBe(expected);
});
