export * from "./ChosenPhotos";
export * from "./HeaderAction";
export * from "./PhotoStrip";
export * from "./ReasonField";
export * from "./ReasonRadios";
export * from "./ReplyBar";
export * from "./SectionTitle";
export * from "./TextBox";
