/** Domain values that several features exchange. Text values are the backend's; numbers live in the app only. */

export enum ProductCategoryEnum {
  CabinLuggage = 'CabinLuggage',
  Equipment = 'Equipment',
  Flexibility = 'Flexibility',
  HandLuggage = 'HandLuggage',
  HoldLuggage = 'HoldLuggage',
  Medical = 'Medical',
  Lounge = 'Lounge',
  Passengers = 'Passengers',
  Seat = 'Seat',
}

export enum ProductCodeEnum {
  CabinLuggage = 'CLUG',
  /** The start of a code: "5B20" is a bag of 20 kg. */
  HoldLuggage = '5B',
  Equipment = 'Equipment',
  Flexibility = 'Flexibility',
  Medical = 'Medical',
  Lounge = 'LOUG',
  Passengers = 'Passengers',
  Seat = 'Seat',
}

export enum PaymentStatusEnum {
  Pending = 'Pending',
  Declined = 'Declined',
}

/** Codes under which hand luggage was sold before. */
export enum PassengerPreviousProductCodeEnum {
  FHLP = 'FHLP',
  FHL = 'FHL',
}

/** Tabs of the services of a booking. */
export enum SegmentButtonKeyEnum {
  Seats = 'Seats',
  Baggage = 'Baggage',
}

export enum PassengerTypeEnum {
  ADULT,
  CHILD,
}

export enum ReservedFareBrandedFareDisplayCodeEnum {
  Tirno = 'Tirno',
  Velko = 'Velko',
  Quendo = 'Quendo',
  Zarik = 'Zarik',
  ZarikFrance = 'ZarikFrance',
}

export enum BOUND_TYPE {
  OUTBOUND,
  INBOUND,
}

/** The ways of a booking, as its tabs are called. */
export enum PageDirectionEnum {
  Outbound = 'Outbound',
  Inbound = 'Inbound',
}

export enum ForceUpdateStatusEnum {
  NoUpdate,
  OptionalUpdate,
  ForcedUpdate,
}

export enum ContentStatusEnum {
  Initial,
  Changed,
  Switched,
  Merged,
  Updated,
}

export enum PushTokenStatusEnum {
  None,
  Active,
  Expired,
}

export enum CONSENT_NAME {
  MARKETING = 'marketing',
  STATISTICS = 'statistics',
  PREFERENCES = 'preferences',
}

/** As in the profile of a customer. */
export enum Gender {
  Male = 'Male',
  Female = 'Female',
}
