/*
 * Lays out one term with a checkbox beside its title, which can open the full text. It keeps no
 * state: the caller holds the answer in `checked` and hears of changes through `onChecked`. The
 * box and the title are separate touch targets, so reading the text doesn't change the answer.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { strings } from "@/constants";

import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";
import { Checkbox } from "./Checkbox";

type Props = {
  title: string;
  optional: boolean;
  checked: boolean;
  onChecked: (checked: boolean) => void;
  /** Opens the full text. */
  onDetail?: () => void;
  /** What is said after the title. */
  suffix?: string;
  /** Stands under the title. */
  children?: ReactNode;
};

/** Something to agree to: the box takes the answer, the title opens the text. */
export const TermsItem = ({
  title,
  optional,
  checked,
  onChecked,
  onDetail,
  suffix = strings.SUFFIX_AGREE_WITH,
  children,
}: Props) => {
  const prefix = optional ? strings.PREFIX_OPTIONAL : strings.PREFIX_ESSENTIAL;
  // The same tag is shown before the title and spoken with the checkbox, so a listener also learns
  // whether the term is optional.
  const tag = strings.TEMPLATE_LABEL_WITH_SQUARE_BRACKETS(prefix);
  // Without `onDetail` the title is plain text: not pressable, not underlined and not announced as
  // a link. The children stand outside the pressable, so touching them doesn't open the text.
  return (
    <View style={styles.row}>
      <Checkbox checked={checked} setChecked={onChecked} accessibilityLabel={`${tag} ${title}`} style={styles.box} />
      <View style={styles.texts}>
        <Pressable
          disabled={!onDetail}
          onPress={onDetail}
          hitSlop={0}
          accessibilityRole={onDetail ? "link" : "text"}
          style={styles.title}
        >
          <Typography variant="BODY6" color="GRAY11">
            <Typography inherit color="MAIN5">
              {tag}{" "}
            </Typography>
            <Typography inherit bold underline={!!onDetail}>
              {title}
            </Typography>
            {suffix}
          </Typography>
        </Pressable>
        {children}
      </View>
    </View>
  );
};

/**
 * The box and a title of one line are both 44 high and so line up; a longer title grows downwards
 * while the box stays at the top.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start" },
  box: { height: 44 },
  texts: { flex: 1, marginLeft: 12 },
  title: { minHeight: 44, justifyContent: "center", paddingVertical: 11 },
});
