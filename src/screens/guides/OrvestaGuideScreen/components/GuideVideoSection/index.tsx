import { WebView } from "@/components";

import { videoPage } from "./videoPage";

/** Short films about the service. */
export const GuideVideoSection = () => <WebView source={{ html: videoPage }} title="이용 방법 영상" />;
