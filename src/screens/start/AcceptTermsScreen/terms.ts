import type { TermsRow } from "@/api";
import { SERVICE_AGE_LIMIT, strings } from "@/constants";

/** The age requirement is asked for like the service's terms, and before them; it has no text of its own. */
export const defaultTermsList: TermsRow[] = [
  {
    id: 9999,
    title: strings.TEMPLATE_AGE_LIMIT_SUBJECT(SERVICE_AGE_LIMIT),
    optionable: false,
    isMarketing: false,
    isPlus: false,
    isOnlyAgreement: false,
  },
];
export const defaultTermsIds = defaultTermsList.map(({ id }) => id);

/** The privacy policy is known by its title only. */
const PRIVACY_TITLES = ["개인정보처리방침", "개인정보 처리방침", "개인정보 처리 방침"];

const isPrivacy = ({ title }: TermsRow) => PRIVACY_TITLES.includes(title);

/** The privacy policy is linked, marketing is asked for apart, and each of the others has a row. */
export const groupTerms = (terms: TermsRow[]) => ({
  privacy: terms.filter(isPrivacy),
  marketing: terms.filter((row) => !isPrivacy(row) && row.isMarketing),
  others: terms.filter((row) => !isPrivacy(row) && !row.isMarketing),
});
