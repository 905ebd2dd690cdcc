/*
 * Turns the pieces of an already split text into nodes: links that open in the browser helper,
 * hashtags that call back, and plain runs. The array it returns has no wrapper, and the pressable
 * pieces inherit their text style.
 */
import { Typography } from "@/components";
import { strings } from "@/constants";
import { useSnackBarStore } from "@/stores";
import { keepHashtags, keepTogether, openWebLink } from "@/utils";

type Piece = { text: string; isUrl: boolean; isHash?: boolean };

type Props = { pieces: Piece[]; onPressHashtag?: (hashtag: string) => void };

const open = (url: string) =>
  openWebLink(url, () => useSnackBarStore.getState().show({ label: strings.MESSAGE_INVALID_URL, position: "top" }));

/** The runs of a text, with its links and hashtags to press. */
export const LinkedText = ({ pieces, onPressHashtag }: Props) =>
  pieces.map(({ text, isUrl, isHash }, index) => {
    if (isUrl) {
      return (
        <Typography key={index} inherit underline accessibilityRole="link" onPress={() => open(text)}>
          {text}
        </Typography>
      );
    }
    // Without a handler a hashtag falls through to the plain run below. The handler gets the
    // piece's own text, not the form that keepHashtags makes for display.
    if (isHash && onPressHashtag) {
      return (
        <Typography
          key={index}
          inherit
          color="MAIN5"
          accessibilityRole="link"
          accessibilityLabel={text}
          onPress={() => onPressHashtag(text)}
        >
          {keepHashtags(text)}
        </Typography>
      );
    }
    return keepTogether(keepHashtags(text));
  });
