import { Community } from "@/screens/home/HomeScreen/components/Community";
import { ContinueOnboarding } from "@/screens/home/HomeScreen/components/ContinueOnboarding";

import { Section } from "./Section";

/** What the Home tab could show, but doesn't. */
export const HomeSections = () => (
  <>
    <Section title="ContinueOnboarding">
      <ContinueOnboarding />
    </Section>
    <Section title="Community">
      <Community />
    </Section>
  </>
);
