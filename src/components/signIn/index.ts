export * from "./SignInBottomSheetModal";
export * from "./SocialButton";
