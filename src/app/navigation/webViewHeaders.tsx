import {StackActions} from '@react-navigation/native';
import type {NativeStackHeaderProps} from '@react-navigation/native-stack';
import {IconsCatalog} from '../../common/IconsCatalog';
import {MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import {goTo} from '../../core/navigation/goTo';
import type {PaymentWebViewParams, WebViewParams} from '../../core/navigation/RootParamList';
import {AppBar} from '../../ui/components/pages/AppBar';

export const WebViewHeader = ({navigation, route}: NativeStackHeaderProps) => {
  const {title = ''}: WebViewParams = route.params ?? {};
  return <AppBar title={title} leftIcon={IconsCatalog.Cross} leftIconAction={navigation.goBack} />;
};

/** A payment that is broken off ends on the booking. */
export const PaymentWebViewHeader = ({navigation, route}: NativeStackHeaderProps) => {
  const {title = '', closeAction}: Partial<PaymentWebViewParams> = route.params ?? {};
  const close = () => {
    closeAction?.();
    navigation.dispatch(StackActions.popToTop());
    goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {screen: MANAGE_BOOKING_PATHS.BOOKING_DETAIL});
  };
  return <AppBar title={title} leftIcon={IconsCatalog.Cross} leftIconAction={close} />;
};
