import {configureStore} from '@reduxjs/toolkit';
import {Provider} from 'react-redux';
import {Page} from '../components/Page';
import {Button} from '../controls/Button';
import {Text} from '../controls/Text';
import {ButtonSizesEnum, ButtonTypesEnum} from '../controls/useButton';
import {TypographyPresetsEnum} from '../theme/typography';
import {DemoScreen} from './DemoScreen';
import {Shelf} from './Specimen';

const ignore = () => {};

/** What the header asks of the store. */
const store = configureStore({
  reducer: {kontentAI: () => ({generalLabels: {data: {accessibility: {back: 'Terug'}}}})},
});

const BODY = Array(12)
  .fill('Ruimbagage mag 20 kilo wegen en gaat mee in het ruim van het vliegtuig.')
  .join(' ');

const demoPage = (isMissing: boolean, isLoading: boolean) => () => (
  <Page
    texts={{data: undefined, isMissing, isLoading}}
    title={isMissing ? '' : 'Ruimbagage'}
    onBack={ignore}
    buttons={
      <Button
        type={ButtonTypesEnum.Primary}
        size={ButtonSizesEnum.Large}
        label="Naar betalen"
        onPress={ignore}
      />
    }
  >
    <Text text={BODY} presetV2={TypographyPresetsEnum.BodyMRegular} />
  </Page>
);

const PAGES = {
  'With its texts': demoPage(false, false),
  'While they load': demoPage(true, true),
  'When they are lost': demoPage(true, false),
};

export const FrameSection = () => (
  <Provider store={store}>
    {Object.entries(PAGES).map(([name, component]) => (
      <Shelf key={name} title={name}>
        <DemoScreen component={component} height={480} />
      </Shelf>
    ))}
  </Provider>
);
