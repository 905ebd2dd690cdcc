/** The palette. `MAIN5` is the primary colour, `GRAY11` the main text, `GRAY8` secondary text, `WHITE` the background. */
export const colors = {
  // Main (purple)
  MAIN1: "#E6DCFA",
  MAIN2: "#CDB9F5",
  MAIN3: "#B397F1",
  MAIN4: "#9A74EC",
  MAIN5: "#905DF6",
  MAIN6: "#8244FF",
  // Sub (lime)
  SUB1: "#F8FEEC",
  SUB2: "#F1FCDA",
  SUB3: "#D6F78F",
  SUB4: "#C9F569",
  SUB5: "#BBF244",
  SUB6: "#ADE82E",
  // Gray
  GRAY1: "#F8F8F8",
  GRAY2: "#F3F4F5",
  GRAY3: "#EAEBED",
  GRAY4: "#DCDEE0",
  GRAY5: "#CBCED0",
  GRAY6: "#93999F",
  GRAY7: "#777F88",
  GRAY8: "#5E656E",
  GRAY9: "#464C53",
  GRAY10: "#2E3338",
  GRAY11: "#16191D",
  GRAY12: "#0B0D0F",
  // Red
  RED1: "#FFF7F7",
  RED2: "#FFD0D7",
  RED3: "#FF9DA4",
  RED4: "#FF6168",
  RED5: "#F2434A",
  RED6: "#D63037",
  RED7: "#FFF0F0",
  // Yellow
  YELLOW1: "#FFF9E7",
  YELLOW2: "#FEECB8",
  YELLOW3: "#FDD970",
  YELLOW4: "#FCC629",
  YELLOW5: "#FBBC05",
  YELLOW6: "#E0A500",
  YELLOW7: "#FFF3D1",
  YELLOW8: "#FFE255",
  YELLOW9: "#FFF3B7",
  YELLOW10: "#FFFCE3",
  YELLOW11: "#FFF3B8",
  // Green
  GREEN1: "#EBFFF3",
  GREEN2: "#AAFFCC",
  GREEN3: "#39FF88",
  GREEN4: "#00CC52",
  GREEN5: "#00AA44",
  GREEN6: "#008F33",
  // Info (blue)
  INFO1: "#EEF7FF",
  INFO2: "#C6E0F8",
  INFO3: "#8EC1F1",
  INFO4: "#55A2EA",
  INFO5: "#3993E7",
  INFO6: "#1B7FDC",
  // Plain
  BLACK: "#000000",
  WHITE: "#FFFFFF",
  // States
  ERROR: "#FF3B30",
  SUCCESS: "#905DF6",
  ANDROID_SELECTION: "rgba(144, 93, 246, 0.6)",
  // Sign-in providers
  NAVER_GREEN: "#03CF5D",
  KAKAO_YELLOW: "#FEE500",
  APPLE_BLACK: "#242426",
  // Station slots
  SLOT_BLUE: "#4BA9FF",
  SLOT_GREEN: "#70DF5E",
  SLOT_RED: "#E58C92",
  // Gradient
  GRADIENT: ["#A982F6", "#905DF6", "#7542DB"],
  // Plus (lavender tints)
  PLUS1: "#F3F0FA",
  PLUS2: "#DFDAE9",
} as const;

/** A name of the palette that is one colour. */
export type ColorName = Exclude<keyof typeof colors, "GRADIENT">;
