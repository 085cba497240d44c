/*
 * Turns the records of a `ThemeSkin` into a `Theme`. `makeTheme` registers a function for each
 * style, and that function copies the record's values into a control's look when the control is
 * styled. The `apply` overloads do the copying, one for each kind of record, while `addStyles`
 * registers the named styles of a skin after those of its base. The registered functions hold
 * references into the skin, so the skin must outlive the theme.
 */
#include "client/widget/theme.h"

#include "client/global.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/device/Device.h"
#include "engine/text/Utf8.h"
#include "engine/ui/Alert.h"
#include "engine/ui/Label.h"
#include "engine/ui/List.h"
#include "engine/ui/PageIndicator.h"
#include "engine/ui/Picker.h"
#include "engine/ui/TextInput.h"

#include <algorithm>

namespace {

const std::string alertButton = "alertButton";

// Font and size depend on the language at the time when a control is styled. So a control that is made after a change
// of language has the font of the new language.
TextStyle textStyle(const TextLook& look) {
    // A size of 0 gives the edge a width of 0, which stands for letters without an outline.
    // `buttonFontSizeUpdate` reads it back that way.
    return {.font = look.font.empty() ? global.FONT_NAME : std::string(look.font),
            .size = double(look.size.in(global.lang)),
            .colour = look.colour,
            .across = alignOf(look.side),
            .down = Align::centre,
            .edge = letterEdge(look.outlined ? look.size.in(global.lang) : 0)};
}

Padding padding(const Margins& m) { return {m.top, m.right, m.bottom, m.left}; }
Size size(const Extent& e) { return {e.width, e.height}; }

// A skin that the style leaves out keeps what the look already had. The order matters: `disabled`
// takes over the `down` skin, so that must be set first, and the size is written after the `up`
// skin, which would otherwise replace it.
void apply(const ButtonStyle& style, Button& button) {
    auto& look = button.look();
    if (style.up) look.up = skinOf(style.up);
    if (style.down) look.down = skinOf(style.down);
    if (style.hover) look.hover = skinOf(style.hover);
    if (style.selected) look.selected = skinOf(style.selected);
    if (style.dimmed) look.disabled = look.down;
    if (style.up) look.up.size = size(style.size);
    look.label = textStyle(style.label);
    // `textStyle` returns a whole new style that knows nothing of wrapping, so this has to follow
    // it.
    look.label.wrap = style.wraps;
    look.labelColourPressed = style.labelColourPressed;
    look.labelColourDisabled = style.labelColourDisabled;
    look.padding = padding(style.padding);
    look.gap = style.gap;
    look.pressedScale = style.pressedScale;
    look.leastTouch = size(style.leastTouch);
    if (style.iconLeft) look.alignAcross = Align::start;
    button.leastSize(size(style.least));
    if (!style.arrow) return;
    // The three points draw a V, its tip midway between the two ends.
    button.icon(lineSkin({{0.25, 0.4}, {0.5, 0.62}, {0.75, 0.4}}, metrics::smallControl).picture);
    look.icon = Button::Side::right;
    look.spread = true;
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
    // Masking is only ever switched on here, so a style without it doesn't unmask an input that
    // was masked elsewhere.
    if (style.masked) input.masked(true);
}

void apply(const LabelStyle& style, Label& label) {
    // Replaces the whole look: whatever isn't named here returns to its default.
    label.look() = {
        .text = textStyle(style.text), .background = skinOf(style.background), .padding = padding(style.padding)};
    // A label without a background keeps its own width and height; with one, it takes the size
    // from the style.
    if (!style.background) return;
    label.width(style.size.width);
    label.height(style.size.height);
}

void apply(const PickerStyle& style, Picker& picker) {
    auto& look = picker.look();
    // Only phones open the list upwards, and only if the style asks for it. The same style on a
    // tablet opens a callout, whose least width and greatest height are set below.
    look.opens = style.upwardsOnPhones && !device::tablet() ? Picker::Opens::upwards : Picker::Opens::callout;
    if (style.upwardsOnPhones && device::tablet()) look.leastList.width = look.largestList.height = metrics::popUp;
    look.gap = style.gap;
    look.list.background = skinOf(style.background);
    if (style.upwardsOnPhones) look.list.background.size = {metrics::grid, metrics::grid};  // grows with its rows
    look.list.padding = Padding::all(style.padding);
    look.button = style.button;
    look.row = style.row;
}

void apply(const DotsStyle& style, PageIndicator& dots) {
    dots.look() = {.normal = skinOf(style.normal),
                   .selected = skinOf(style.selected),
                   .gap = style.gap,
                   .padding = Padding::all(style.padding),
                   .leastTouch = size(style.leastTouch)};
}

// Counts characters rather than bytes, since a Chinese character takes three bytes in UTF-8 and
// `size()` would make such a message seem three times as long. The loop ends because
// `takeCharacter` removes what it reads from the front of `text`.
int charactersIn(std::string_view text) {
    int count = 0;
    for (; !text.empty(); ++count) takeCharacter(text);
    return count;
}

void apply(const AlertStyle& style, Alert& alert) {
    // From this number of characters on, a message breaks into lines; a shorter one stays on a single line.
    const int wrapsFrom = global.lang == "zh-cn" ? 23 : global.lang == "vi" ? 53 : 46;

    auto& look = alert.look();
    look.background = skinOf(popUpFrame());
    look.background.size = size(style.frame);
    look.title = textStyle(style.title);
    look.message = textStyle(style.message);
    // Decided from the message that the alert has when it is styled. In Vietnamese, 52 characters
    // stay on one line and 53 wrap.
    look.message.wrap = charactersIn(alert.words().message) >= wrapsFrom;
    look.padding = padding(style.padding);
    look.gap = style.gap;
    look.largest = size(style.largest);
    // Must be the name under which `makeTheme` registers the button's style.
    look.button = alertButton;
}

// The type of `style` selects the `apply` overload. The lambda refers to the record in the skin's
// list, not to a copy, so these lists must not change while the theme is in use.
template <class Kind, class Styles>
void add(Theme& theme, const Styles& styles) {
    for (const auto& style : styles)
        theme.style<Kind>(std::string(style.name), [&style](Kind& control) { apply(style, control); });
}

// A theme's own styles replace those of its base.
void addStyles(Theme& theme, const ThemeSkin& skin) {
    // The base goes first, so that a style of the same name registered later takes its place. With
    // a chain of bases, the recursion starts at the deepest one.
    if (skin.base) addStyles(theme, *skin.base);
    add<Button>(theme, skin.buttons);
    add<ToggleButton>(theme, skin.buttons);
    add<ListRow>(theme, skin.rows);
    add<TextInput>(theme, skin.inputs);
    add<Picker>(theme, skin.pickers);
    add<Label>(theme, skin.labels);
}

// Looks for the plain button in the skin itself, then in its base, and so on. Some skin along the
// chain has to have one. The result refers to the record in that skin.
const ButtonStyle& plainButton(const ThemeSkin& skin) {
    const auto own = std::ranges::find(skin.buttons, "", &ButtonStyle::name);
    return own == skin.buttons.end() ? plainButton(*skin.base) : *own;
}

}  // namespace

// The width grows with the letters: size 40 gets an edge of 3.
TextStyle::Edge letterEdge(double size) { return {.width = 0.075 * size, .colour = 0x0c1018}; }

void buttonFontSizeUpdate(Button& button, Colour colour, int vietFontSize) {
    // The style has to be in effect before the label is changed: its outline is read below, and a
    // style applied afterwards would overwrite the new label.
    button.validate();
    auto& label = button.look().label;
    // Colour and size are new, but the outline stays if the label had one, with its width worked
    // out again for the new size.
    label = textStyle({.size = fontSize(30, vietFontSize, 2), .colour = colour, .outlined = label.edge.width > 0});
    label.wrap = true;
}

std::unique_ptr<Theme> makeTheme(const ThemeSkin& skin) {
    auto theme = std::make_unique<Theme>();
    addStyles(*theme, skin);
    theme->style<PageIndicator>([&skin](PageIndicator& dots) { apply(skin.dots, dots); });
    theme->style<Label>([&skin](Label& label) { label.look().text = textStyle(skin.label); });
    // Shared by scrollers and lists, which are registered as separate kinds.
    const auto thumb = [&skin](Scroller& scroller) {
        scroller.look().thumb = skinOf(skin.scrollThumb);
        scroller.look().leastThumb = 100;
    };
    theme->style<Scroller>(thumb);
    theme->style<ListBase>(thumb);
    // Refers to a record inside the skin, so the lambda below can still use it after this function
    // has returned.
    const auto& plain = plainButton(skin);
    theme->style<Button>(alertButton, [&skin, &plain](Button& button) {
        apply(plain, button);
        // Has to follow `apply`, which sets the plain button's own least size. The width comes
        // from the alert's record, the height stays that of the plain button.
        button.leastSize({skin.alert.leastButton, plain.least.height});
    });
    theme->style<Alert>([&skin](Alert& alert) { apply(skin.alert, alert); });
    return theme;
}
