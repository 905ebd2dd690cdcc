/** A picture file of the phone, ready to be sent. */
export type PictureFile = { uri: string; name: string; type: string };

/** Adds the picture to a form as one file part. */
export type AppendPicture = (form: FormData, part: string, picture: PictureFile) => Promise<void>;
