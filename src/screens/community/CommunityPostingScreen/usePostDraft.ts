/*
 * Holds the parts of a post while it is written and turns them into the request. Starting values
 * come from a form begun earlier, then from the post being edited, then from the route. The place
 * decides the rules, and where it has a fixed subject, that one replaces any chosen subject. From
 * these parts the hook derives whether anything changed and whether the post can be sent, so
 * callers needn't compare anything themselves.
 */
import { useState } from "react";

import { type PostDraft, requestFetchSubjectByTitle } from "@/api";
import type { ChosenPhoto } from "@/components";
import { useBegunForm } from "@/hooks";
import type { Post } from "@/models";
import { useScreenRoute } from "@/navigation";
import { useServerQuery } from "@/query";
import { useSubjects } from "@/stores";
import { cutText } from "@/utils";

import { type Bounty, bountyOf, endOf, isRequest, takesBounty } from "./bounty";
import { placeRules } from "./places";

/** The longest text of a post. */
export const MAX_BODY = 2000;

type Subject = { id: number; title: string };

/**
 * Joins ids, or uris for photos without an id, in their order. Photos 4 and 7 give "4,7"; swapped
 * they give "7,4", which counts as a change.
 */
const idsOf = (photos: ChosenPhoto[]) => photos.map((photo) => ("id" in photo ? photo.id : photo.uri)).join();

/** Whoever writes at a place writes on that place's subject. */
const usePlaceSubject = (title: string | undefined): Subject | undefined => {
  // The stored subject with this title serves until the query brings a row, and still does if it
  // fails or finds none.
  const known = useSubjects().subjects.find((subject) => subject.title === title);
  const { data } = useServerQuery({
    key: ["requestFetchSubjectByTitle", title],
    queryFn: () => requestFetchSubjectByTitle(title as string),
    enabled: title !== undefined,
    retry: false,
  });
  return data?.rows[0] ?? known;
};

/** A post while it is written: its parts, and what it becomes for the service. */
export const usePostDraft = () => {
  const {
    comment: post,
    postSubject,
    postSpotGroup,
    postLocation,
    personalSpotGroupId,
  } = useScreenRoute<"CommunityPosting">().params ?? {};
  const rules = placeRules[postLocation ?? "COMMUNITY"];
  const begun = useBegunForm<{ subject?: Subject; body: string }>();
  // For an edit the post's own subject is taken even if it has none, so the route's subject can't
  // slip in.
  const [chosenSubject, setSubject] = useState<Subject | undefined>(
    begun?.values.subject ?? (post ? post.postSubject : postSubject),
  );
  const [body, setBody] = useState(begun?.values.body ?? post?.body ?? "");
  const [photos, setPhotos] = useState<ChosenPhoto[]>(begun?.photos ?? post?.postMediasWithoutId ?? []);
  const [spot, setSpot] = useState<Post.RefSpotGroup | undefined>(post ? post.refSpotGroup : postSpotGroup);
  const [bounty, setBounty] = useState<Bounty | undefined>(post && bountyOf(post));
  const placeSubject = usePlaceSubject(rules.subject);
  // A fixed subject may be undefined until it is found, and isComplete then stays false where a
  // subject is required.
  const subject = rules.subject ? placeSubject : chosenSubject;

  // Compares ids and time values rather than objects, since equal dates or places may be different
  // objects.
  const differsFrom = (old: Post) =>
    subject?.id !== old.postSubject?.id ||
    body !== old.body ||
    idsOf(photos) !== idsOf(old.postMediasWithoutId) ||
    spot?.id !== old.refSpotGroup?.id ||
    bounty?.point !== old.postPoint?.point ||
    bounty?.endedAt?.valueOf() !== old.postPoint?.pointEndedAt?.valueOf();

  // For a new post only text, photos and points count as a change; a subject or place alone
  // doesn't.
  return {
    rules,
    subject,
    /** Points belong to the subject that they were promised under. */
    chooseSubject: (next: Subject) => {
      setBounty(undefined);
      setSubject(next);
    },
    body,
    setBody: (text: string) => setBody(cutText(text, MAX_BODY)),
    photos,
    setPhotos,
    spot,
    setSpot,
    bounty,
    setBounty,
    isChanged: post ? differsFrom(post) : body !== "" || photos.length > 0 || bounty !== undefined,
    isComplete: body.trim() !== "" && (!rules.hasSubject || subject !== undefined),
    // Needs the ids of the uploaded photos, so it is called after the upload. Points go along only
    // if the subject takes a bounty, and their end only if it is a request.
    toRequest: (mediaIds: number[]): PostDraft => ({
      body,
      mediaIds,
      postSubjectId: subject?.id,
      spotGroupId: postSpotGroup?.id,
      personalSpotId: personalSpotGroupId,
      refSpotGroupId: spot?.id,
      point: takesBounty(subject?.title) ? bounty?.point : undefined,
      pointEndedAt: bounty && isRequest(subject?.title) ? endOf(bounty)?.format() : undefined,
    }),
  };
};
