/** Personal and shared spots, stores and stations with their slots, regions, kick scooters. */
export class Places {}
