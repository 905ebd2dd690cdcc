/*
 * Static page of seven numbered steps, with its texts taken from the shared strings and its
 * pictures from the shared images.
 */
import { images } from "@/assets";
import { strings } from "@/constants";

import { GuideSteps } from "./GuideListItem";
import { GuidePage } from "./GuidePage";

/**
 * The picture numbers don't follow the step numbers: the fifth step shows
 * APP_GUIDE_GRAPE_LIFETIME7, and the sixth and seventh show 5 and 6. Titles are numbered straight
 * through, so pair the two by reading the entries, not by their suffixes. Only the first two steps
 * carry a description.
 */
export const StoreHarvestingSection = () => (
  <GuidePage
    title={strings.APP_GUIDE_SPOT_HARVESTING_HEADER_TITLE}
    subTitle={strings.APP_GUIDE_SPOT_HARVESTING_HEADER_SUB_TITLE}
  >
    <GuideSteps
      steps={[
        {
          title: strings.APP_GUIDE_SPOT_HARVESTING_TITLE1,
          description: strings.APP_GUIDE_SPOT_HARVESTING_DESCRIPTION1,
          image: { source: images.APP_GUIDE_GRAPE_LIFETIME1 },
        },
        {
          title: strings.APP_GUIDE_SPOT_HARVESTING_TITLE2,
          description: strings.APP_GUIDE_SPOT_HARVESTING_DESCRIPTION2,
          image: { source: images.APP_GUIDE_GRAPE_LIFETIME2 },
        },
        { title: strings.APP_GUIDE_SPOT_HARVESTING_TITLE3, image: { source: images.APP_GUIDE_GRAPE_LIFETIME3 } },
        { title: strings.APP_GUIDE_SPOT_HARVESTING_TITLE4, image: { source: images.APP_GUIDE_GRAPE_LIFETIME4 } },
        { title: strings.APP_GUIDE_SPOT_HARVESTING_TITLE5, image: { source: images.APP_GUIDE_GRAPE_LIFETIME7 } },
        { title: strings.APP_GUIDE_SPOT_HARVESTING_TITLE6, image: { source: images.APP_GUIDE_GRAPE_LIFETIME5 } },
        { title: strings.APP_GUIDE_SPOT_HARVESTING_TITLE7, image: { source: images.APP_GUIDE_GRAPE_LIFETIME6 } },
      ]}
    />
  </GuidePage>
);
