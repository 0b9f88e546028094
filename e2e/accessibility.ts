import AxeBuilder from '@axe-core/playwright';
import type {Page} from '@playwright/test';

/** What keeps somebody from reading, hearing or reaching a part of the page. */
export const findBarriers = async (page: Page) => {
  // Without a second page for frames of other sites, of which there are none, it takes half the time.
  const axe = new AxeBuilder({page}).setLegacyMode().options({resultTypes: ['violations']});
  return (await axe.analyze()).violations.map(({id, nodes}) => `${id}, ${nodes[0]?.html}`);
};
