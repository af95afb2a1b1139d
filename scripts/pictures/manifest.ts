/*
 * Builds the whole set of pictures as one nested table: a folder, in it the names of files, and
 * for each name the finished drawing. Small helpers make groups of related names that are spread
 * into a folder, while the other entries call the drawing functions of the neighbouring modules
 * directly. Everything is drawn once while the module loads, so constants such as the finished
 * sheet, the light settings and the arrow functions have to stand above the table that uses them.
 * A second, flat table maps further names to names of pictures.
 */
import { banners } from './banners';
import { standingBody } from './bodies';
import { colour, paint } from './colours';
import { diarySigns } from './diary';
import type { Glyph } from './glyphs';
import * as guide from './guide';
import { person } from './people';
import type { Light } from './places';
import { emptyPage, scene, slide, storyCard } from './scenes';
import * as shapes from './shapes';
import { appTile, arrow, badge, disc, glass, marked, paleDisc, severity, sign, signIn, unread } from './signs';
import { stand, wears } from './things';
import { area, circle, picture, rect, stroke, type Picture } from './svg';

/**
 * These four serve the scraps around the finished sheet below. There the index picks the shape:
 * even ones become squares turned by 30 * i + 20 degrees, odd ones become dots. So the scraps are
 * a coral square at 20 degrees, a yellow dot, a leaf square at 80, a yellow dot, a mid square at
 * 140 and a coral dot. Inserting a scrap in the middle swaps the shapes of those after it.
 */
const { coral, yellow, leaf, mid } = paint;
/**
 * The general tones get short names here, while the tones of measured values, such as
 * `colour.heartRate` or `colour.sleep`, are read in full where they are used, which shows that the
 * colour follows the kind of data. In the menu the tones also sort the entries into groups: blue,
 * then teal, green and indigo. Some are put straight into SVG attributes, as `pale` is for the
 * ring of the empty check button, so they have to be valid SVG colours.
 */
const { blue, teal, green, indigo, grey, pale, off, white, ink, orange, red, alert } = colour;

/**
 * The helpers below return this shape so that their results can be spread into a folder. If two
 * spreads give the same name, the later one wins without an error. Names are plain strings, so the
 * compiler does not notice a changed spelling or letter case, and either makes it a different
 * picture. A record number is a string to keep its zero: '01' gives `ic_bankbook_m01_large` and
 * `ic_bankbook_m01`. A twin is drawn anew at its own width and not scaled: 'card_funcintro_1' is
 * drawn at 355, and 'card_funcintro_11x' at 300.
 */
type Pictures = Record<string, Picture>;

/** Walls, window and table of the pages that belong to no season. */
const ice: Light = ['#DCECF5', '#F6FAFD', '#A6C6DA'];
/**
 * For scenes outdoors. It has two colours where `ice` has three: the scenes below give a third one
 * for a table, a room or the 'aside' setting, and leave it out for a park or for day and night.
 * The first slide of the login writes the same two colours out by itself, so a change here reaches
 * the scenes of the home and activity folders but not that slide.
 */
const meadow: Light = ['#CFEBE6', '#FFE3A0'];
/**
 * Options for things that hang in the picture, such as the phone or the heart beside a figure;
 * things that stand mostly give a `shade` width or no options. The same object is handed to many
 * entries, so whoever reads it must not change it. A thing that needs further options writes the
 * flag out next to them, as the woman on the stadiometer does.
 */
const floats = { floats: true };

/** Over a short sentence that all is done: it shows for a moment only. */
const done = picture(
  140,
  64,
  circle(70, 32, 32, '#DDEBF4'),
  stand('doneSheet', 70, 59, 52),
  ...(
    [
      [20, 22, coral],
      [33, 44, yellow],
      [36, 12, leaf],
      [120, 20, yellow],
      [106, 12, mid],
      [109, 43, coral],
    ] as const
  ).map(([x, y, fill], i) =>
    i % 2
      ? circle(x, y, 3.4, fill)
      : rect(x - 3, y - 3, 6, 6, fill, 1.5, `transform="rotate(${30 * i + 20} ${x} ${y})"`),
  ),
);

/** An entry of the menu, and the same while its section is on show. */
function entry(name: string, glyph: Glyph, fill: string, normalName = `menu_${name}_normal`): Pictures {
  // One call of `badge` yields both states, so glyph and colour cannot differ between them. The
  // name for the normal state can be given separately because not every key follows the pattern:
  // 'healthreport' passes `menu_healthreport_Normal`, with a capital N. The two article entries
  // are written out in the table, since their keys begin with `meun` and the prefix of the pressed
  // name is fixed here.
  const { normal, pressed } = badge(glyph, fill);
  // For 'diary' this gives `menu_diary_normal` and `menu_diary_pressed`. For 'healthreport' the
  // first key is the name passed in, and the second is still built from `name`, as
  // `menu_healthreport_pressed`. So a different `normalName` never changes the pressed key.
  return { [normalName]: normal, [`menu_${name}_pressed`]: pressed };
}

/** A picture and its narrower twin for windows of up to 320, whose name ends in "1x". */
const twins = (name: string, width: number, narrow: number, draw: (width: number) => Picture): Pictures => ({
  [name]: draw(width),
  [`${name}1x`]: draw(narrow),
});

/** One kind of record in the health passbook: on the dark card of its page, and in the list. */
const record = (number: string, glyph: Glyph, fill: string): Pictures => ({
  [`ic_bankbook_m${number}_large`]: glass(glyph),
  [`ic_bankbook_m${number}`]: paleDisc(33, glyph, fill),
});

/** Every picture of the app, by its folder and the name of its file. One sign has one meaning throughout. */
export const manifest: Record<string, Pictures> = {
  menu: {
    ...entry('dashboard', 'lucide:layout-dashboard', blue),
    ...entry('knowledge', 'lucide:book-open-text', blue),
    ...entry('healthrecord', 'lucide:heart-pulse', blue),
    ...entry('diary', 'lucide:notebook-pen', blue),
    ...entry('questionnaire', 'lucide:clipboard-list', blue),
    ...entry('calender', 'lucide:calendar-days', blue),
    ...entry('pregnancy', 'healthicons:pregnant', blue),
    ...entry('diabetes', 'own:glucoseMeter', blue),
    ...entry('emergency', 'lucide:siren', blue),
    ...entry('healthreport', 'lucide:clipboard-plus', teal, 'menu_healthreport_Normal'),
    ...entry('dicom', 'own:chestFilm', teal),
    ...entry('genereport', 'own:helix', teal),
    ...entry('keyreport', 'tabler:body-scan', teal),
    ...entry('healthcheckbooking', 'lucide:calendar-heart', green),
    ...entry('activitybooking', 'lucide:ticket-check', green),
    ...entry('servicebooking', 'lucide:stethoscope', green),
    ...entry('medicine', 'lucide:pill', indigo),
    ...entry('allergy', 'healthicons:allergies', indigo),
    meun_article_normal: badge('lucide:newspaper', indigo).normal,
    meun_article_pressed: badge('lucide:newspaper', indigo).pressed,
    ...entry('message', 'lucide:bell', indigo),
    ...entry('setting', 'lucide:settings', indigo),
  },

  navigation: {
    btn_nv_menu: sign(27, 'lucide:menu', blue),
    btn_nv_back: sign(27, 'lucide:chevron-left', blue),
    btn_nv_backwhite: sign(27, 'lucide:chevron-left', white),
    btn_nv_close: sign(27, 'lucide:x', blue),
    btn_nv_close_white: sign(27, 'lucide:x', white),
    btn_nv_more: sign(27, 'lucide:ellipsis', blue),
    btn_nv_more_white: sign(27, 'lucide:ellipsis', white),
    btn_nv_add: sign(27, 'lucide:plus', blue),
    btn_nv_edit: sign(27, 'lucide:square-pen', blue),
    btn_nv_read: sign(27, 'lucide:mail-open', blue),
    btn_nv_del: sign(27, 'lucide:trash-2', blue),
    btn_nv_search: sign(27, 'lucide:search', blue),
    btn_nv_filter: sign(27, 'lucide:funnel', blue),
    btn_nv_history: sign(27, 'lucide:history', blue),
    btn_nv_tutorial: sign(27, 'lucide:circle-question-mark', blue),
    btn_nv_picture: sign(27, 'lucide:image', blue),
    btn_nv_attachment: sign(27, 'lucide:paperclip', blue),
    btn_nv_dicom: sign(27, 'own:chestFilm', blue),
    btn_nv_genereport: sign(27, 'own:helix', blue),
    btn_nv_risk: marked(27, 'lucide:triangle-alert', 'lucide:search', blue),
    btn_nv_glucose_setting: sign(27, 'lucide:settings', blue),
    btn_nv_msg_1: sign(27, 'lucide:bell', blue),
    btn_nv_msg_2: unread(sign(27, 'lucide:bell', blue)),
    btn_nv_annoucement: sign(27, 'lucide:megaphone', blue),
    btn_nv_unread_annoucement: unread(sign(27, 'lucide:megaphone', blue)),
    btn_nv_logout_white: sign(27, 'lucide:log-out', white),
    btn_nv_sync: sign(27, 'lucide:refresh-cw', blue),
    btn_nv_download: sign(27, 'lucide:download', blue),
    btn_nv_statistic: sign(27, 'lucide:chart-column', blue),
  },

  common: {
    btn_content_edit: sign(24, 'lucide:square-pen', blue),
    btn_content_edit_white: sign(16, 'lucide:square-pen', white),
    btn_content_preview: sign(24, 'lucide:file-search', teal),
    btn_content_attachment: sign(24, 'lucide:paperclip', ink),
    btn_content_attachment_blue: sign(24, 'lucide:paperclip', blue),
    btn_content_filter: sign(24, 'lucide:funnel', blue),
    btn_content_qrcode: sign(24, 'lucide:qr-code', blue),
    btn_content_close_grey: sign(17, 'lucide:x', grey),
    ic_toast_close_wh: sign(17, 'lucide:x', white),
    btn_suggest: sign(20, 'lucide:lightbulb', grey),
    btn_more: shapes.floatingDisc(73, blue),
    btn_article: sign(33, 'lucide:newspaper', teal),
    btn_appointment: sign(33, 'lucide:calendar-plus', blue),
    btn_calendar_wh: sign(32, 'lucide:calendar-days', white),
    date_icon: sign(32, 'lucide:calendar-days', blue),
    kb_arrow_next: arrow('right', pale),
    ic_tablecell_arrow_right: arrow('right', pale),
    ic_tablecell_arrow_right_blue: arrow('right', blue),
    ic_tablecell_arrow_blue_open: arrow('down', blue),
    ic_tablecell_arrow_blue_close: arrow('up', blue),
    ic_arrow_down_gray: arrow('down', grey),
    ic_arrow_up_gray: arrow('up', grey),
    ic_search_small_wh: sign(16, 'lucide:search', white),
    btn_chart_pre_bk: sign(24, 'lucide:chevron-left', ink),
    btn_chart_next_bk: sign(24, 'lucide:chevron-right', ink),
    btn_chart_next_dark: sign(24, 'lucide:chevron-right', off),
    btn_chart_pre_wh: sign(24, 'lucide:chevron-left', white),
    btn_chart_next_wh: sign(24, 'lucide:chevron-right', white),
    drop_arrow_up: picture(36, 26, area('M2 26L15.6 5.6Q18 2 20.4 5.6L34 26Z', white)),
    checkbutton_default: picture(20, 20, circle(10, 10, 9, white, `stroke="${pale}" stroke-width="1.5"`)),
    checkbutton_checked: picture(20, 20, circle(10, 10, 9.75, blue), stroke('M5.8 10.4L8.7 13.3L14.3 7.2', white, 2)),
    ic_check_blue: sign(24, 'lucide:check', blue),
    ic_check_white: sign(27, 'lucide:circle-check', white),
    ic_info_gray: sign(23, 'lucide:info', grey),
    ic_info_red: sign(23, 'lucide:info', alert),
    ic_info_white: sign(30, 'lucide:info', white),
    bg_image_nodata: emptyPage(183, 106, 'sheet', 'magnifying-glass-tilted-left'),
    ic_app: appTile(45, 'lucide:heart-pulse', teal, indigo),
    ic_app_android: appTile(20, 'tabler:heart-filled', teal, indigo),
  },

  login: {
    BG_bluegradients: shapes.windowGround('#2F5B86', '#3B6D99', '#2A7A8A'),
    errorBgSource: shapes.windowGround('#8C3640', '#B4474C'),
    image_1: slide(
      'park',
      ['#CFEBE6', '#FFE3A0'],
      [['woman-walking-facing-right-light', 146, 268, 176, { ...wears('coral'), shade: 70 }]],
      [
        ['phone', 306, 436, 104, floats],
        ['heartBubble', 296, 222, 70, floats],
      ],
    ),
    image_2: slide(
      'table',
      ['#CDE6F5', '#EDF6FB', '#8FC2DE'],
      [['phone', 150, 262, 206, { shade: 130 }]],
      [
        ['smartwatch', 308, 438, 104, floats],
        ['crescent-moon', 64, 218, 54, floats],
        ['running-shoe', 68, 432, 50, floats],
        ['red-heart', 314, 226, 54, floats],
      ],
    ),
    image_3: slide(
      'room',
      ['#E1E4F6', '#D3ECF7', '#A9B6E0'],
      [person('doctor', 158, 300, 262)],
      [
        ['clipboard', 308, 434, 92, floats],
        ['bag', 66, 438, 68, floats],
      ],
    ),
    image_4: slide(
      'park',
      ['#FFF0CF', '#FFCE85'],
      [['person-biking-light', 148, 272, 168, { shade: 130 }]],
      [
        ['water', 312, 438, 78, floats],
        ['apple', 64, 438, 66, floats],
        ['alarm-clock', 312, 214, 62, floats],
      ],
    ),
    mima_hide_white: sign(24, 'lucide:eye-off', white),
    mima_show_white: sign(24, 'lucide:eye', white),
    mima_hide: sign(24, 'lucide:eye-off', grey),
    mima_show: sign(24, 'lucide:eye', grey),
    ic_clear_white: sign(20, 'tabler:circle-x-filled', white),
    ic_app_ozvinLife: appTile(45, 'lucide:hand-heart', teal),
    ic_app_Weighly: appTile(45, 'healthicons:weight', green),
    ic_app_Slumbra: appTile(45, 'lucide:moon-star', colour.sleep),
    bg_image_initialsetting_1: scene(375, 186, 'calm', 'table', ice, [
      stroke('M126 84C148 46 178 42 204 62', blue, 2.4, 'stroke-dasharray="0.1 7"'),
      ['smartwatch', 112, 170, 96, { shade: 50 }],
      ['phone', 228, 170, 128, { shade: 70 }],
      ['red-heart', 160, 62, 26, floats],
    ]),
    bg_image_initialsetting_2: scene(375, 186, 'calm', 'table', ice, [
      ['telephone-receiver', 88, 168, 68],
      ['letter', 188, 170, 86, { shade: 120 }],
      ['phone', 288, 170, 100, { shade: 50 }],
    ]),
    bg_image_initialsetting_3: scene(375, 186, 'calm', 'room', ice, [
      ['stadiometer', 220, 176, 162, { shade: 110 }],
      ['woman-standing-light', 203, 162, 128, { ...wears('green', 'brown'), floats: true }],
      ['potted-plant', 316, 168, 66],
    ]),
    bg_image_initialsetting_4: scene(375, 186, 'calm', 'table', ice, [
      ['clipboard', 90, 170, 84],
      ['red-heart', 184, 170, 96, { shade: 60 }],
      ['monitor', 290, 171, 72, { shade: 90 }],
    ]),
    bg_image_initialsetting_5: scene(
      375,
      186,
      'calm',
      'dayNight',
      ['#D3E9F5', '#FFE3A0'],
      [
        ['man-walking-facing-right-light', 98, 168, 112, { shade: 56 }],
        ['person-in-bed-light', 284, 168, 68, { shade: 110 }],
      ],
    ),
    bg_image_initialsetting_6: scene(375, 186, 'calm', 'table', ice, [
      ['idCard', 92, 168, 66, { shade: 90 }],
      ['birthday-cake', 198, 171, 96, { shade: 90 }],
      ['calendar', 294, 169, 72],
    ]),
  },

  home: {
    ic_heartrate: signIn(36, 32, 'lucide:heart-pulse', colour.heartRate),
    ic_bloodpressure: signIn(36, 32, 'own:bloodPressure', colour.bloodPressure),
    ic_activity: signIn(27, 34, 'lucide:footprints', colour.activity),
    ic_sleep: sign(33, 'lucide:moon-star', colour.sleep),
    ic_glucose: signIn(27, 34, 'lucide:droplet', colour.glucose),
    ic_systolic: shapes.chevrons('down', colour.bloodPressure),
    ic_systolic_white: shapes.chevrons('down', white),
    ic_diastolic: shapes.chevrons('up', colour.bloodPressure),
    ic_diastolic_white: shapes.chevrons('up', white),
    btn_scroll_down: picture(32, 11, stroke('M2 2L16 9L30 2', grey, 2.4)),
    bg_image_sleep_info: scene(
      375,
      209,
      'night',
      'room',
      ['#2C2569', '#3F4FA0', '#211B54'],
      [
        circle(118, 76, 13, '#FFE3A0'),
        ...[52, 66, 74].map((x, i) => circle(x, [72, 100, 60][i] ?? 0, 1.3, white)),
        ['person-in-bed-light', 212, 194, 104, { shade: 170 }],
        ['nightstand', 322, 190, 52, { shade: 60 }],
        ['alarm-clock', 322, 139, 34, floats],
      ],
    ),
    bg_image_activity_info: scene(375, 209, 'spring', 'park', meadow, [
      ['woman-running-facing-right-light', 130, 190, 116, { ...wears('yellow', 'brown'), shade: 70 }],
      ['man-running-facing-right-light', 240, 186, 108, { shade: 66 }],
    ]),
    ...twins('bg_image_spider', 375, 320, shapes.cobweb),
  },

  health: {
    Ic_highestheartrate: marked(40, 'lucide:heart', 'lucide:arrow-up', colour.heartRate),
    Ic_lowestheartrate: marked(40, 'lucide:heart', 'lucide:arrow-down', colour.heartRate),
    ic_quality: signIn(40, 39, 'lucide:moon-star', colour.sleep),
    ic_time: marked(40, 'lucide:bed', 'lucide:clock', colour.sleep),
    ic_steps: signIn(40, 39, 'lucide:footprints', colour.activity),
    ic_calories: signIn(40, 39, 'lucide:flame', colour.activity),
    ic_hide_item: sign(43, 'lucide:eye-off', pale),
    ic_reorder: picture(22, 8, stroke('M1 1.5H21M1 6.5H21', pale, 2)),
    moon_1: shapes.moon(''),
    moon_2: shapes.moon('M12 0A12 12 0 0 1 12 24C12 24 20 20.88641 20 12C20 3.24945 12 0 12 0Z'),
    moon_3: shapes.moon('M12 0A12 12 0 0 1 12 24H11V0Z'),
    moon_4: shapes.moon('M12.33301 0A12 12 0 0 1 12.33301 24A8.33301 12 0 0 1 12.33301 0Z'),
    moon_5: shapes.moon('M12 0A12 12 0 0 1 12 24A12 12 0 0 1 12 0Z'),
    moon_6: shapes.moon('M12 0A12 12 0 0 0 12 24A8.33301 12 0 0 0 12 0Z'),
    moon_7: shapes.moon('M12 0A12 12 0 0 0 12 24H13V0Z'),
    moon_8: shapes.moon('M12 0A12 12 0 0 0 12 24C12 24 4 20.88641 4 12C4 3.24945 12 0 12 0Z'),
  },

  glucose: {
    ic_wake: disc(29, 'lucide:sunrise', '#FFCC00'),
    ic_beforesleep: disc(29, 'lucide:bed', '#9013FE'),
    ic_midnight: disc(29, 'lucide:moon-star', '#610AAD'),
    ic_Beforemeal: paleDisc(29, 'lucide:utensils', '#60C2AD'),
    ic_aftermeal: disc(29, 'lucide:utensils', '#126B65'),
    ic_beforeexercise: paleDisc(29, 'tabler:run', '#0080D9'),
    ic_afterexercise: disc(29, 'tabler:run', '#114CC4'),
    ic_others: disc(29, 'lucide:ellipsis', '#7ED321'),
    bg_image_glucose: emptyPage(216, 216, 'meter', 'drop-of-blood'),
  },

  passbook: {
    ...record('01', 'lucide:stethoscope', green),
    ...record('02', 'healthicons:inpatient', blue),
    ...record('03', 'healthicons:tooth', green),
    ...record('04', 'lucide:notebook-text', blue),
    ...record('05', 'lucide:test-tube', green),
    ...record('06', 'lucide:file-search', blue),
    ...record('07', 'lucide:file-text', green),
    ...record('08', 'lucide:file-plus', blue),
    ...record('09', 'lucide:files', green),
    ...record('10', 'lucide:pill', blue),
    ...record('11', 'lucide:clipboard-check', green),
    bg_image_bankbook: emptyPage(187, 187, 'passbook', 'sparkles'),
    img_download_healthbook: scene(375, 140, 'calm', 'aside', ice, [['passbook', 92, 126, 98, { shade: 90 }]]),
    hlbook_intro_1: storyCard(355, 270, 'open-file-folder', 'alarm-clock'),
    hlbook_intro_2: storyCard(355, 270, 'passbook', 'magnifying-glass-tilted-left'),
    hlbook_intro_3: storyCard(355, 270, 'phone', 'passbook'),
    intro_timeline: shapes.timeline(560, 12, 150, 270, 390, 500),
    intro_timeline_disabled: shapes.timeline(480, 12, 210),
    ic_download_white: sign(16, 'lucide:download', white),
  },

  medicine: {
    background_image_medicine: emptyPage(187, 187, 'bottle', 'pill'),
    ic_cht: sign(24, 'own:middle', blue),
    ic_eng: sign(24, 'own:letterA', blue),
    ic_list_picture: sign(33, 'lucide:image', off),
    ic_list_picture_on: sign(33, 'lucide:image', blue),
  },

  report: {
    background_image_report: emptyPage(187, 187, 'clipboard', 'stethoscope'),
    ic_card_gene_bk: sign(16, 'own:helix', colour.black),
    ic_card_gene_wh: sign(16, 'own:helix', white),
    bg_image_hra_noresult: emptyPage(187, 187, 'sheet', 'red-question-mark'),
    bg_image_hra_allgood: emptyPage(187, 187, 'doneSheet', 'red-heart'),
    ic_gene_greenlight: shapes.dot(14, '#6AD321'),
    ic_gene_note_greenlight: shapes.ringedDot('#6AD321'),
    ic_gene_orglight: shapes.dot(14, orange),
    ic_gene_note_orglight: shapes.ringedDot(orange),
    ic_gene_redlight: shapes.dot(14, alert),
    ic_gene_note_redlight: shapes.ringedDot(alert),
    bg_image_gene: emptyPage(187, 187, 'dna', 'magnifying-glass-tilted-left'),
    ic_dicom_noimg: sign(64, 'tabler:photo-x', grey),
    bg_image_dicom_nodata: emptyPage(187, 187, 'film', 'magnifying-glass-tilted-left'),
    ic_dicom_brightness: sign(27, 'lucide:sun', grey),
    ic_dicom_brightness_on: sign(27, 'lucide:sun', white),
    ic_dicom_contrast: sign(27, 'lucide:contrast', grey),
    ic_dicom_contrast_on: sign(27, 'lucide:contrast', white),
    ic_dicom_ruler: sign(27, 'lucide:ruler', grey),
    ic_dicom_ruler_on: sign(27, 'lucide:ruler', white),
    ic_dicom_zoom: sign(27, 'lucide:move', grey),
    ic_dicom_zoom_on: sign(27, 'lucide:move', white),
    btn_dicom_undo: sign(27, 'lucide:undo-2', white),
    btn_dicom_undo_disabled: sign(27, 'lucide:undo-2', '#5A5A5F'),
    btn_dicom_pre: sign(27, 'lucide:chevron-left', white),
    btn_dicom_next: sign(27, 'lucide:chevron-right', white),
  },

  keyreport: {
    image_man: standingBody('man'),
    image_woman: standingBody('woman'),
    ic_point_active: shapes.bodyPoint(blue),
    ic_point_disable: shapes.bodyPoint('#BCBBC1'),
    ic_stroke: disc(56, 'lucide:brain', blue),
    ic_acs: disc(56, 'healthicons:heart-organ', blue),
    ic_bloodsyndrome: disc(56, 'healthicons:blood-cells', blue),
    ic_allergy: disc(56, 'healthicons:allergies', blue),
    ic_stomach_disease: disc(56, 'healthicons:stomach', blue),
    ic_liver_disease: disc(56, 'healthicons:liver', blue),
    ic_metabolicsyndrome: disc(56, 'healthicons:weight', blue),
    ic_gallstone: disc(56, 'healthicons:gallbladder', blue),
    ic_kidney_failure: disc(56, 'healthicons:kidneys', blue),
    ic_bone_disease: disc(56, 'lucide:bone', blue),
    ic_respiratorysystem: disc(56, 'healthicons:lungs', blue),
    ic_info: severity('tabler:info-circle-filled', teal),
    ic_warn: severity('tabler:alert-triangle-filled', orange),
    ic_error: severity('tabler:alert-octagon-filled', red),
    ic_fatal: severity('tabler:circle-x-filled', red),
  },

  schedule: {
    ic_calendar_healthreport: disc(33, 'lucide:clipboard-plus', teal),
    ic_calendar_appointment: disc(33, 'lucide:calendar-check', blue),
    ic_calendar_bankbook: disc(33, 'lucide:book-heart', green),
    bg_image_calendar: emptyPage(187, 187, 'calendar', 'alarm-clock'),
  },

  booking: {
    booking_process_bar_1: shapes.bookingProgress(1),
    booking_process_bar_2: shapes.bookingProgress(2),
    booking_process_bar_3: shapes.bookingProgress(3),
    booking_process_bar_4: shapes.bookingProgress(4),
    booking_process_bar_5: shapes.bookingProgress(5),
    bg_health_booking: emptyPage(187, 187, 'calendar', 'red-heart'),
    bg_image_serviceitem: emptyPage(243, 199, 'armchair', 'potted-plant'),
    bg_image_medicalroom: emptyPage(235, 189, 'clinicDoor', 'potted-plant'),
    bg_image_healthcheck: scene(
      375,
      192,
      'calm',
      'park',
      ['#D9EAF4', '#F8FCFE'],
      [['hospital', 150, 166, 116, { shade: 150 }], person('youngDoctor', 286, 192, 142)],
    ),
    bg_image_service: scene(375, 192, 'calm', 'room', ice, [
      ['armchair', 312, 176, 84],
      person('nurse', 196, 192, 168),
    ]),
  },

  activity: {
    bg_image_activity: scene(375, 192, 'spring', 'park', meadow, [
      ['flag', 114, 170, 92, floats],
      ['person-bouncing-ball-light', 190, 174, 104, { shade: 60 }],
      ['sports-medal', 280, 174, 70, { shade: 40 }],
    ]),
    bg_image_active_booking: emptyPage(187, 187, 'board', 'sports-medal'),
    ic_invite_left: sign(16, 'lucide:arrow-left', teal),
    ic_invite_right: sign(16, 'lucide:arrow-right', blue),
    ic_activity_time: sign(16, 'lucide:calendar', grey),
    ic_activity_place: sign(16, 'lucide:map-pin', grey),
  },

  diary: {
    ...diarySigns,
    bg_image_diary_nodata: emptyPage(183, 106, 'diary', 'pencil'),
    bg_image_diary_onlymood: emptyPage(183, 106, 'smile', 'pencil'),
  },

  message: {
    bg_image_nomessage: emptyPage(183, 106, 'bell', 'dotsBubble'),
  },

  article: {
    ic_tablecell_hotnews: sign(24, 'lucide:flame', red),
    ic_tablecell_activityinfo: sign(24, 'lucide:flag', blue),
    ic_tabelcell_knowledge: sign(24, 'lucide:book-open', teal),
    ic_tablecell_new: shapes.newMark,
    ic_tabelcell_unread: picture(3, 24, rect(0, 0, 3, 24, teal, 1.5)),
    ic_tablecell_read: picture(3, 24, rect(0, 0, 3, 24, pale, 1.5)),
    bg_image_healthKnowledge: scene(375, 196, 'calm', 'table', ice, [
      ['shelf', 112, 180, 92],
      ['apple', 216, 180, 76],
      ['mug', 296, 180, 70],
    ]),
    bg_image_course_nodata: emptyPage(205, 179, 'shelf', 'magnifying-glass-tilted-left'),
    ...banners,
  },

  questionnaire: {
    ic_questionnaire_time: sign(16, 'lucide:pen-line', grey),
    ic_questionnaire_memo: sign(16, 'lucide:sticky-note', grey),
    ic_questionnaire_type: sign(16, 'lucide:tag', grey),
    bg_image_questionnaire_nodata: emptyPage(183, 106, 'clipboard', 'pencil'),
  },

  pregnancy: {
    bg_image_pregnancy_nodata: emptyPage(183, 106, 'baby-bottle', 'red-heart'),
    img_alert_done: done,
    ic_pregnancy_form: disc(40, 'lucide:clipboard-list', blue),
    ic_pregnancy_form_green: disc(40, 'lucide:clipboard-list', green),
  },

  setting: {
    AVATAR_SOURCE: shapes.silhouette(112),
    bg_image_profile: scene(375, 186, 'calm', 'park', ['#D9EAF4', '#F8FCFE']),
    ic_camera: disc(27, 'lucide:camera', blue),
    bg_image_contactus: emptyPage(183, 106, 'letter', 'dotsBubble'),
    ic_reply: sign(16, 'lucide:reply', teal),
    bg_image_privacy: scene(375, 161, 'calm', 'table', ice, [
      ['sheet', 102, 148, 76],
      ['shield', 190, 150, 98],
      ['locked', 276, 149, 64],
    ]),
  },

  guide: {
    ...twins('card_funcintro_1', 355, 300, (width) => storyCard(width, 252, 'red-heart', 'smartwatch')),
    ...twins('card_funcintro_2', 355, 300, (width) => storyCard(width, 252, 'open-file-folder', 'red-heart')),
    ...twins('card_funcintro_3', 355, 300, (width) => storyCard(width, 252, 'phone', 'monitor')),
    ...twins('card_funcintro_4', 355, 300, (width) => storyCard(width, 252, 'green-salad', 'dumbbell')),
    ic_iotapply_fi: disc(40, 'tabler:device-watch-heart', blue),
    ic_iotsync_fi: disc(40, 'lucide:refresh-cw', teal),
    ic_key_fi: disc(40, 'tabler:body-scan', green),
    ic_google: sign(16, 'lucide:heart-pulse', colour.heartRate),
    ic_link: sign(16, 'lucide:link', teal),
    ic_walk: sign(16, 'tabler:walk', colour.activity),
    ig_funcintro_1: guide.homeChart,
    ig_funcintro_2: guide.activityPage,
    ig_funcintro_3: guide.healthDataPage,
    ig_funcintro_4: guide.syncSwitch,
    ig_funcintro_5: guide.allowedData,
    ig_funcintro_6: guide.bodyMap,
    ig_funcintro_7: guide.organPage,
    ig_funcintro_8: guide.organRules,
    ig_funcintro_9: guide.organSuggestions,
    ig_funcintro_10: guide.healthAppOverview,
    ig_funcintro_11: guide.healthAppSources,
    ig_funcintro_android_4: guide.syncSwitch,
    ig_funcintro_android_5: guide.permissionRequest,
    ig_funcintro_android_6: guide.accountChooser,
  },
};

/** Other names under which the app knows a picture. */
export const aliases = {
  btn_contect_edit: 'btn_content_edit',
  normalBgSource: 'BG_bluegradients',
};
