import { api } from '@/lib/api';
import { ApiModel } from '@/lib/framework';

/** The settings for asking an expert, such as the kinds of consultation that are available now. */
export class AskAnExpertConfig extends ApiModel {
  static readonly QUESTION_TYPE_NORMAL = 0;
  static readonly QUESTION_TYPE_FB = 1;
  static readonly QUESTION_TYPE_URGENT = 2;
  static readonly CONSULTATION_TYPE_TEXT = 0;
  static readonly CONSULTATION_TYPE_CALL = 1;
  static readonly CONSULTATION_TYPE_VIDEO = 2;

  override url = (): string => api`/api/askanexpert/config.json`;
}
