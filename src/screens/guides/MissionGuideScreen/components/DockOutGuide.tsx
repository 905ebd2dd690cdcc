import { PlusBenefitsCaution } from "@/components";
import { strings } from "@/constants";

import { Cautions, Chapter, Guide, Mark, Steps } from "./Guide";

/** Riding a rented kickboard to a station. */
export const DockOutGuide = ({ onPress }: { onPress: () => void }) => (
  <Guide title="타고심기 안내" character="CHARACTER_DOCK_OUT" action={{ label: "킥보드 위치 확인", onPress }}>
    <Chapter heading="타고심기 수행 방법">
      <Steps
        steps={[
          {
            text: (
              <>
                타고심기 지도에서 <Mark name="RENTAL_GUIDE_DEVICE1" /> <Mark name="RENTAL_GUIDE_DEVICE2" /> 모양의
                킥보드를 찾아 주세요.
              </>
            ),
          },
          { text: "킥보드를 대여해서 타고 이동해 주세요." },
          {
            text: (
              <>
                스테이션 <Mark name="STATION_SPOT_ICON" /> 에 주차해 주세요.
              </>
            ),
          },
          { text: "주차 후 룰렛을 돌려 최대 3,000P를 받으세요." },
        ]}
      />
    </Chapter>
    <Cautions
      items={[
        strings.SAME_DEVICE_MAXIMUM_POINT_DESCRIPTION,
        "타고심기는 1일 5회 포인트가 지급됩니다.",
        "킥보드를 스테이션에 먼저 주차한 뒤 이용 중인 킥보드 앱에 반납처리 해야 포인트가 지급됩니다",
      ]}
    >
      <PlusBenefitsCaution />
    </Cautions>
  </Guide>
);
