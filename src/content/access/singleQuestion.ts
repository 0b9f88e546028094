import type {BaseKontentAIRepository} from './BaseKontentAIRepository';
import {CODENAMES} from './repositories';

// All operations share one repository of each kind. A question takes the settings of the moment in which it
// is put: so they can be set back at once, and nobody else gets to see them.

/** Asks for these elements alone. */
export const askForElements = <Answer>(
  repository: BaseKontentAIRepository,
  elements: readonly string[],
  ask: (repository: BaseKontentAIRepository) => Promise<Answer>,
) => {
  const ownElements = repository.getElements();
  repository.setElements(elements);
  const answer = ask(repository);
  repository.setElements(ownElements);
  return answer;
};

/** Asks a repository that has no item of its own for this one. */
export const askForItem = (repository: BaseKontentAIRepository, codename: string, languageTag: string) => {
  repository.setCodeName(codename);
  const answer = repository.getItem(languageTag);
  repository.setCodeName(CODENAMES.GENERAL_DIALOG);
  return answer;
};
