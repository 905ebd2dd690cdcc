import { icons } from "@/assets";

import { Photo } from "../media/Photo";

type Props = { url?: string | null; size: number };

/** A person's round picture, or the one that stands for those who have none. */
export const Avatar = ({ url, size }: Props) => (
  <Photo
    source={url || icons.AVATAR}
    placeholder={icons.AVATAR}
    placeholderContentFit="cover"
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);
