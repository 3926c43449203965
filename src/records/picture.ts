/** A picture in the responses of Brindlo's own API. All members are addresses. */
export interface Picture {
  /** The address of the full-size picture. */
  file: string;
  thumbnails: Record<'small' | 'medium' | 'normal' | 'big', string>;
}
