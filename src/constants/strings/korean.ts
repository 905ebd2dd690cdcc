/** The particles whose form depends on how the word before them ends: after a consonant / after a vowel. */
type Particle = "은/는" | "이/가" | "을/를" | "으로/로";

type Ending = "vowel" | "ㄹ" | "consonant";

const FIRST_SYLLABLE = 0xac00;
const LAST_SYLLABLE = 0xd7a3;
/** Final consonants that a syllable can have, none included. */
const FINALS = 28;
const FINAL_RIEUL = 8;

/** How the digits end when they are read aloud: 영, 일, 이, 삼, 사, 오, 육, 칠, 팔, 구. */
const DIGIT_ENDINGS: Ending[] = [
  "consonant",
  "ㄹ",
  "vowel",
  "consonant",
  "vowel",
  "vowel",
  "consonant",
  "ㄹ",
  "ㄹ",
  "vowel",
];

const endingOf = (word: string): Ending => {
  const last = word.charAt(word.length - 1);
  const code = last.charCodeAt(0);
  if (code >= FIRST_SYLLABLE && code <= LAST_SYLLABLE) {
    const final = (code - FIRST_SYLLABLE) % FINALS;
    if (final === 0) return "vowel";
    return final === FINAL_RIEUL ? "ㄹ" : "consonant";
  }
  if (/\d/.test(last)) return DIGIT_ENDINGS[Number(last)];
  // Latin words as Koreans say them: Apple 애플, Kim 킴, Amazon 아마존.
  if (/le?$/i.test(word)) return "ㄹ";
  return /[mn]$|ng$/i.test(word) ? "consonant" : "vowel";
};

/** The word with the form of the particle that fits it. A remark in brackets at its end doesn't count. */
export const withParticle = (word: string, particle: Particle): string => {
  const [afterConsonant, afterVowel] = particle.split("/");
  const ending = endingOf(word.replace(/(\S)(\s*\([^()]*\))+$/, "$1"));
  const takesVowelForm = ending === "vowel" || (ending === "ㄹ" && particle === "으로/로");
  return word + (takesVowelForm ? afterVowel : afterConsonant);
};
