/** One item of the CMS, or the items of one type. */
export class BaseKontentAIRepository {
  constructor(protected codeName: string) {}
}
