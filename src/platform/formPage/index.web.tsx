import { ScrollView } from "react-native";

import type { FormPageProps } from "./types";

/** The page itself keeps a field in sight (`platform/page`). */
export const FormPage = (props: FormPageProps) => <ScrollView keyboardShouldPersistTaps="handled" {...props} />;
