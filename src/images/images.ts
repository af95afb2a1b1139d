const blank = { uri: 'data:image/gif;base64,R0lGODlhAQABAAAAACw=' };
export const images = { BG_bluegradients: blank, errorBgSource: blank, AVATAR_SOURCE: blank, btn_nv_menu: blank };
