export * from "./ChosenPhotos";
export * from "./HeaderAction";
export * from "./SectionTitle";
export * from "./TextBox";
