import { namesOf } from "./namesOf";

/** The check-in mission. Its keys are written in lower case. */
export const customCheckInEventCategories = namesOf([
  "map_checkin_multi_modal",
  "map_checkin_multi_modal_btn",
  "map_checkin_overlap_modal",
  "map_checkin_list",
  "map_checkin_list_back_btn",
  "map_checkin_list_all_btn",
  "map_checkin_list_myspot_btn",
  "map_checkin_list_townspot_btn",
  "checkinmission",
  "checkinmission_back_btn",
  "checkinmission_swipe_btn",
  "checkinmission_creation_popup",
  "checkinmission_creation_popup_next_btn",
  "checkinmission_creation_popup_create_btn",
  "chechinmission_detail_myspot",
  "chechinmission_detail_myspot_close_btn",
  "chechinmission_detail_townspot",
  "chechinmission_detail_townspot_close_btn",
  "chechinmission_detail_storespot",
  "chechinmission_detail_storespot_close_btn",
]);
