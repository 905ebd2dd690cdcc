import { PlusBenefitsCaution } from "@/components";
import { strings } from "@/constants";

import { Cautions, Chapter, Guide, Mark, Steps } from "./Guide";

/** Walking a kickboard to a station. */
export const DockOnGuide = ({ onPress }: { onPress: () => void }) => (
  <Guide title="zuva 안내" character="CHARACTER_DOCK_ON" action={{ label: "킥보드 위치 확인", onPress }}>
    <Chapter heading="zuva 수행 방법">
      <Steps
        steps={[
          {
            text: (
              <>
                zuva 지도에서 <Mark name="POINT_LABEL" ratio={48 / 20} /> 표시가 있는 킥보드를 찾아 주세요. 포인트는
                킥보드마다 달라요.
              </>
            ),
          },
          { text: "킥보드의 QR 코드를 촬영하고, 잠금이 풀렸는지 확인한 뒤 시작해 주세요." },
          { text: "가장 가까운 스테이션까지 킥보드를 끌고 가 주세요. 타지 않고 꼭 걸어서 이동해야 해요." },
          {
            text: (
              <>
                스테이션 <Mark name="STATION_SPOT_ICON" /> 에 주차하고 포인트를 받으세요.
              </>
            ),
          },
        ]}
      />
    </Chapter>
    <Cautions
      items={[
        strings.SAME_DEVICE_MAXIMUM_POINT_DESCRIPTION,
        "주차한 뒤 스테이션에 초록 불이 켜졌는지 꼭 확인해 주세요.",
      ]}
    >
      <PlusBenefitsCaution />
    </Cautions>
  </Guide>
);
