import { registerRootComponent } from "expo";
import { type ComponentType, useEffect, useState } from "react";

import { Typo } from "@/components/primitives/Typo";
import { colors } from "@/constants/colors";
import { loadFonts } from "@/platform/fonts/index.web";
import { noteFirstPicture } from "@/platform/splash/index.web";
import { SplashPicture } from "@/screens/start/SplashScreen/components/SplashPicture";

const PAUSE = 2000;
/** From then on a user wants to know why nothing happens. */
const PATIENCE = 5000;

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Goes on trying until the connection is there. */
const loadApp = async (): Promise<ComponentType> => {
  try {
    return (await import("./main")).App;
  } catch (failure) {
    const isUnreachable = failure instanceof Error && failure.name === "AsyncRequireError";
    if (!isUnreachable) throw failure;
    await pause(PAUSE);
    return loadApp();
  }
};

/** The fonts too, since texts drawn in another one would jump. */
const app = Promise.all([loadApp(), loadFonts()]);

/** Shows the splash, which is all that the first script holds, until the second has brought the app. */
const BrowserStart = () => {
  const [App, setApp] = useState<ComponentType>();
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    noteFirstPicture();
    void app.then(([loaded]) => setApp(() => loaded));
    const timer = setTimeout(() => setIsSlow(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  if (App) return <App />;
  return (
    <SplashPicture>
      {isSlow && (
        <Typo type="BODY9" style={{ color: colors.WHITE, textAlign: "center" }}>
          {"연결이 느려요.\n이어지는 대로 바로 보여 드릴게요."}
        </Typo>
      )}
    </SplashPicture>
  );
};

registerRootComponent(BrowserStart);
