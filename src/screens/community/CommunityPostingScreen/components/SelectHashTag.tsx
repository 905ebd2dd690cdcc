/*
 * Offers recommended hashtags as chips, after a first chip that inserts a bare # and asks to go on
 * writing. Which chips look chosen is worked out from the post's body, so there is no selection to
 * keep in step. A press goes to the parent and is then reported to analytics.
 */
import { StyleSheet, View } from "react-native";

import { customRenewalCommunityEventCategories as events, sendClick } from "@/analytics";
import { requestFetchRecommendHashtag } from "@/api";
import { SectionTitle } from "@/components";
import { useServerQuery } from "@/query";

import { Chip } from "./Chip";

/** `isWriting` takes the writer back to the text. */
type Props = { body: string; onPress: (text: string, isWriting: boolean) => void };

/** Hashtags to put into the text. */
export const SelectHashTag = ({ body, onPress }: Props) => {
  const { data: hashtags = [] } = useServerQuery({
    key: "requestFetchRecommendHashtag",
    queryFn: requestFetchRecommendHashtag,
  });
  // "#a#b c" gives #a and #b, and a lone # gives nothing. Whole tags are compared, so #ab does not
  // mark #a.
  const tags: string[] = body.match(/#[^\s#]+/g) ?? [];
  const insert = (text: string, isWriting: boolean) => {
    onPress(text, isWriting);
    sendClick(events.COMM_POSTING_TAG_BTN, { label: text });
  };
  // The hashtags are copied first because sort reorders in place and would change the query's
  // data.
  return (
    <>
      <SectionTitle>추천 태그</SectionTitle>
      <View style={styles.chips}>
        <Chip isMain label="#추가" onPress={() => insert("#", true)} />
        {[...hashtags]
          .sort((one, other) => one.sorting - other.sorting)
          .map(({ id, name }) => (
            <Chip
              key={id}
              label={`#${name}`}
              isChosen={tags.includes(`#${name}`)}
              onPress={() => insert(`#${name}`, false)}
            />
          ))}
      </View>
    </>
  );
};

const styles = StyleSheet.create({ chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 } });
