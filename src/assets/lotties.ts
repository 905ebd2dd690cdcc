import SPLASH from "./lotties/splash.json";

export const lotties = { SPLASH };
