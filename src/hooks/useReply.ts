import { useState } from "react";

import type { Deed } from "@/api/client";
import { dismissKeyboard } from "@/platform/keyboard";
import { useEvent } from "@/platform/useEvent";
import { isMember } from "@/stores";
import { cutText } from "@/utils";

import { useLeaveQuestion } from "./useLeaveQuestion";
import { useSending } from "./useSending";
import { type OwnWriting, useWriteOnce } from "./useWriteOnce";

type Reply = { id: number; body: string };

type Options = {
  /** What is answered can't be shown. Has it gone, so have its replies. */
  isGone: boolean;
  /** The most characters; what is beyond is cut. */
  maxLength?: number;
  create: (body: string, deed: Deed) => Promise<unknown>;
  /** The user's own replies. */
  readOwn: () => Promise<OwnWriting[]>;
  edit: (reply: Reply) => Promise<unknown>;
  /** Shows what the service has accepted. */
  onSent: (reply: Reply) => void;
};

/** What the user is writing below a text of somebody's, in a `ReplyBar`. */
export const useReply = ({ isGone, maxLength = Infinity, create, readOwn, edit, onSent }: Options) => {
  const [text, setText] = useState("");
  const { isSending, send } = useSending();
  const writeOnce = useWriteOnce();
  useLeaveQuestion({ isChanged: !isGone && text !== "" });

  const submit = useEvent(() => {
    const body = text.trim();
    if (!body || isGone || !isMember()) return;
    return send(async () => {
      const id = await writeOnce({
        written: { body },
        create: (deed) => create(body, deed),
        readOwn,
        edit: (standing) => edit({ id: standing, body }),
      });
      onSent({ id, body });
      setText("");
      dismissKeyboard();
    });
  });
  return { text, setText: (written: string) => setText(cutText(written, maxLength)), isSending, submit };
};
