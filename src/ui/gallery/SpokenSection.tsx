/*
 * Puts controls on shelves to be heard through a screen reader: a pressable for each role, then
 * the labelled containers, then a list of the whole icon catalogue. Each role serves as its own
 * label and visible text. A tab gets a `tablist` around it because ARIA wants a tab to be owned by
 * one; the other roles need no such parent here. The list sits in a box 240 high, so that it
 * scrolls within the page instead of growing to its full length.
 */
import {View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {Pressable} from '../controls/buttons/Pressable';
import {Touchable} from '../controls/buttons/Touchable';
import {Icon} from '../controls/pictures/Icon';
import {AccessibilityRoles} from '../controls/speech/AccessibilityRoles';
import {AccessibleList} from '../controls/speech/AccessibleList';
import {AccessibleScrollView} from '../controls/speech/AccessibleScrollView';
import {AccessibleView} from '../controls/speech/AccessibleView';
import {Text} from '../controls/texts/Text';
import {TypographyPresetsEnum} from '../theme/typography';
import {Shelf} from './Specimen';

/**
 * `accessible` is false where the control around the line has a label of its own, so that the
 * words aren't met a second time. Left out, it reaches `Text` as undefined, as for the lines in
 * the scroll view and the list.
 */
const Line = ({text, accessible}: {text: string; accessible?: boolean}) => (
  <Text text={text} accessible={accessible} presetV2={TypographyPresetsEnum.BodyMRegular} />
);

/** What a screen reader meets: one control for each role. */
export const SpokenSection = () => (
  <>
    <Shelf title="Roles">
      {Object.values(AccessibilityRoles).map(role => (
        <View key={role} role={role === AccessibilityRoles.TAB ? 'tablist' : undefined}>
          <Pressable
            accessibilityRole={role}
            accessibilityLabel={role}
            accessibilityHint="Only to be looked at"
          >
            <Line text={role} accessible={false} />
          </Pressable>
        </View>
      ))}
    </Shelf>
    <Shelf title="Containers">
      <AccessibleView accessibilityLabel="A,B,1,2,3">
        <Line text="AB 123" accessible={false} />
      </AccessibleView>
      <Touchable accessibilityLabel="Fades">
        <Line text="Fades" accessible={false} />
      </Touchable>
      <Icon name={IconsCatalog.ChevronRight} accessibilityLabel="Next" onPress={() => {}} />
      <AccessibleScrollView horizontal accessibilityLabel="Rows">
        <Line text="A row that scrolls to the side" />
      </AccessibleScrollView>
    </Shelf>
    <Shelf title="List">
      <View style={{height: 240, width: '100%'}}>
        <AccessibleList
          accessibilityLabel="Icons"
          data={Object.values(IconsCatalog)}
          renderItem={({item}) => (
            <View style={{flexDirection: 'row', gap: 8, padding: 8}}>
              <Icon name={item} />
              <Line text={item} />
            </View>
          )}
        />
      </View>
    </Shelf>
  </>
);
