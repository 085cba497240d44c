#include <algorithm>
#include <array>

#include "records/skins/BrandSkins.h"

namespace {

constexpr auto Default = Media::Default;

constexpr Area wideSlice{32, 32, 268, 2}, buttonSlice{10, 10, 40, 40};

constexpr TextLook white{fontSize(30, 1, 3), 0xebebeb}, base{fontSize(24), 0xe5e5e5};
constexpr TextLook language{{24}, 0xe5e5e5, "vietnamFont"};  // it has the letters of all languages' names
constexpr Margins  gutter{10, 20, 10, 20};

constexpr Picture wide(std::string_view key) { return {key, Default, {332, 66}, wideSlice}; }
constexpr Picture square(std::string_view key, Area slice = buttonSlice) { return {key, Default, {60, 60}, slice}; }

constexpr Picture row{"login/languageFrame", Default, {320, 46}, {1, 1, 318, 44}};
constexpr Picture chosenRow{"login/languageSelectFrame", Default, {320, 46}, {20, 20, 280, 6}};

constexpr ButtonStyle buttons[] = {
    {.up = {"login/CommonBtn", Default, {78, 75}, {20, 20, 38, 35}},
     .down = {"login/CommonBtn_Down", Default, {78, 75}, {20, 20, 38, 35}},
     .dimmed = true, .label = white, .padding = {18, 20, 18, 20}},

    // Games
    {.name = "startButton", .up = {"playBg", Default, {70, 60}, {10, 0, 24, 0}},
     .down = {"playBg_down", Default, {70, 60}, {10, 0, 24, 0}},
     .label = white, .padding = {8, 36, 8, 16}, .gap = 12, .least = {60, 60}, .leastTouch = {88, 88}},
    {.name = "blueButton", .up = square("blueBg"), .down = square("blueBg_down"), .label = white},
    {.name = "redButton", .up = square("redBg"), .down = square("redBg_down"), .label = white},
    {.name = "dealButton", .up = square("greenRoundBtn", {20, 20, 20, 20}),
     .down = square("greyRoundBtn", {20, 20, 20, 20}), .label = white},
    {.name = "chipButton", .label = {{13}, 0x000000}},  // whoever makes a chip gives it its pictures
    {.name = "chipButton2", .label = {{14}, 0x000000}},

    // Login
    {.name = "greenButton", .up = wide("login/Btn"), .down = wide("login/Btn_Down"),
     .label = base, .padding = gutter, .gap = 10, .least = {60, 60}, .leastTouch = {88, 88}},
    {.name = "bluetrennicButton", .up = wide("login/Btn"), .down = wide("login/Btn_Down"),
     .label = base, .padding = gutter, .gap = 10, .least = {60, 60}, .leastTouch = {88, 88}},
    {.name = "langButton", .up = wide("login/Btn"), .down = wide("login/Btn_Down"),
     .label = language, .padding = gutter, .gap = 20, .least = {60, 60}, .leastTouch = {88, 88}},
};

constexpr ButtonStyle rows[] = {
    {.name = "NoItemRenderer"},
    {.name = "gameListItemRenderer", .padding = {0, 5, 0, 5}, .least = {88, 88}, .leastTouch = {88, 88},
     .iconLeft = true},
    {.name = "langPickerListRenderer", .up = row, .selected = chosenRow, .label = language, .padding = {0, 10, 0, 10},
     .gap = 5, .least = {320, 46}, .leastTouch = {88, 46}, .iconLeft = true},
};

constexpr InputStyle input(std::string_view name, Picture up, Picture focused, std::uint32_t prompt) {
    return {.name = name, .up = up, .focused = focused, .text = {{28}, 0xe5e5e5}, .prompt = {fontSize(28), prompt},
            .padding = {12, 14, 10, 14}, .least = {60, 60}, .leastTouch = {88, 88}};
}

constexpr Picture typing{"login/typingFrame", Default, {299, 36}, {12, 12, 275, 12}};
constexpr Picture typingFocused{"login/typingFrame02", Default, {299, 36}, {12, 12, 275, 12}};
constexpr Picture login = wide("login/uidPasswordFrame"), loginFocused = wide("login/uidPasswordFrame2");

constexpr InputStyle inputs[] = {
    input("", typing, typingFocused, 0x535353),
    input("loginTextInput", login, loginFocused, 0x535353),
};

// The tile brands' fields are darker, so their prompts are lighter. Their language picker looks like a field, too, so
// that only the button that leads on stands out.
constexpr InputStyle lunvarInputs[] = {
    input("", typing, typingFocused, 0xa09cc4),
    input("loginTextInput", login, loginFocused, 0xa09cc4),
};

constexpr auto lunvarButtons = [] {
    auto own = std::to_array(buttons);
    auto& picker = *std::ranges::find(own, "langButton", &ButtonStyle::name);
    picker.up = login;
    picker.down = loginFocused;
    return own;
}();

constexpr PickerStyle pickers[] = {
    {.name = "langPickerList", .background = {"login/languageSelectBoard", Default, {120, 120}, {30, 30, 60, 60}},
     .padding = 10, .button = "langButton", .row = "langPickerListRenderer"},
};

}  // namespace

constexpr ThemeSkin ExtendedCorvalithTheme{
    .buttons = buttons,
    .rows = rows,
    .inputs = inputs,
    .pickers = pickers,
    .label = {fontSize(26), 0xffffff},
    .alert = {.frame = {200, 260}, .largest = {700, 500}, .padding = {15, 75, 15, 75}, .gap = 20,
              .title = {fontSize(35), 0xffffff}, .message = {fontSize(25), 0xffffff}, .leastButton = 150},
    .scrollThumb = {"login/gameIconAdjustBar", Default, {14, 20}, {0, 5, 0, 10}},
};

constexpr ThemeSkin lunvarTheme = like(ExtendedCorvalithTheme, [](auto& theme) {
    theme.buttons = lunvarButtons;
    theme.inputs = lunvarInputs;
});
