import type { CustomerRow } from "@/api";
import { queryClient } from "@/query";
import { useUserStore } from "@/stores";

import { followSession } from "./session";

test("the next customer finds nothing of the last one, however the session ended", async () => {
  followSession();
  useUserStore.setState({ user: { id: 1 } as CustomerRow });
  queryClient.setQueryData(["/customers/me/personal-spots"], ["우리 집 앞"]);
  useUserStore.getState().clearUser();
  await new Promise((resolve) => setTimeout(resolve));
  expect(queryClient.getQueryData(["/customers/me/personal-spots"])).toBeUndefined();
  queryClient.clear();
});
