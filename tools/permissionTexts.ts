/** Why an iPhone asks, under the names of its own settings. */
export const permissionTexts = {
  en: {
    NSLocationWhenInUseUsageDescription: 'Your position is used to list the airports near you first.',
    NSUserTrackingUsageDescription: 'With your consent we show you offers that fit your trips.',
  },
  nl: {
    NSLocationWhenInUseUsageDescription: 'Met je locatie zetten we de luchthavens in de buurt bovenaan.',
    NSUserTrackingUsageDescription:
      'Met je toestemming laten we je aanbiedingen zien die bij je reizen passen.',
  },
  fr: {
    NSLocationWhenInUseUsageDescription:
      'Votre position sert à afficher en premier les aéroports les plus proches.',
    NSUserTrackingUsageDescription:
      'Avec votre accord, nous vous proposons des offres adaptées à vos voyages.',
  },
};
