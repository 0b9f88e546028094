const {readFileSync, writeFileSync} = require('node:fs');
const {join} = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withDangerousMod,
  withMainApplication,
} = require('expo/config-plugins');

const ICON = 'notification_icon';

const START = '    super.onCreate()\n';

/** The app has light colours only. On a phone in dark ones the system would draw a grey band behind its buttons. */
const withLightColours = config =>
  withMainApplication(config, application => {
    const {contents} = application.modResults;
    if (!contents.includes(START)) throw new Error('The template no longer starts the application as it did');
    application.modResults.contents = contents
      .replace('\nimport ', '\nimport androidx.appcompat.app.AppCompatDelegate\nimport ')
      .replace(START, `${START}    AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)\n`);
    return application;
  });

/** Clock and battery in dark: the app draws white or light green below them. */
const withDarkStatusBar = config =>
  withAndroidStyles(config, styles => {
    styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:windowLightStatusBar',
      value: 'true',
    });
    return styles;
  });

/** Android draws the outline of a message's icon alone: the app's own icon would be a plain square. */
const withNotificationIcon = config =>
  withDangerousMod(
    withAndroidManifest(config, manifest => {
      AndroidConfig.Manifest.addMetaDataItemToMainApplication(
        AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults),
        'com.google.firebase.messaging.default_notification_icon',
        `@drawable/${ICON}`,
        'resource',
      );
      return manifest;
    }),
    [
      'android',
      async project => {
        const {projectRoot} = project.modRequest;
        const emblem = readFileSync(join(projectRoot, 'assets/logos/korbelund-emblem.svg'), 'utf8');
        const [, outline] = / d="([^"]+)"/.exec(emblem);
        const resources = await AndroidConfig.Paths.getResourceFolderAsync(projectRoot);
        writeFileSync(
          join(resources, `drawable/${ICON}.xml`),
          `<vector xmlns:android="http://schemas.android.com/apk/res/android" android:width="24dp" android:height="24dp" android:viewportWidth="24" android:viewportHeight="24">
  <path android:fillColor="#fff" android:pathData="${outline}"/>
</vector>
`,
        );
        return project;
      },
    ],
  );

/** What of the app stands in the bars of Android. */
module.exports = config => withNotificationIcon(withDarkStatusBar(withLightColours(config)));
