import {useState} from 'react';
import type {PassengerCounts} from '../../common/passengerCounts';
import {PassengerKeysEnum, useBooking} from '../useBooking';

const WARNING_DELAY = 100;

/** A plus that was refused is off at once, and a moment later a warning says why. */
const useRefusal = () => {
  const [isRefused, setIsRefused] = useState(false);
  const [isWarningShown, setIsWarningShown] = useState(false);
  return {
    isRefused,
    isWarningShown,
    refuse: () => {
      setIsRefused(true);
      setTimeout(() => setIsWarningShown(true), WARNING_DELAY);
    },
    lift: () => {
      if (!isWarningShown) return;
      setIsRefused(false);
      setIsWarningShown(false);
    },
  };
};

const {Adult, Child, Infant} = PassengerKeysEnum;

/** Counts passengers by the rules of the airline. */
export const usePassengerSelection = (initialCounts: PassengerCounts) => {
  const rules = useBooking();
  const [passengerCounts, setPassengerCounts] = useState(initialCounts);
  const groups = useRefusal();
  const infants = useRefusal();
  return {
    passengerCounts,
    groups,
    infants,
    increment: (passengerKey: PassengerKeysEnum) => {
      const [isRefused, refusal] =
        passengerKey === Infant
          ? [rules.checkIfInfantAndAdultHasSameCount(passengerCounts), infants]
          : [rules.checkIfMaxPassengerCountReached(passengerCounts), groups];
      if (isRefused) refusal.refuse();
      else setPassengerCounts(rules.incrementPassengerCount({passengerKey, passengerCounts}));
      if (passengerKey === Adult) infants.lift();
    },
    decrement: (passengerKey: PassengerKeysEnum) => {
      if (passengerKey !== Infant) groups.lift();
      if (passengerKey !== Child) infants.lift();
      setPassengerCounts(rules.decrementPassengerCount({passengerKey, passengerCounts}));
    },
  };
};
