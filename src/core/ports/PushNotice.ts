/** A push message as the phone hands it over. */
export interface PushNotice {
  message?: string;
  data?: { pushId?: number | string; badge?: number | string };
  /** It came while the app was in front. */
  foreground: boolean;
  /** The person tapped it. */
  userInteraction: boolean;
}
