import { IconButton } from "@/components";

/** The small question mark beside a heading, which explains what stands under it. */
export const GuideButton = ({ about, onPress }: { about: string; onPress: () => void }) => (
  <IconButton name="QUESTION_CIRCLE" size={18} label={`${about} 안내`} onPress={onPress} />
);
