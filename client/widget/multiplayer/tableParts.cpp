/*
 * Builds the parts that the tables share out of plain nodes, pictures and texts. Most functions
 * add a node to `into` and return it, so that the caller can move, change or remove it later.
 * Larger parts are made from smaller ones: putTag and putDialog measure words from putWords before
 * they draw the plate or ribbon, and dealCovered joins putCards, flyIn and two timers.
 */
#include "client/widget/multiplayer/tableParts.h"

#include "client/assets.h"
#include "client/global.h"
#include "engine/display/Stage.h"
#include "rules/cards/poker.h"

#include <algorithm>

namespace multiplayer {

std::string translate(std::string_view key) { return wordOfPack(assets.gameAssetsManager, tableWords, key, wordOrder); }

void playSound(std::string_view name) { assets.soundManager.playSfx(assets.gameAssetsManager, name); }

// Adds only the plus; 0 gets no sign.
std::string signedMoney(Money income) { return (income > 0 ? "+" : "") + shownMoney(income); }

std::uint32_t colourOfIncome(Money income) { return income > 0 ? 0x7dff6a : income < 0 ? 0xff8a7a : 0xffffff; }

// The box is twice as high as the letters and begins one size above `middle`, which is therefore
// its centre. Size 20 and room 190 around {132, 216} give a box at {37, 196}, 190 wide and 40
// high.
Text& putWords(Node& into, std::string_view words, Spot middle, double room, int size, std::uint32_t colour) {
    const Caption caption{.at = {middle.x - room / 2, middle.y - size, room, 2. * size},
                          .size = {size},
                          .colour = colour,
                          .side = Side::Centre,
                          .outlined = true};
    Text& text = put(into, caption, words);
    shrinkToBox(text);
    return text;
}

Node& putTag(Node& into, std::string_view words, Spot middle, std::uint32_t colour, int size) {
    constexpr double room = 420, edge = 16, usual = 21;
    auto& tag = into.make<Node>();
    tag.at(middle.x, middle.y);
    tag.touchable(false);
    Text& text = putWords(tag, words, {}, room, size, colour);
    // The plate grows with long words but is never narrower than its picture. Its height follows
    // the size of the letters: 42 instead of the usual 21 doubles it.
    const double width = std::max(tableTag.size.width, text.textBounds().width + 2 * edge),
                 height = tableTag.size.height * size / usual;
    put(tag, tableTag, {-width / 2, -height / 2, width, height});
    // The plate could only be added once the words were measured, so it covers them until they are
    // raised.
    text.raise();
    return tag;
}

Image& putCentred(Node& into, std::string_view key, Extent size, Spot middle) {
    Image& image = put(into, Picture{key, Media::Game}, {0, 0, size.width, size.height});
    // The pivot is set in the picture's own coordinates, which needn't match the size at which it
    // is shown.
    const Rect own = image.bounds(image);
    image.pivot(own.width / 2, own.height / 2);
    image.at(middle.x, middle.y);
    return image;
}

Button& putButton(Node& into, Hue hue, std::string label, const Area& at, Fn tapped) {
    const Art& art = hueButtons[std::size_t(hue)];
    auto& button = into.add(unthemed<Button>());
    Button::Look& look = button.look();
    look.up = skinOf(tablePicture(art.key, {}, buttonSlice));
    look.down = skinOf(tablePicture(art.pressed(), {}, buttonSlice));
    look.padding.bottom = 5;    // room for the shadow in the picture
    look.mayEndOutside = true;  // a tap that is lost may cost the player his turn
    // The size has to be set before relabel, which fits the letters to the button's width.
    button.size(at.width, at.height);
    relabel(button, std::move(label));
    button.at(at.x, at.y);
    button.tapped.connect(button.scope(), [] { playSound(sfx::click); });
    button.tapped.connect(button.scope(), std::move(tapped));
    return button;
}

// Starts from size 26 each time, so a short label after a long one gets its full size back. A
// button 128 wide leaves 100 for the letters.
void relabel(Button& button, std::string label) {
    constexpr double edge = 14;
    TextStyle style = styleOf({.size = {26}, .side = Side::Centre, .outlined = true});
    shrinkToWidth(style, label, button.width() - 2 * edge);
    button.look().label = style;
    button.label(std::move(label));
}

// Unlike the other buttons here, this one makes no click; a caller that wants a sound plays it in
// `tapped`.
Button& putTouchArea(Node& into, Spot middle, Extent size, Fn tapped) {
    auto& button = into.add(unthemed<Button>());
    button.look().mayEndOutside = true;  // as in `putButton`
    button.size(size.width, size.height);
    button.at(middle.x - size.width / 2, middle.y - size.height / 2);
    button.tapped.connect(button.scope(), std::move(tapped));
    return button;
}

PictureButton& putRoundButton(Node& into, const Art& art, Spot corner, Fn tapped) {
    const std::string pressed = art.pressed();
    PictureButton& button = put(into, TouchPictures{.up = {art.key, Media::Game}, .down = pressed, .at = corner});
    button.tapped.connect(button.scope(), [] { playSound(sfx::click); });
    button.tapped.connect(button.scope(), std::move(tapped));
    return button;
}

// Covers the table beneath a dialog. Many a dialog comes up by itself, when the player is about to tap something there.
struct DialogVeil : Quad {
    using Quad::Quad;
    void shown() override { stage()->shield(*this); }
};

// `into` should have its origin at the table's corner, since the veil begins there and the panel
// is centred from there. On a table of 960 by 640, a panel of 600 by 400 lies at {180, 120}.
Node& putDialog(Node& into, Extent table, Extent size, std::string_view title) {
    into.make<DialogVeil>(table.width, table.height, 0x000000).alpha(0.4);
    auto& panel = into.make<Node>();
    panel.at((table.width - size.width) / 2, (table.height - size.height) / 2);
    put(panel, tablePanel, {0, 0, size.width, size.height});
    const double middle = size.width / 2;
    const double top = -18;  // above the panel's edge, since the title's ribbon lies across it
    Text& words = putWords(panel, title, {middle, top + 25}, size.width - 140, 30);
    // The title has at most the panel's width less 140, so with 110 added the ribbon stays 30
    // narrower than the panel, unless its picture is wider.
    const double width = std::max(titleRibbon.size.width, words.textBounds().width + 110);
    put(panel, titleRibbon, {middle - width / 2, top, width, titleRibbon.size.height});
    words.raise();
    return panel;
}

rules::Cards cardsOf(const Names& names) {
    rules::Cards cards;
    for (const std::string& name : names)
        if (const auto card = rules::cardNamed(name)) cards.push_back(*card);
    return cards;
}

// The number of the kind is part of the text's key, so the order of the kinds and the keys in the
// pack must change together.
std::string nameOfHand(std::span<const rules::Card> cards) {
    return translate("hand" + std::to_string(int(rules::poker::handOf(cards).kind)));
}

Node& putCards(Node& into, const Names& names, Spot middle, double scale, double pitch) {
    auto& row = into.make<Node>();
    row.at(middle.x, middle.y);
    row.touchable(false);
    // Starts half the row's length to the left: five cards with a pitch of 32 stand at -64, -32,
    // 0, 32 and 64.
    for (double x = -pitch * double(names.size() - 1) / 2; const std::string& name : names) {
        putCentred(row, name.empty() ? std::string(cardBack.key) : cardPicture(name),
                   {cardBack.width * scale, cardBack.height * scale}, {x, 0});
        x += pitch;
    }
    return row;
}

// Call this after the node has been placed, because its present place is taken as the goal. The
// node is invisible during the delay and fully opaque at the end, whatever its alpha was before.
void flyIn(Node& node, Spot from, double delay) {
    const Spot to{node.x(), node.y()};
    node.at(from.x, from.y);
    node.alpha(0);
    node.scope().clock().tween(node, 0.25, {{Property::x, to.x}, {Property::y, to.y}, {Property::alpha, 1}},
                               {.delay = delay});
}

// Both times count from this call. The flight takes 0.25 seconds, so `openedAfter` should be later
// than `dealtAfter` by at least that much, or the row is opened in mid-air.
void dealCovered(Node& into, std::size_t cards, Spot middle, double scale, double pitch, Spot from, double dealtAfter,
                 double openedAfter, Fn open) {
    // The names are all empty, so putCards shows backs.
    Node& row = putCards(into, std::vector<std::string>(cards), middle, scale, pitch);
    flyIn(row, from, dealtAfter);
    row.scope().clock().after(dealtAfter, [] { playSound(sfx::deal); });
    row.scope().clock().after(openedAfter, [&row, open = std::move(open)] {
        playSound(sfx::play);
        // The open cards are added before the row goes, so that no gap is seen. The row is
        // disposed of last, since this callback was set on the row's own clock.
        open();
        row.dispose();
    });
}

}  // namespace multiplayer
