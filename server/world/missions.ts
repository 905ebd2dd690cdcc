/** Check-in activities, dock-ons and rides with their states. */
export class Missions {}
