/*
 * Defines the themes: tables that tell how buttons, list rows, inputs, pickers and labels look,
 * each entry found by a name from styles.h. Small helpers build the entries, the tables fill
 * `standard`, and `upon` derives a theme that points to the one below it and lists only its own
 * styles. ExtendedCorvalithTheme is the root; the others rest on it directly or through
 * lunvarTheme or Selkirt_Theme. Everything is constant, so a base must be defined before the
 * themes that stand on it, and a change to a shared entry reaches each theme that uses it.
 */
#include "records/skins/BrandSkins.h"
#include "records/skins/styles.h"

namespace themes {
namespace {

using namespace styles;
using enum Media;

// A slice is x, y, width and height of the part that stretches; the rest is the border. For a
// picture of 332 by 66, wideSlice leaves 32 on all sides: 32 + 268 + 32 and 32 + 2 + 32.
// buttonSlice leaves 10 around the 40 in the middle of a picture of 60.
constexpr Area wideSlice{32, 32, 268, 2}, buttonSlice{10, 10, 40, 40};

constexpr int regular = 28;  // as large as the prompts, so that the button's words aren't the smallest

constexpr TextLook white{.size = fontSize(30, 1, 3), .colour = 0xebebeb, .outlined = true},
    base{fontSize(regular), 0xe5e5e5};
constexpr TextLook language{{regular}, 0xe5e5e5, "vietnamFont"};  // this font has the letters of all languages' names
constexpr TextLook leading{.size = fontSize(regular), .colour = 0xffffff, .outlined = true};
constexpr Margins  gutter{10, 20, 10, 20};
// Controls are drawn at least 60 large but take touches on at least 88, so that small ones are
// still easy to hit.
constexpr Extent   control{60, 60}, grid{88, 88};

constexpr Picture wide(std::string_view key) { return {key, Default, {332, 66}, wideSlice}; }
constexpr Picture square(std::string_view key, Area slice = buttonSlice, Media pack = Default) {
    return {key, pack, control, slice};
}

// Sets neither padding nor least sizes, unlike based(), so these buttons keep the defaults of
// ButtonStyle.
constexpr ButtonStyle ofGames(std::string_view name, std::string_view up, std::string_view down, Media pack = Default) {
    return {.name = name, .up = square(up, buttonSlice, pack), .down = square(down, buttonSlice, pack), .label = white};
}

// The pressed picture is a copy of `up` with another key, so both need the same pack, size and
// slice. If `down` repeats the key of `up`, as the grey button's does, pressing doesn't change the
// picture.
constexpr ButtonStyle based(std::string_view name, Picture up, std::string_view down, TextLook label = base) {
    return {.name = name, .up = up, .down = copyWith(up, [&](Picture& pressed) { pressed.key = down; }), .label = label,
            .padding = gutter, .gap = 10, .least = control, .leastTouch = grid};
}

constexpr ButtonStyle ofAds(std::string_view name, std::string_view up, std::string_view down, TextLook label) {
    constexpr Area slice{6, 6, 8, 8};
    return {.name = name, .up = {up, Lobby, {20, 20}, slice}, .down = {down, Lobby, {20, 20}, slice}, .label = label};
}

constexpr Picture login = wide("login/uidPasswordFrame"), loginFocused = wide("login/uidPasswordFrame2");
constexpr Picture choices{"Wallet/categoriesFrame", Lobby, {174, 42}};
constexpr Picture choicesDown{"Wallet/categoriesFrame_Down", Lobby, {174, 42}};

// Gives a picture a border of 10 on all sides. For `choices`, 174 by 42, the stretching part
// becomes {10, 10, 154, 22}. Both sides must be longer than 20, or nothing is left to stretch.
constexpr Picture sliced(Picture picture) {
    picture.slice = {10, 10, picture.size.width - 20, picture.size.height - 20};
    return picture;
}

constexpr ButtonStyle langButton = copyWith(based(LANG_BUTTON, wide("login/Btn"), "login/Btn_Down", language), [](auto& s) {
    s.gap = 20;
    s.arrow = true;
});

// The first entry has no name: it is the plain style for buttons whose own style is missing.
constexpr ButtonStyle buttons[] = {
    {.up = {"login/CommonBtn", Default, {78, 75}, {20, 20, 38, 35}},
     .down = {"login/CommonBtn_Down", Default, {78, 75}, {20, 20, 38, 35}},
     .dimmed = true, .label = white, .padding = {18, 20, 18, 20}},

    // Styles of games:
    {.name = START_BUTTON, .up = {"playBg", Default, {70, 60}, {10, 0, 24, 0}},
     .down = {"playBg_down", Default, {70, 60}, {10, 0, 24, 0}},
     .label = white, .padding = {8, 36, 8, 16}, .gap = 12, .least = control, .leastTouch = grid},
    ofGames(BLUE_BUTTON, "blueBg", "blueBg_down"),
    ofGames(RED_BUTTON, "redBg", "redBg_down"),
    ofGames(AMBER_BUTTON, "amberBg", "amberBg_down"),
    ofGames(VIOLET_BUTTON, "violetBg", "violetBg_down"),
    ofGames(LIT_BUTTON, "litBg", "litBg_down"),
    {.name = DEAL_BUTTON, .up = square("greenRoundBtn", {20, 20, 20, 20}),
     .down = square("greyRoundBtn", {20, 20, 20, 20}), .label = white},
    ofGames(TBLUE_BUTTON, "tbBlue", "tbBlue_down", Game),
    ofGames(TRED_BUTTON, "tbRed", "tbRed_down", Game),
    ofGames(TGREEN_BUTTON, "tbGreen", "tbGreen_down", Game),
    {.name = CHIP_BUTTON, .label = {{13}, 0x000000}, .wraps = false},  // the code that creates a chip sets its pictures
    {.name = CHIP_BUTTON2, .label = {{14}, 0x000000}, .wraps = false},
    based(GREY_BUTTON, square("greyBtn"), "greyBtn"),
    copyWith(based(GREEN_CIRCLE_BUTTON, {"greenCircle", Default, {38, 38}, {18, 0, 2, 0}}, "greenCircle_down",
                   {fontSize(regular), 0x1a1816}),
             [](auto& s) { s.padding.top = s.padding.bottom = 0; }),

    // Styles of logins, lobbies and pop-ups:
    based(GREEN_BUTTON, wide("login/Btn"), "login/Btn_Down", copyWith(base, [](auto& label) { label.outlined = true; })),
    based(WHITE_BUTTON, square("whiteBg"), "whiteBg_down"),
    based(LOGOUT_BUTTON, {"whiteBg2", Default, {40, 40}, {8, 8, 24, 24}}, "whiteBg2_down"),
    copyWith(based(BACK_BUTTON, {"backBg", Default, {70, 60}, {32, 0, 18, 0}}, "backBg_down", {fontSize(25), 0x262626}),
             [](auto& s) { s.padding = {8, 10, 8, 30}, s.gap = 12; }),
    ofAds(ADS_CLOSE_BUTTON, "ads_close", "ads_close_hover", {fontSize(24), 0xb0ab9f}),
    ofAds(ADS_NEXT_BUTTON, "ads_next", "ads_next_hover", {fontSize(24, 0, 2), 0x80b4d4}),
    {.name = SETTING_CLOSE_BUTTON, .up = commonClose.up, .down = {commonClose.down, Lobby, commonClose.up.size}},
    {.name = FB_BUTTON, .up = {"fbBtn", Default, control}, .down = {"fbBtn_down", Default, control},
     .hover = {"fbBtn_over", Default, control}},

    // Styles of pickers:
    langButton,
    {.name = PICKER_BUTTON, .up = choices, .down = choicesDown, .label = {fontSize(22, 1, 2), 0xffffff},
     .padding = {0, 8, 0, 8}, .gap = 20, .arrow = true},
};

// The border is just 1 wide, 1 + 318 + 1 by 1 + 44 + 1, so the picture can stretch to rows of
// other sizes, such as the picker's 174 by 42.
constexpr Picture row{"login/languageFrame", Default, {320, 46}, {1, 1, 318, 44}};

// No entry is nameless here. NO_ITEM_RENDERER has nothing but its name, so such rows get no
// picture. The picker's rows take all their sizes from `choices`, which makes them as large as the
// picture of the button that opens them.
constexpr ButtonStyle rows[] = {
    {.name = NO_ITEM_RENDERER},
    {.name = GAME_LIST_ITEM_RENDERER, .padding = {0, 5, 0, 5}, .least = grid, .leastTouch = grid, .iconLeft = true},
    {.name = LANG_PICKER_LIST_RENDERER, .up = row,
     .selected = {"login/languageSelectFrame", Default, {320, 46}, {20, 20, 280, 6}},
     .label = language, .padding = {0, 10, 0, 10}, .gap = 5, .least = {320, 46}, .leastTouch = {88, 46},
     .iconLeft = true},
    {.name = PICKER_ITEM_RENDERER, .up = row, .down = sliced(choicesDown), .hover = sliced(choicesDown),
     .selected = sliced({"Wallet/selectFrame", Lobby, choices.size}), .size = choices.size,
     .label = {fontSize(regular, 1, 2), 0xe5e5e5}, .labelColourPressed = 0x1a1816, .labelColourDisabled = 0x8a8a8a,
     .padding = {5, 5, 5, 5}, .least = choices.size, .leastTouch = choices.size},
};

// `prompt` is the colour of the hint in an empty field. The themes that call this differ in
// nothing else.
constexpr InputStyle input(std::string_view name, Picture up, Picture focused, std::uint32_t prompt) {
    return {.name = name, .up = up, .focused = focused, .text = {{28}, 0xe5e5e5}, .prompt = {fontSize(28), prompt},
            .padding = {12, 14, 10, 14}, .least = control, .leastTouch = grid};
}

// Only the key differs from typingFrame, so a field keeps its shape when it gets the focus.
constexpr Picture typingFocused = copyWith(typingFrame, [](auto& p) { p.key = "login/typingFrame02"; });

constexpr InputStyle inputs[] = {
    input("", typingFrame, typingFocused, 0x9a9a9a),
    input(LOGIN_TEXT_INPUT, login, loginFocused, 0x9a9a9a),
};

// A picker refers to its button and rows by the names of their styles, so a renamed style must be
// renamed here too. The first picker is the plain one.
constexpr PickerStyle pickers[] = {
    {.background = sliced(choices), .gap = -3, .button = PICKER_BUTTON, .row = PICKER_ITEM_RENDERER},
    {.name = LANG_PICKER_LIST, .background = {"login/languageSelectBoard", Default, {120, 120}, {30, 30, 60, 60}},
     .padding = 10, .button = LANG_BUTTON, .row = LANG_PICKER_LIST_RENDERER, .upwardsOnPhones = true},
};

// Paler prompts, and a language picker that looks like a text field, so that only the login button stands out.
constexpr InputStyle lunvarInputs[] = {input("", typingFrame, typingFocused, 0xa09cc4),
                                       input(LOGIN_TEXT_INPUT, login, loginFocused, 0xa09cc4)};
constexpr InputStyle orlentInputs[] = {input("", typingFrame, typingFocused, 0xa8926a),
                                       input(LOGIN_TEXT_INPUT, login, loginFocused, 0xa8926a)};

// mirraneButtons takes these two by position, so their order matters.
constexpr ButtonStyle quietPicker[] = {
    based(GREEN_BUTTON, wide("login/Btn"), "login/Btn_Down", leading),
    copyWith(langButton, [](auto& s) { s.up = login, s.down = loginFocused, s.label.size = {24}, s.label.colour = 0xc4c4cc; }),
};
// Looks the same as GREEN_BUTTON in quietPicker. It exists under this name because the tile logins
// that ask for TRENNIC_BUTTON need it.
constexpr ButtonStyle trennicButtons[] = {based(TRENNIC_BUTTON, wide("login/Btn"), "login/Btn_Down", leading)};

// Styles for the pages with the player's personal data: dark words on pale buttons.

constexpr TextLook darkLabel{fontSize(regular), 0x1a1816}, whiteLanguage{{regular}, 0xffffff, language.font};

// There is no pressed picture; the button grows by a tenth instead. Without an argument the name
// is empty, which makes this the plain style.
constexpr ButtonStyle common(std::string_view name = {}) {
    return {.name = name, .up = {"CommonBtn", Default, {67, 60}, {20, 26, 27, 8}}, .label = {fontSize(30, 1, 3), 0x173b00},
            .pressedScale = 1.1};
}

// Works on a copy. The sides keep their padding, 20 for a style from based(), while the 10 above
// and below become 0.
constexpr ButtonStyle darkened(ButtonStyle style) {
    style.label = darkLabel;
    style.padding.top = style.padding.bottom = 0;
    return style;
}

// The base theme has entries of its own for logout, close, back and FB, so these names are listed
// here again with the plain look.
constexpr ButtonStyle lunvarCNButtons[] = {
    common(), common(LOGOUT_BUTTON), common(SETTING_CLOSE_BUTTON), common(BACK_BUTTON), common(FB_BUTTON),
    darkened(based(GREEN_BUTTON, {"btn_login_nor", Default, {280, 76}}, "btn_login_sel")),
    darkened(based(WHITE_BUTTON, square("whiteBg"), "whiteBg_down")),
    darkened(based(GREY_BUTTON, square("greyBtn"), "greyBtn")),
    ofAds(ADS_CLOSE_BUTTON, "ads_close", "ads_close_hover", {fontSize(24, 0, 2), 0xb0ab9f}),
    ofAds(ADS_NEXT_BUTTON, "ads_next", "ads_next_hover", {fontSize(24), 0x80b4d4}),
    copyWith(langButton, [](auto& s) { s.up = square("button-up-skin"), s.down = square("button-down-skin"), s.label = whiteLanguage; }),
};

// Only a strip 2 wide stretches sideways: 3 stay fixed on the left and 83 on the right. Below, 6
// of the 88 stay fixed.
constexpr Picture listItem(std::string_view key) { return {key, Default, grid, {3, 0, 2, 82}}; }

// A selected language has the same picture as an unselected one; only pressing a row changes it.
constexpr ButtonStyle lunvarCNRows[] = {
    {.name = NO_ITEM_RENDERER, .least = grid, .leastTouch = grid, .iconLeft = true},
    {.name = LANG_PICKER_LIST_RENDERER, .up = listItem("list-item-up-skin"), .down = listItem("list-item-selected-skin"),
     .selected = listItem("list-item-up-skin"), .size = {grid.width, 70}, .label = whiteLanguage, .padding = {.left = 10},
     .gap = 10, .least = {40, 40}, .leastTouch = {40, 40}, .iconLeft = true},
};

constexpr PickerStyle lunvarCNPickers[] = {{.name = LANG_PICKER_LIST, .button = LANG_BUTTON, .row = LANG_PICKER_LIST_RENDERER}};

constexpr TextLook typed{fontSize(28), 0xb4a277, {}, Side::Left}, prompted{fontSize(28), 0x8d826a, {}, Side::Left};
constexpr InputStyle passwordInput{.name = PWD_TEXT_INPUT, .text = typed, .prompt = prompted, .padding = {0, 14, 0, 14}, .masked = true};

constexpr InputStyle lunvarCNInputs[] = {
    {.name = LOGIN_TEXT_INPUT, .up = {"Loing_Frame", Default, {391, 47}, {12, 12, 367, 23}},
     .text = {fontSize(28), 0xe5e5e5}, .prompt = {fontSize(28), 0xe5e5e5}, .padding = {0, 14, 0, 14}},
    passwordInput,
    {.name = CENTER_USER_NAME_LABEL, .up = {"personal_center/user_edit_box", Lobby, {260, 52}, {30, 0, 200, 0}},
     .text = typed, .prompt = prompted, .padding = {6, 15, 6, 0}},
};

// The user name's frame is 260 wide but is shown at 240. Its ends of 20 keep their width and the
// middle shrinks from 220 to 200.
constexpr LabelStyle lunvarCNLabels[] = {
    {.name = USER_NAME_LABEL, .background = {"user_edit_box", Lobby, {260, 44}, {20, 0, 220, 0}}, .size = {240, 44},
     .text = {fontSize(23), 0xc4af91}, .padding = {6, 0, 6, 0}},
    {.name = ID_LABEL, .background = {"idkuang", Lobby, {160, 40}}, .size = {160, 40},
     .text = {fontSize(23), 0xfff9e0, {}, Side::Left}, .padding = {6, 0, 0, 10}},
    {.name = PWD_TITLE_LABEL, .text = {fontSize(28), 0xdbd498, {}, Side::Right}},
};

constexpr InputStyle crestelInputs[] = {copyWith(passwordInput, [](auto& s) { s.text.colour = 0xe5e5e5, s.prompt.colour = 0x9a9a9a; })};

constexpr InputStyle tabbedInputs[] = {input("", typingFrame, typingFocused, 0xb4b4b4),
                                       input(LOGIN_TEXT_INPUT, login, loginFocused, 0xb4b4b4)};

constexpr ButtonStyle mirraneButtons[] = {
    quietPicker[0],
    quietPicker[1],
    based(NORMAL_BLUE_BUTTON, wide("login/Btn"), "login/Btn_Down", leading),
    {.name = CLOSE_ICON_BUTTON, .up = {"close_Icon", Default, {64, 64}}},
    {.name = SETTING_ICON_BUTTON, .up = {"btnSetting", Lobby, {64, 64}}, .down = {"btnSetting_down", Lobby, {64, 64}}},
    {.name = WALLET_PICKER_BUTTON, .up = sliced(choices), .down = sliced(choicesDown),
     .label = {fontSize(22, 1, 2), 0xffffff}, .padding = {0, 8, 0, 10}, .gap = 15, .arrow = true},
};
// Background, gap and rows stay those of the plain picker. Only the button's style changes, to one
// that mirraneButtons defines.
constexpr PickerStyle mirranePickers[] = {copyWith(pickers[0], [](auto& s) { s.button = WALLET_PICKER_BUTTON; })};

constexpr ThemeSkin standard{
    .buttons = buttons,
    .rows = rows,
    .inputs = inputs,
    .pickers = pickers,
    .label = {fontSize(26), 0xffffff},
    .alert = {.frame = {200, 260}, .largest = {700, 500}, .padding = {26, 75, 26, 75}, .gap = 20,
              .title = {fontSize(35), 0xffffff}, .message = {fontSize(25), 0xffffff}, .leastButton = 150},
    .dots = {.normal = {"dotGrey", Lobby, {12, 12}}, .selected = {"doWhite", Lobby, {12, 12}}, .gap = 4, .padding = 6,
             .leastTouch = {48, 48}},
    .scrollThumb = {"login/gameIconAdjustBar", Default, {14, 20}, {0, 5, 0, 10}},
};

constexpr ThemeSkin upon(const ThemeSkin& base, std::span<const ButtonStyle> buttons,
                         std::span<const InputStyle> inputs = {}) {
    // The copy keeps the base's single values, such as the alert, the dots and the scroll thumb.
    // The lists for buttons, inputs, rows and pickers are replaced or emptied, so that they
    // contain just what differs from the base.
    return copyWith(base, [&](ThemeSkin& theme) {
        // Keeps the address and not a copy, so the base must be a constant that lives as long as
        // the program. A temporary wouldn't compile for a constexpr theme.
        theme.base = &base;
        theme.buttons = buttons;
        theme.inputs = inputs;
        theme.rows = {};
        theme.pickers = {};
    });
}

}  // namespace
}  // namespace themes

constexpr ThemeSkin ExtendedCorvalithTheme = themes::standard;
constexpr ThemeSkin lunvarTheme = themes::upon(ExtendedCorvalithTheme, themes::quietPicker, themes::lunvarInputs);
// Three levels: this theme adds one button to lunvarTheme, which stands on ExtendedCorvalithTheme.
// Its own list of inputs is empty.
constexpr ThemeSkin trennicTheme = themes::upon(lunvarTheme, themes::trennicButtons);
constexpr ThemeSkin Orlent_Theme = themes::upon(ExtendedCorvalithTheme, themes::quietPicker, themes::orlentInputs);
constexpr ThemeSkin CrestelTheme = themes::upon(ExtendedCorvalithTheme, {}, themes::crestelInputs);

constexpr ThemeSkin lunvarCN_Theme =
    copyWith(themes::upon(ExtendedCorvalithTheme, themes::lunvarCNButtons, themes::lunvarCNInputs), [](auto& s) {
        // These lists must be set after `upon`, which empties rows and pickers.
        s.rows = themes::lunvarCNRows;
        s.pickers = themes::lunvarCNPickers;
        s.labels = themes::lunvarCNLabels;
        s.alert.frame = {111, 200};
        s.alert.title.colour = s.alert.message.colour = 0xfff1ae;
        // The pack needs its full name, because `using enum Media` applies only inside the
        // namespace above.
        s.scrollThumb = {"vscrollbar", Media::Default, {14, 12}, {0, 5, 0, 2}};
    });

constexpr ThemeSkin Selkirt_Theme = themes::upon(ExtendedCorvalithTheme, themes::quietPicker, themes::tabbedInputs);
// A copy, so its base is ExtendedCorvalithTheme as well, and not Selkirt_Theme.
constexpr ThemeSkin Calvresh_Theme = Selkirt_Theme;
// Stands on Selkirt_Theme and passes no inputs, so the paler prompts of tabbedInputs remain in the
// base.
constexpr ThemeSkin Mirrane_New_Theme = copyWith(themes::upon(Selkirt_Theme, themes::mirraneButtons),
                                                 [](auto& s) { s.pickers = themes::mirranePickers; });
