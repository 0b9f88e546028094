import {IconsCatalog} from '../../../common/IconsCatalog';
import type {IconProps} from '../../controls/pictures/Icon';
import type {SemanticColors} from '../../theme/semanticColors';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import {Alert, type AlertProps} from './Alert';

type Colors = Pick<
  AlertProps,
  'textColor' | 'backgroundColor' | 'borderColor' | 'closeIconColor' | 'paginationIconColor'
> & {iconColor: string};

type Props = Omit<AlertProps, keyof Colors | 'icon' | 'kind'>;

type Kind = AlertProps['kind'];

const system =
  (family: 'error' | 'info' | 'success' | 'warning') =>
  ({text, surface, border, icon}: SemanticColors): Colors => {
    const borderColor = border.system[family];
    return {
      textColor: text.system[family].default,
      backgroundColor: surface.system[family].default,
      borderColor: typeof borderColor === 'string' ? borderColor : borderColor.default,
      iconColor: icon.system[family].primary,
      closeIconColor: icon.system[family].secondary,
      paginationIconColor: icon.system[family].secondary,
    };
  };

const KINDS: Record<Kind, {icon: IconProps['name']; getColors: (colors: SemanticColors) => Colors}> = {
  error: {icon: IconsCatalog.WarningCircle, getColors: system('error')},
  information: {icon: IconsCatalog.InfoCircular, getColors: system('info')},
  success: {icon: IconsCatalog.CheckmarkCircular, getColors: system('success')},
  warning: {icon: IconsCatalog.WarningTriangular, getColors: system('warning')},
  promotion: {
    icon: IconsCatalog.VerbalIdentity,
    getColors: ({text, surface, border, icon}) => ({
      textColor: text.neutral.primary,
      backgroundColor: surface.product.champagne,
      borderColor: border.product.champagne,
      iconColor: icon.product.navy,
      closeIconColor: icon.neutral.secondary,
      paginationIconColor: icon.neutral.secondary,
    }),
  },
};

const AlertOfKind = ({kind, ...others}: Props & {kind: Kind}) => {
  const {icon, getColors} = KINDS[kind];
  const {iconColor, ...colors} = getColors(useThemeV2().theme.semanticColors);
  return (
    <Alert {...others} {...colors} icon={{name: icon, color: iconColor, width: 20, height: 20}} kind={kind} />
  );
};

const ErrorAlert = (props: Props) => <AlertOfKind {...props} kind="error" />;
const InformationAlert = (props: Props) => <AlertOfKind {...props} kind="information" />;
const SuccessAlert = (props: Props) => <AlertOfKind {...props} kind="success" />;
const WarningAlert = (props: Props) => <AlertOfKind {...props} kind="warning" />;
const PromotionAlert = (props: Props) => <AlertOfKind {...props} kind="promotion" />;

/** The alerts by what they mean. */
export const AlertTemplates = {
  Warning: WarningAlert,
  Information: InformationAlert,
  Error: ErrorAlert,
  Success: SuccessAlert,
  Promotion: PromotionAlert,
};
