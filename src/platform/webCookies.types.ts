type WebCookie = {name: string; value: string; domain: string};

/** Gives a cookie to the web pages inside the app. The address is one of the site that shall get it. */
export type WriteWebCookie = (url: string, cookie: WebCookie) => void;

/** Signs out of all web pages inside the app. */
export type ForgetWebCookies = () => void;
