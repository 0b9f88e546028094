import {memo} from 'react';
import {View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {getKontentAIIcon} from '../../content/elements/contentTexts';
import type {MoreListItemDTO, MoreSectionDTO} from '../../content/pages/morePage';
import {makeMoreLayout} from '../../ui/components/layout/moreLayout';
import {NavigatorCardItemWrapper} from '../../ui/components/NavigatorCardItemWrapper';
import {NavigatorCardItem} from '../../ui/controls/buttons/NavigatorCardItem';
import {NavigatorCardItemVariantEnum} from '../../ui/controls/buttons/useNavigatorCardItem';
import {useStyles} from '../../ui/theme/ThemeProviderV2';

type Props = {moreGeneralDto: MoreSectionDTO; onMoreItemPressed: (item: MoreListItemDTO) => void};

const VARIANT = NavigatorCardItemVariantEnum.MORE_PAGE;

/** One list of links. */
export const MoreGeneral = memo(({moreGeneralDto: {title, items}, onMoreItemPressed}: Props) => (
  <View style={useStyles(makeMoreLayout).section}>
    <NavigatorCardItemWrapper sectionTitle={title} variant={VARIANT}>
      {items.map((item, index) => (
        <NavigatorCardItem
          // biome-ignore lint/suspicious/noArrayIndexKey: they keep their order, and the editors name not all of them.
          key={index}
          title={item.title}
          icon={getKontentAIIcon(item.icon) ?? IconsCatalog.Airplane}
          variant={VARIANT}
          componentId={item.componentId}
          onPress={() => onMoreItemPressed(item)}
        />
      ))}
    </NavigatorCardItemWrapper>
  </View>
));
