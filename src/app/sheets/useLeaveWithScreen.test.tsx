import {CommonActions, useFocusEffect} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react';
import {useCallback} from 'react';
import {drawScreens} from '../../../tools/jest/drawScreens';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {describeSheet, showSheet, useShownSheets} from '../../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {useLeaveWithScreen} from './useLeaveWithScreen';

const {OUTSTANDING_PAYMENT, TRIP_CONDITION_INFO, CABIN_LUGGAGE_INFO} = BottomSheetType;
const conditions = {title: '', conditions: '', buttonLabel: '', onAcceptButton: () => {}};
const area = {title: '', header: ''};

/** As a booking with a debt does. */
const ScreenWithSheet = () => {
  useFocusEffect(
    useCallback(() => {
      showSheet(CABIN_LUGGAGE_INFO, {title: '', infoText: '', firstInfoArea: area, secondInfoArea: area});
      describeSheet(CABIN_LUGGAGE_INFO, 'Of the new screen', true);
    }, []),
  );
  return null;
};

test('sheets leave with the screen below them, but for those that wait for an answer', () => {
  const {navigation} = drawScreens(playSandbox().store, {profile: ScreenWithSheet});
  const {result} = renderHook(() => {
    useLeaveWithScreen(navigation);
    return useShownSheets();
  });
  act(() => {
    showSheet(OUTSTANDING_PAYMENT, {title: '', description: '', buttonLabel: ''});
    describeSheet(OUTSTANDING_PAYMENT, 'Payment due', true);
    showSheet(TRIP_CONDITION_INFO, conditions);
    describeSheet(TRIP_CONDITION_INFO, 'Conditions', false);
  });
  act(() => navigation.dispatch(CommonActions.setParams({any: 'thing'})));
  const getLeaving = () => Object.values(result.current).map(({id, isLeaving}) => [id, isLeaving]);
  expect(getLeaving()).toEqual([
    [OUTSTANDING_PAYMENT, false],
    [TRIP_CONDITION_INFO, false],
  ]);
  act(() => navigation.dispatch(CommonActions.navigate('profile')));
  expect(getLeaving()).toEqual([
    [OUTSTANDING_PAYMENT, true],
    [TRIP_CONDITION_INFO, false],
    [CABIN_LUGGAGE_INFO, false],
  ]);
});
