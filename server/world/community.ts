/** Posts with their trees and emotions, comments, reviews and stories. */
export class Community {}
