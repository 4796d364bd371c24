/*
 * Fetches new development data and posts enquiries in two layers. The services pass their
 * arguments straight to a repository, which picks the configured path and calls the HTTP port.
 * Reads share the `get` of the base class, while the enquiry posts directly. Nothing here catches
 * errors, so a failed request reaches the caller.
 */
import type { ApiPathName, ConfigPort, HttpPort } from '../ports'
import type { ApiAnswer, ProjectRecord } from '../records'

abstract class Repository {
  constructor(
    protected readonly httpService: Pick<HttpPort, 'get' | 'post'>,
    protected readonly configService: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  /**
   * Takes the name of a path, not the path itself, and looks it up at each call. `Partial` means
   * callers must allow for missing answer fields.
   */
  protected get<Data>(path: ApiPathName, queryParams: object) {
    return this.httpService.get<Partial<ApiAnswer<Data>>>({
      path: this.configService.getApiPaths()[path],
      queryParams,
    })
  }
}

/** One new development, and one home of it. */
export class NewDevRepositoryImpl extends Repository {
  /**
   * `Project` only tells the compiler what to expect; the answer is not checked against it at run
   * time.
   */
  getParentPropertyDetail<Project = ProjectRecord>(queryParams: object) {
    return this.get<Project>('newDevParentDetailPage', queryParams)
  }

  getChildPropertyDetail<Project = ProjectRecord>(queryParams: object) {
    return this.get<Project>('newDevChildDetailPage', queryParams)
  }
}

export class NewDevHomeRepoImpl extends Repository {
  getInvestmentProperty(queryParams: object) {
    // `unknown` makes callers narrow the data before they use it.
    return this.get<unknown>('newDevHomePage', queryParams)
  }
}

export class NewDevEnquiryFormRepoImpl extends Repository {
  postEnquiryFormData(body: object) {
    const path = this.configService.getApiPaths().enquiryForm
    return this.httpService.post<ApiAnswer<{ message?: string }>>({ path, body })
  }
}

export class NewDevDetailService {
  constructor(private readonly repo: NewDevRepositoryImpl) {}

  getParentPropertyDetail<Project = ProjectRecord>(queryParams: object) {
    return this.repo.getParentPropertyDetail<Project>(queryParams)
  }

  getChildPropertyDetail<Project = ProjectRecord>(queryParams: object) {
    return this.repo.getChildPropertyDetail<Project>(queryParams)
  }
}

export class NewDevHomeService {
  constructor(private readonly repo: NewDevHomeRepoImpl) {}

  getInvestmentProperty(queryParams: object) {
    return this.repo.getInvestmentProperty(queryParams)
  }
}

export class NewDevEnquiryFormService {
  constructor(private readonly repo: NewDevEnquiryFormRepoImpl) {}

  postEnquiryFormData(body: object) {
    return this.repo.postEnquiryFormData(body)
  }
}
