/** A browser offers nothing that is protected better; this build is for development and tests. */
export { storage as protectedStorage } from "../storage/index.web";
