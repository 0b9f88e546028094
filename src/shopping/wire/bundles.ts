import {anything, listOf, optional, wireRecord} from '../../core/net/wireRecord';

/** Products that are sold together, and what a fare includes. */

export const BundlePrice = wireRecord({
  currency: optional(anything),
  amount: optional(anything),
  points: optional(anything),
});
export const BundleProductValue = wireRecord({key: anything, value: anything});
export const IncludedBundleProduct = wireRecord({
  code: anything,
  data: optional(listOf(BundleProductValue)),
});
export const Bundle = wireRecord({
  code: anything,
  displayCode: anything,
  isSoldOut: anything,
  price: BundlePrice,
  includedProducts: listOf(IncludedBundleProduct),
});
export const AvailableBundles = wireRecord({bundles: listOf(Bundle)});
export const AvailableBundlesEnvelope = wireRecord({data: AvailableBundles});

export const IncludedProduct = wireRecord({code: anything, description: optional(anything)});
export const AdditionalInformation = wireRecord({title: anything, description: optional(anything)});
export const BrandedFare = wireRecord({
  name: anything,
  includedProducts: listOf(IncludedProduct),
  additionalInformation: listOf(AdditionalInformation),
});
export const BrandedFareEnvelope = wireRecord({data: optional(listOf(BrandedFare))});
