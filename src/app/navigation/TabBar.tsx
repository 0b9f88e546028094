import type {BottomTabBarProps} from '@react-navigation/bottom-tabs';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {getBottomNavigationBarData} from '../../content/pages/bottomNavigationBar';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {useInSpokenLanguage} from '../../ui/controls/speech/useInSpokenLanguage';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TabBarItem} from './TabBarItem';
import {TAB_NAMES, useTabBar} from './useTabBar';

const TabBar = ({state, navigation}: BottomTabBarProps) => {
  const dispatch = useAppDispatch();
  const labels = useAppSelector(({kontentAI}) => kontentAI.bottomNavigationBar.data);
  const ownLabels = useInSpokenLanguage(TAB_NAMES);
  const {theme} = useThemeV2();
  const styles = useStyles(makeStyles);
  const {bottom, left, right} = useSafeAreaInsets();
  const {getTabBarName, getTabBarIcon, getColor, getTextColor} = useTabBar();
  const {selectMainNavigationEvent} = useAnalyticsEvents();
  const leastPadding = theme.spacing[SpacingPresetsEnum.SP4];
  const paddingBottom =
    theme.spacing[bottom > leastPadding ? SpacingPresetsEnum.SP0 : SpacingPresetsEnum.SP4];

  useEffect(() => {
    dispatch(getBottomNavigationBarData());
  }, [dispatch]);

  return (
    <View style={[styles.edges, {paddingBottom: bottom, paddingLeft: left, paddingRight: right}]}>
      <View role="tablist" style={[styles.row, {paddingBottom}]}>
        {state.routes.map(({key, name, params}, index) => {
          const isFocused = index === state.index;
          const press = () => {
            const {defaultPrevented} = navigation.emit({
              type: 'tabPress',
              target: key,
              canPreventDefault: true,
            });
            if (!isFocused && !defaultPrevented) navigation.navigate(name, params);
            selectMainNavigationEvent(name, name);
          };
          return (
            <TabBarItem
              key={key}
              testId={name}
              name={getTabBarName(name, labels) || getTabBarName(name, ownLabels)}
              icon={getTabBarIcon(name)}
              color={getColor(isFocused, theme)}
              textColor={getTextColor(isFocused, theme)}
              isFocused={isFocused}
              onTabItemPress={press}
            />
          );
        })}
      </View>
    </View>
  );
};

const makeStyles = ({semanticColors: {border, surface}}: Theme) =>
  StyleSheet.create({
    edges: {backgroundColor: surface.neutral.primary},
    row: {flexDirection: 'row', borderTopWidth: 1, borderTopColor: border.neutral.tertiary},
  });

export default TabBar;
