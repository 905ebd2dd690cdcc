/*
 * Lists the ended walks page by page, each as a PastWalk that can unfold, and offers the way to
 * the map when there are none.
 */
import { requestFetchGoAroundMissionStats } from "@/api";
import { pageOf } from "@/api/page";
import { PagedList } from "@/components";
import { strings } from "@/constants";
import { useGoAroundTown } from "@/missions/goAroundTown/useGoAroundTown";
import { build, MissionDto } from "@/models";
import { usePagedQuery } from "@/query";

import { Empty } from "./Empty";
import { PastWalk } from "./PastWalk";

type Props = { isShown: boolean; openMap: () => void };

/** The walks that have ended, read anew each time the page is chosen. */
export const PastWalks = ({ isShown, openMap }: Props) => {
  const { mission } = useGoAroundTown();
  const query = usePagedQuery({
    key: "pastTownMissions",
    queryFn: async (page) => {
      // Paging is worked out from the raw answer; only then are its rows built into MissionDto,
      // which PastWalk takes.
      const answer = pageOf(await requestFetchGoAroundMissionStats({ isOnGoing: false, page }), page);
      return { ...answer, rows: build(MissionDto, answer.rows) };
    },
    enabled: isShown,
    retry: false,
  });
  // The running walk is left out by its id, as it has its own page. Without a running walk the id
  // is undefined and no row is dropped.
  return (
    <PagedList
      query={{ ...query, rows: query.rows.filter(({ id }) => id !== mission?.id) }}
      empty={
        <Empty
          text={strings.EMPTY_HARVEST_FRUIT_DESCRIPTION}
          action={{ label: strings.ACTION_GO_TO_FRUIT_HARVEST, onPress: openMap }}
        />
      }
      renderItem={({ item, index }) => <PastWalk walk={item} isFirst={index === 0} />}
    />
  );
};
