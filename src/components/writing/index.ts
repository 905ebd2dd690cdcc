export * from "./ChosenPhotos";
export * from "./HeaderAction";
export * from "./PhotoStrip";
export * from "./ReplyBar";
export * from "./SectionTitle";
export * from "./TextBox";
