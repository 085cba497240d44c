/*
 * Makes the lottery's controls from `Style` records and an area. `putButton`, `putToggle` and
 * `putTick` share `putStyled`, which adds the control to its parent, styles it, and shrinks the
 * label to the room that is left. `Cell` is a picture with a text above it, for tables.
 * `stylePicker` styles a drop-down list together with its rows and its button.
 */
#include "client/screens/fourd/controls.h"

#include "client/assets.h"
#include "client/widget/theme.h"

#include <algorithm>

namespace fourd {

namespace {

// Leaves 6 units free at each side: an area 100 wide gives the text 88.
Caption captionOf(const Style& style, const Area& at) {
    constexpr double edge = 6;
    return {.at = {edge, 0, at.width - 2 * edge, at.height},
            .size = fontSize(style.size),
            .colour = style.colour,
            .side = style.side,
            .font = font};
}

TextStyle lettersOf(const Style& style) {
    TextStyle letters = styleOf(captionOf(style, {}));
    if (style.colour == 0xffffff) letters.shadow = {.alpha = 0.55, .y = 1.5};
    return letters;
}

Skin downOf(const Style& style) { return skinOf({style.down, Media::FourD, style.up.size, style.up.slice}); }

Padding paddingOf(const Style& style) {
    const auto [top, right, bottom, left] = style.padding;
    return {top, right, bottom, left};
}

void applyStyle(Button& button, const Style& style) {
    Button::Look& look = button.look();
    look.up = skinOf(style.up);
    // A toggle that is on looks like a pressed button.
    look.down = look.selected = downOf(style);
    look.label = lettersOf(style);
    if (style.colour == 0xffffff) look.label.edge = letterEdge(style.size);
    look.padding = paddingOf(style);
    look.leastTouch = {44, 44};
}

// `taken` is the width that an icon uses beside the label. The style must be applied before the
// label is shrunk, since `applyStyle` sets the letters anew and also the padding that the room
// depends on.
template <class Kind>
Kind& putStyled(Node& into, std::unique_ptr<Kind> made, const Style& style, const Area& at, double taken = 0) {
    constexpr double edge = 16;
    Kind& button = into.add(std::move(made));
    applyStyle(button, style);
    button.size(at.width, at.height);
    button.at(at.x, at.y);
    // A width of 120, an icon of 24 and a padding of 10 across leave 120 - 24 - 16 = 80.
    const double room = at.width - taken - std::max(edge, button.look().padding.across());
    shrinkToWidth(button.look().label, button.label(), room);
    button.tapped.connect(button.scope(), clickSound);
    return button;
}

// A tick box, whose icon shows whether it is ticked, empty or disabled.
class Tick : public ToggleButton {
public:
    using ToggleButton::ToggleButton;

private:
    void layOut() override {
        // Disabled counts before ticked, so a disabled box shows the same picture either way.
        const Picture* wanted = !enabled() ? &tickBoxX : selected() ? &tick : &tickBox;
        // Sets the icon only when the picture changes, and before the base class lays out the
        // button.
        if (std::exchange(shown, wanted) != wanted) icon(texture(*wanted));
        ToggleButton::layOut();
    }

    const Picture* shown = nullptr;
};

class PlainRow : public Picker::ItemRow {
    void show(const std::shared_ptr<Picker::Item>& item) override { label(item->text); }
};

}  // namespace

std::string translate(std::string_view key) {
    constexpr std::string_view order[] = {"zh-cn", "eng", "id", "vi", "th"};
    return wordOfPack(assets.fourD_AssetsManager, words, key, order);
}

// Members are initialised in the order of their declaration, so `back` is added before `words` and
// lies beneath it.
Cell::Cell(const Style& style, const Area& area, std::string_view text)
    : caption(captionOf(style, area)),
      back(put(*this, style.up, {0, 0, area.width, area.height})),
      words(put(*this, caption, "")) {
    at(area.x, area.y);
    touchable(false);
    show(text);
}

void Cell::show(std::string_view text) { showFitted(words, caption, text); }

void Cell::setBackground(std::uint32_t colour, double opacity) {
    // The opacity below also applies when `unfilled` keeps the picture of the style.
    if (colour != unfilled) applySkin(back, plainSkin(colour), {0, 0, back.width(), back.height()});
    back.alpha(opacity);
}

void Cell::putTextsOnTop(Node& table) {
    // The count is taken first, since the loop adds the texts to the same list.
    for (std::size_t i = 0, count = table.children().size(); i < count; ++i) {
        auto* cell = dynamic_cast<Cell*>(table.children()[i].get());
        if (!cell) continue;
        // From the cell's coordinates to the table's: a cell at 100 with its text at 6 puts the
        // text at 106.
        cell->words.at(cell->x() + cell->words.x(), cell->y() + cell->words.y());
        // Outside its cell the text is no longer covered by the cell's own `touchable(false)`.
        cell->words.touchable(false);
        // The table now owns the text, while the cell still refers to it.
        table.add(cell->words.take());
    }
}

Button& putButton(Node& into, const Style& style, std::string label, const Area& at, Fn tapped) {
    Button& button = putStyled(into, unthemed<Button>(std::move(label)), style, at);
    button.tapped.connect(button.scope(), std::move(tapped));
    return button;
}

ToggleButton& putToggle(Node& into, const Style& style, std::string label, const Area& at) {
    return putStyled(into, unthemed<ToggleButton>(std::move(label)), style, at);
}

ToggleButton& putTick(Node& into, const Style& style, std::string label, const Area& at) {
    // Asked here because the next line moves the label away.
    const bool labelled = !label.empty();
    Tick& box = putStyled(into, unthemed<Tick>(std::move(label)), style, at, tick.size.width);
    box.look().gap = labelled ? 2 : 0;
    return box;
}

TextInput& putInput(Node& into, const Style& style, const Area& at) {
    TextInput& input = into.add(unthemed<TextInput>());
    TextInput::Look& look = input.look();
    look.up = skinOf(style.up);
    look.focused = downOf(style);
    look.text = look.prompt = lettersOf(style);
    look.text.down = look.prompt.down = Align::start;
    look.caret = style.colour;
    look.padding = paddingOf(style);
    input.size(at.width, at.height);
    input.at(at.x, at.y);
    return input;
}

void styleQuestion(Alert& question, int buttons) {
    question.validate();  // the application's theme is applied before this style
    question.look().background = skinOf(questionBoard);
    for (int i = 0; i < buttons; ++i) applyStyle(question.button(i), style::btn1);
}

void putEmblem(Node& into, const std::string& brand, const Area& at) {
    if (const std::string key = "brand/" + brand; assets.fourD_AssetsManager.has(key))
        put(into, Picture{key, Media::FourD}, at);
}

void stylePicker(Picker& picker, const Area& at, bool showIcon) {
    constexpr double rowHeight = 44;
    picker.themed(false);
    picker.size(at.width, at.height);
    picker.at(at.x, at.y);
    Picker::Look& look = picker.look();
    look.opens = Picker::Opens::upwards;
    look.list = {.background = skinOf(packageBg), .thumb = skinOf(scrollBar), .padding = Padding::all(4)};
    look.list.background.size = {1, 1};
    // 7 * 44 + 8 = 316: seven rows and the padding of 4 above and below.
    look.largestList.height = 7 * rowHeight + 8;  // as high as whole rows
    picker.makeRowsWith([] {
        auto row = unthemed<PlainRow>();
        applyStyle(*row, style::pickerRow);
        row->leastSize({0, rowHeight});
        return row;
    });
    picker.opened.connect(picker.scope(), [&picker] {
        // Climbs from the chosen row through all its parents, so the list's scroller is found
        // wherever it lies above the row. Without a row the loop ends at once.
        for (Node* around = picker.row(picker.selected()); around; around = around->parent())
            if (auto* list = dynamic_cast<Scroller*>(around)) list->bar(Scroller::Bar::always);
    });

    Button& button = picker.button();
    button.themed(false);
    applyStyle(button, showIcon ? style::btn2 : style::pickerBtn);
    // Must follow `applyStyle`, which sets the style's padding.
    button.look().padding = {};
    button.tapped.connect(picker.scope(), clickSound);
    if (!showIcon) return;
    button.look().icon = Button::Side::right;
    button.look().gap = 5;
    button.icon(texture(arrow));
    picker.opened.connect(picker.scope(), [&button] { button.icon(texture(arrowDown)); });
    picker.closed.connect(picker.scope(), [&button] { button.icon(texture(arrow)); });
}

}  // namespace fourd
