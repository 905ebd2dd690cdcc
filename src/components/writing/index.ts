export * from "./ChosenPhotos";
export * from "./SectionTitle";
export * from "./TextBox";
