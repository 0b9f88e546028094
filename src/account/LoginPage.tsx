import {Layout} from '../ui/controls/Layout';
import {Text} from '../ui/controls/texts/Text';

/** Nothing leads here: the log-in page in the app's browser does it. */
const LoginPage = () => (
  <Layout>
    <Text text="Deneme" />
  </Layout>
);

export default LoginPage;
