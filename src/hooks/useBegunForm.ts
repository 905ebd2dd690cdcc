import { NavigationRouteContext } from "@react-navigation/native";
import { useContext, useEffect, useState } from "react";

import { storageKey, strings } from "@/constants";
import type { Media } from "@/models";
import type { Destination } from "@/navigation";
import { navigationRef } from "@/navigation/navigationRef";
import { recoverPhotos } from "@/platform/photos";
import { storage } from "@/platform/storage";
import { tellAnywhere, useUserStore } from "@/stores";
import type { PickedPicture } from "@/utils";

/** What is being written: its photos, and beside them whatever JSON can hold. */
type BegunForm<Values, Photo = PickedPicture | Media> = { values: Values; photos: Photo[] };

type Kept = BegunForm<object, object> & {
  /** Tells one form from another: its screen, and what that was opened for. */
  form: string;
  leftAt: number;
  userId?: number;
  /** Where the next start leads: the form, or what lay below one that was opened for a model. */
  page?: Destination;
};

const LONGEST = 24 * 60 * 60_000;

/** Nobody else finds it, nor does anybody on another day. */
const isFresh = ({ leftAt, userId }: Kept) =>
  Math.abs(Date.now() - leftAt) < LONGEST && userId === useUserStore.getState().user?.id;

/** What was opened for a model is known by its id, as the model itself is another one after each start. */
const idInstead = (_: string, value: unknown) =>
  typeof value === "object" && value !== null && "id" in value ? value.id : value;

const formName = (page?: { name: string; params?: object }) =>
  JSON.stringify([page?.name, page?.params ?? {}], idInstead);

/** Those that ask for what was being written in them. */
const askingForms = new Set<string>();

const useFormName = () => formName(useContext(NavigationRouteContext));

/**
 * For steps that lead out of the app, to the camera or the photos: Android, short of memory, may end it meanwhile. Until
 * they are done the phone keeps what is being written.
 */
export const useKeptForm = (contents: BegunForm<object, object>) => {
  const form = useFormName();
  return async <Result>(step: () => Promise<Result>): Promise<Result> => {
    if (Object.keys(contents.values).length > 0 && !askingForms.has(form))
      console.error("This form loses its text if the app ends now: it has to begin with what useBegunForm gives.");
    const userId = useUserStore.getState().user?.id;
    const kept: Kept = { ...contents, form, leftAt: Date.now(), userId, page: navigationRef.lastingPage() };
    await storage.setItem(storageKey.common.BEGUN_FORM, JSON.stringify(kept)).catch(() => {});
    try {
      return await step();
    } finally {
      void storage.removeItem(storageKey.common.BEGUN_FORM).catch(() => {});
    }
  };
};

/** Waits for its form to open. */
let waiting: Kept | undefined;

/** After a start: leads back to what was being written when the app ended, with the photo that was taken then. */
export const returnToForm = async (): Promise<void> => {
  const stored = await storage.getItem(storageKey.common.BEGUN_FORM);
  if (!stored) return;
  await storage.removeItem(storageKey.common.BEGUN_FORM);
  const kept = JSON.parse(stored) as Kept;
  if (!isFresh(kept)) return;
  waiting = { ...kept, photos: await recoverPhotos(kept.photos, kept.leftAt) };
  if (kept.page) navigationRef.follow(kept.page);
  const isThere = formName(kept.page) === kept.form;
  const isEmpty =
    waiting.photos.length === 0 && !Object.values(kept.values).some((value) => typeof value === "string" && value);
  if (isThere || isEmpty) return;
  tellAnywhere({
    title: "쓰던 글이 남아 있어요",
    description: "같은 화면을 다시 열면 이어서 쓸 수 있어요",
    actions: [{ label: strings.SUBMIT }],
  });
};

/** What was being written in the calling form when the app ended; given once. */
export const useBegunForm = <Values extends object, Photo extends object = PickedPicture | Media>() => {
  const form = useFormName();
  const [begun] = useState(() => (waiting?.form === form && isFresh(waiting) ? waiting : undefined));
  useEffect(() => {
    askingForms.add(form);
    if (begun) waiting = undefined;
  }, [begun, form]);
  return begun as BegunForm<Values, Photo> | undefined;
};
