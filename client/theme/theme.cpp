/*
 * Turns a skin's record into a theme: for each kind of control it registers functions that copy
 * fonts, sizes and pictures from the record into the control's look. `makeTheme` registers them,
 * through `add` for the named styles, and the overloads of `apply` do the copying when a control
 * is styled. The functions keep references into the record, so it must outlive the theme.
 */
#include "client/theme/theme.h"

#include "client/global.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/device/Device.h"
#include "engine/text/Utf8.h"
#include "engine/ui/Alert.h"
#include "engine/ui/Label.h"
#include "engine/ui/List.h"
#include "engine/ui/Picker.h"
#include "engine/ui/TextInput.h"

#include <algorithm>

namespace {

const std::string alertButton = "alertButton";

// Fonts and sizes are taken when a control is styled, so what is made after a change of language follows it.
TextStyle textStyle(const TextLook& look) {
    return {.font = look.font.empty() ? global.FONT_NAME : std::string(look.font),
            .size = double(look.size.in(global.lang)),
            .colour = look.colour,
            .across = Align::centre,
            .down = Align::centre};
}

Padding padding(const Margins& m) { return {m.top, m.right, m.bottom, m.left}; }
Size size(const Extent& e) { return {e.width, e.height}; }

// Pictures that the style leaves out keep what the look already has.
void apply(const ButtonStyle& style, Button& button) {
    auto& look = button.look();
    if (style.up) look.up = skinOf(style.up);
    if (style.down) look.down = skinOf(style.down);
    if (style.selected) look.selected = skinOf(style.selected);
    // This must follow the line for `down`, whose picture it copies.
    if (style.dimmed) look.disabled = look.down;
    look.label = textStyle(style.label);
    look.padding = padding(style.padding);
    look.gap = style.gap;
    look.leastTouch = size(style.leastTouch);
    if (style.iconLeft) look.alignAcross = Align::start;
    button.leastSize(size(style.least));
}

void apply(const InputStyle& style, TextInput& input) {
    auto& look = input.look();
    look.up = skinOf(style.up);
    look.focused = skinOf(style.focused);
    look.text = textStyle(style.text);
    look.prompt = textStyle(style.prompt);
    look.padding = padding(style.padding);
    look.leastTouch = size(style.leastTouch);
    input.leastSize(size(style.least));
}

void apply(const PickerStyle& style, Picker& picker) {
    auto& look = picker.look();
    look.opens = device::tablet() ? Picker::Opens::callout : Picker::Opens::upwards;
    look.list.background = skinOf(style.background);
    look.list.padding = Padding::all(style.padding);
    look.button = style.button;
    look.row = style.row;
}

// Counts characters, not bytes: `takeCharacter` cuts one off the front of the view each time, so
// "Đăng" gives 4 although it takes 6 bytes in UTF-8.
int charactersIn(std::string_view text) {
    int count = 0;
    for (; !text.empty(); ++count) takeCharacter(text);
    return count;
}

void apply(const AlertStyle& style, Alert& alert) {
    // A message this long breaks into lines; a shorter one stays on its own.
    const int wrapsFrom = global.lang == "zh-cn" ? 23 : global.lang == "vi" ? 53 : 46;

    auto& look = alert.look();
    look.background = skinOf(popUpFrame());
    // Set after the skin, which would otherwise overwrite the size.
    look.background.size = size(style.frame);
    look.title = textStyle(style.title);
    look.message = textStyle(style.message);
    // In English, for example, 46 characters wrap and 45 do not.
    look.message.wrap = charactersIn(alert.words().message) >= wrapsFrom;
    look.padding = padding(style.padding);
    look.gap = style.gap;
    look.largest = size(style.largest);
    // Names the button style that `makeTheme` registers for alerts alone.
    look.button = alertButton;
}

// The caller names `Kind`, and the type of the style then picks the overload of `apply`. The
// function holds a reference to the record's own element, not a copy.
template <class Kind, class Styles>
void add(Theme& theme, const Styles& styles) {
    for (const auto& style : styles)
        theme.style<Kind>(std::string(style.name), [&style](Kind& control) { apply(style, control); });
}

}  // namespace

std::unique_ptr<Theme> makeTheme(const ThemeSkin& skin) {
    auto theme = std::make_unique<Theme>();
    add<Button>(*theme, skin.buttons);
    add<ToggleButton>(*theme, skin.buttons);
    add<ListRow>(*theme, skin.rows);
    add<TextInput>(*theme, skin.inputs);
    add<Picker>(*theme, skin.pickers);
    theme->style<Label>([&skin](Label& label) { label.look().text = textStyle(skin.label); });
    const auto thumb = [&skin](Scroller& scroller) {
        scroller.look().thumb = skinOf(skin.scrollThumb);
        scroller.look().leastThumb = 100;
    };
    theme->style<Scroller>(thumb);
    theme->style<ListBase>(thumb);
    // Every record must contain this style, as the result of the search is used at once.
    const auto& plain = *std::ranges::find(skin.buttons, "", &ButtonStyle::name);
    theme->style<Button>(alertButton, [&skin, &plain](Button& button) {
        apply(plain, button);
        // Comes after `apply`, which has set the plain button's least size: the alert's own width
        // replaces that one, and the height stays.
        button.leastSize({skin.alert.leastButton, plain.least.height});
    });
    theme->style<Alert>([&skin](Alert& alert) { apply(skin.alert, alert); });
    return theme;
}
