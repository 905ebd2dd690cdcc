import { icons } from "@/assets";

import { Photo } from "../media/Photo";

type Props = { url?: string; size: number };

/** A person's round picture, or the one that stands for those who have none. */
export const Avatar = ({ url, size }: Props) => (
  <Photo
    source={url || icons.AVATAR}
    // In the browser a picture that is its own placeholder fades away once it has been loaded.
    placeholder={url ? icons.AVATAR : undefined}
    placeholderContentFit="cover"
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);
