export * from "./AddPhotoSheet";
