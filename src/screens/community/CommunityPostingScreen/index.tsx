/*
 * Lays out the form for a new or changed post and ties its parts together. The written values live
 * in usePostDraft, and useSubmitPost takes that same draft and gives the header button its action.
 * This component keeps what belongs to the view alone: the cursor, the tooltip and the refs by
 * which the bottom buttons scroll to a section and open its chooser. Text enters by two ways,
 * typing through write and hashtags through insert, and both must keep the cursor ref in step with
 * the body.
 */
import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { type ScrollView, StyleSheet, type TextInput, View } from "react-native";

import { customRenewalCommunityEventCategories as events, sendClick, sendView } from "@/analytics";
import type { CommunitySubjectRow } from "@/api";
import {
  Avatar,
  BusyCover,
  ChosenPhotos,
  type ChosenPhotosHandle,
  HeaderAction,
  KeyboardSpacer,
  PlacePill,
  SectionTitle,
  Typography,
} from "@/components";
import { colors } from "@/constants";
import { useEvent, useLeaveQuestion } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { keyboardDismissMode } from "@/platform/keyboard";
import { useSubjects } from "@/stores";

import { takesBounty } from "./bounty";
import { BottomIconButtons } from "./components/BottomIconButtons";
import { SelectHashTag } from "./components/SelectHashTag";
import { SelectPoint, type SelectPointHandle } from "./components/SelectPoint";
import { SelectSpotGroup, type SelectSpotGroupHandle } from "./components/SelectSpotGroup";
import { SelectSubject } from "./components/SelectSubject";
import { WritingBox } from "./components/WritingBox";
import { MAX_BODY, usePostDraft } from "./usePostDraft";
import { useSubmitPost } from "./useSubmitPost";

/** A post is written here, or changed. */
export default function CommunityPostingScreen() {
  const navigation = useScreenNavigation();
  // Params may be missing altogether, which means a new post without a place. A post in comment
  // turns the screen into an edit.
  const { comment: post, postSpotGroup, spotImage } = useScreenRoute<"CommunityPosting">().params ?? {};
  const draft = usePostDraft();
  const { rules, subject, body, setBody, isChanged, isComplete } = draft;
  const { isSending, submit } = useSubmitPost(draft);
  // The question on leaving depends on isChanged, so an untouched form closes without it. Of the
  // steps reported, only the question itself is sent as a click.
  useLeaveQuestion({
    isChanged,
    title: post ? "다음에 수정할까요?" : "다음에 글을 남길까요?",
    onStep: (step) => step === "question" && sendClick(events.COMM_POSTING_BACK_BTN),
  });
  // The hint is looked up by id in the stored subjects, since the draft's subject carries just an
  // id and a title. If it isn't found, WritingBox falls back to its own hint.
  const hint = useSubjects().subjects.find(({ id }) => id === subject?.id)?.text;

  const form = useRef<ScrollView>(null);
  const field = useRef<TextInput>(null);
  const photos = useRef<ChosenPhotosHandle>(null);
  const spots = useRef<SelectSpotGroupHandle>(null);
  const points = useRef<SelectPointHandle>(null);
  // Read on the first render only, for a subject that the form opens with. Later choices open the
  // tooltip in chooseSubject.
  const [hasTooltip, setHasTooltip] = useState(rules.hasBounty && takesBounty(subject?.title));

  useEffect(() => sendView(events.COMM_POSTING), []);

  const name = postSpotGroup?.name;
  const isEdit = post !== undefined;
  // A layout effect sets the header before the screen is painted, so no old title or button
  // flashes by. The button keeps the values it was made with, so isComplete has to be a
  // dependency: without it the button would stay disabled after the first text is typed.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle:
        name === undefined ? undefined : () => <PlacePill text={name} picture={<Avatar url={spotImage} size={24} />} />,
      title: isEdit ? "글 수정" : "글쓰기",
      headerRight: () => <HeaderAction label={isEdit ? "수정하기" : "등록"} isEnabled={isComplete} onPress={submit} />,
    });
  }, [isComplete, isEdit, name, navigation, spotImage, submit]);

  // Goes through the draft's own chooseSubject, which also drops the bounty. The title is taken
  // from next, because subject still holds the previous choice until the next render.
  const chooseSubject = (next: CommunitySubjectRow) => {
    draft.chooseSubject(next);
    if (takesBounty(next.title)) setHasTooltip(true);
    sendClick(events.COMM_POSTING_THEME_BTN, { label: next.title });
  };

  // The cursor is a ref because it moves often and nothing drawn depends on it. The selection
  // state is set only to move the cursor from code.
  const cursor = useRef({ start: 0, end: 0 });
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  /** A browser doesn't tell of the cursor after each change; what stood behind it stays there, unless all is new. */
  const write = (text: string) => {
    // With body "abcd" and the cursor at 2, typing X gives "abXcd". The rest is "cd", the text
    // still ends with it, and the cursor goes to 5 - 2 = 3. If the text no longer ends with the
    // rest, the cursor goes to the end.
    const rest = body.slice(cursor.current.end);
    const place = text.endsWith(rest) ? text.length - rest.length : text.length;
    cursor.current = { start: place, end: place };
    setBody(text);
  };
  // Puts text in at the start of the selection and keeps whatever was selected behind it. With
  // body "abef", the cursor at 2 and text "cd", before is "abcd", the body becomes "abcdef" and
  // the cursor stands at 4. Passing false for isWriting leaves the focus where it is.
  const insert = useEvent((text: string, isWriting = true) => {
    const { start } = cursor.current;
    const before = body.slice(0, start) + text;
    setBody(before + body.slice(start));
    // The draft limits the body to the same length, so the cursor must not go past it: 2002
    // characters before the cursor would give a place of 2000.
    const place = Math.min(before.length, MAX_BODY);
    cursor.current = { start: place, end: place };
    setSelection(cursor.current);
    form.current?.scrollTo({ y: 0 });
    if (isWriting) field.current?.focus();
  });

  return (
    <View style={styles.screen}>
      <FormPage ref={form} keyboardDismissMode={keyboardDismissMode} contentContainerStyle={styles.form}>
        <View
          // Reached by touches that nothing in the form takes for itself.
          onStartShouldSetResponder={() => {
            // Closes the tooltip in passing. Returning false declines the touch, so this view
            // doesn't become its responder.
            setHasTooltip(false);
            return false;
          }}
          style={styles.form}
        >
          <View style={styles.section}>
            {rules.notice && (
              <View style={styles.notice}>
                <Typography variant="BODY8" color="GRAY8" numberOfLines={1}>
                  {rules.notice}
                </Typography>
              </View>
            )}
            {rules.hasSubject && (
              <View style={styles.subject}>
                <SelectSubject subject={subject} disabled={rules.subject !== undefined} select={chooseSubject} />
              </View>
            )}
            <WritingBox
              placeHolder={hint}
              body={body}
              setBody={write}
              bodyRef={field}
              selection={selection}
              onSelect={(chosen) => {
                cursor.current = chosen;
                // Gives the cursor back to the writer. A selection left in place would keep
                // holding the field to the spot where text was last inserted.
                setSelection(undefined);
              }}
            />
          </View>
          <View style={[styles.section, styles.next]}>
            <SectionTitle>사진</SectionTitle>
            <ChosenPhotos
              ref={photos}
              photos={draft.photos}
              onChange={draft.setPhotos}
              max={3}
              beside={{ subject, body }}
              onAdd={() => sendClick(events.COMM_POSTING_PIC_BTN)}
            />
          </View>
          <View style={[styles.section, styles.next]}>
            <SelectHashTag body={body} onPress={insert} />
          </View>
          <View style={[styles.section, styles.next]}>
            <SelectSpotGroup ref={spots} spotGroup={draft.spot} onSubmit={draft.setSpot} />
          </View>
          {rules.hasBounty && (
            <View style={[styles.section, styles.next, hasTooltip && styles.aboveTooltip]}>
              <SelectPoint ref={points} subject={subject?.title} bounty={draft.bounty} setBounty={draft.setBounty} />
            </View>
          )}
        </View>
      </FormPage>
      <BottomIconButtons
        isVisibleTooltip={hasTooltip}
        setToolTipInvisible={() => setHasTooltip(false)}
        onPressImageBtn={() => {
          // The form is scrolled towards the photos first, so that they are in view behind or
          // after the chooser.
          form.current?.scrollTo({ y: 300 });
          photos.current?.present();
          sendClick(events.COMM_POSTING_BOTTOM_PIC_BTN);
        }}
        onPressHashTagBtn={() => {
          // Uses the same path as the hashtag list, so the sign lands at the cursor and the field
          // takes the focus for the tag's name.
          insert("#");
          sendClick(events.COMM_POSTING_BOTTOM_TAG_BTN);
        }}
        onPressSpotBtn={() => {
          form.current?.scrollTo({ y: 500 });
          spots.current?.present();
          sendClick(events.COMM_POSTING_BOTTOM_SPOT_BTN);
        }}
        onPressPointBtn={
          rules.hasBounty
            ? () => {
                // The points are the last section, so the end of the form reaches them however
                // tall the parts above have grown.
                form.current?.scrollToEnd();
                points.current?.present();
                sendClick(events.COMM_POSTING_BOTTOM_POINT_BTN);
              }
            : undefined
        }
      />
      <KeyboardSpacer offsetBottom={0} />
      {isSending && <BusyCover />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  form: { flexGrow: 1 },
  section: { paddingVertical: 24, paddingHorizontal: 20 },
  next: { borderTopWidth: 10, borderTopColor: colors.GRAY1 },
  notice: { marginBottom: 20, padding: 12, borderRadius: 8, backgroundColor: colors.GRAY1 },
  subject: { marginBottom: 24 },
  // It would lie over the last button.
  aboveTooltip: { paddingBottom: 64 },
});
