export const WebViewStackRoutes = { LandingScreen: 'WebViewLandingScreen' } as const;

export type WebViewRoutes = {
  WebViewLandingScreen:
    | {
        /** A care group URL: the page receives the app's session. */
        uri?: string;
        hideHeader?: boolean;
        showBackButton?: boolean;
        showCloseButton?: boolean;
        /** The close button asks for confirmation. */
        showExitForm?: boolean;
        /** Runs in each page of that origin once it has loaded. */
        injectedJavaScript?: string;
      }
    | undefined;
};
