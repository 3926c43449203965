/** A picture as the own API delivers it. */
export interface Picture {
  /** The full-size picture. */
  file: string;
  thumbnails: Record<'small' | 'medium' | 'normal' | 'big', string>;
}
