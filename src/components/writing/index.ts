export * from "./ChosenPhotos";
export * from "./HeaderAction";
export * from "./ReplyBar";
export * from "./SectionTitle";
export * from "./TextBox";
