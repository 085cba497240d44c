/*
 * Builds the bar from its spec and keeps its amounts, labels and button states up to date. The
 * constructor puts the two fields first, then makes a node for each button and files it under its
 * act, where set(), chip() and button() find it. Buttons with and without a picture share the same
 * wiring and styling. The spec is kept by reference and the filed entries point into it, so it
 * must outlive the bar.
 */
#include "client/widget/board/BoardBar.h"

#include "client/global.h"
#include "client/widget/board/parts.h"
#include "engine/ui/Button.h"

namespace boards {

namespace {

constexpr double labelMargin = 16;  // the button's rim and some space

Text* putField(Node& into, const AmountField& field) {
    put(into, field.frame);
    shrinkToBox(put(into, field.caption));
    return &put(into, field.amount);
}

// A caption without a width means that the label gets the button's own area less the margins: a
// button 120 wide leaves 120 - 2 * 16 = 88 for the words, starting at 16.
Caption labelOf(const BoardButton& button, FontSize size) {
    if (button.caption.at.width > 0) return button.caption;
    const Area room{labelMargin, 0, button.at.width - 2 * labelMargin, button.at.height - 4};
    return {.at = room, .size = size, .side = Side::Centre, .outlined = !button.picture.key.empty()};
}

// Writes the label on a button. The button's size is fixed, so a long label gets smaller.
void writeOn(Node& node, const BoardButton& spec, FontSize size, const std::string& words) {
    const Caption caption = labelOf(spec, size);
    // A picture button has a separate text for its words, while a plain button draws them by its
    // style, so there the style's size is changed.
    if (const auto* pictures = dynamic_cast<PictureButton*>(&node))
        return showFitted(*pictures->textField, caption, words);
    auto& button = static_cast<Button&>(node);
    button.label(words);
    TextStyle& style = button.look().label;
    // Starts from the full size again, or a short label after a long one would stay small.
    style.size = size.in(global.lang);
    shrinkToWidth(style, words, caption.at.width);
}

}  // namespace

BoardBar::BoardBar(const BarSpec& spec) : spec(spec) {
    put(*this, spec.ground).touchable(true);
    winText = putField(*this, spec.win);
    totalText = putField(*this, spec.total);
    for (const BoardButton& button : spec.buttons) {
        // The button must be filed before set() is called, which ignores an act that it can't
        // find.
        buttons[button.act] = {&button, &putButton(button)};
        set(button.act, {.shown = button.act == ButtonAct::chip});
    }
    win(0);
    total(0);
}

Node& BoardBar::putButton(const BoardButton& wanted) {
    const auto wired = [&](auto& button) -> Node& {
        button.tapped.connect(scope(), [this, &wanted] {
            tapped(wanted.act);  // sent before the click is played, since the game may stop all sounds
            wanted.sound.empty() ? clickSound() : playEffect(wanted.sound);
        });
        button.at(wanted.at.x, wanted.at.y);
        applyStyle(button, wanted, wanted.style);
        return button;
    };
    if (!wanted.picture.key.empty()) {
        const std::string down = wanted.picture.pressed();
        auto& button = put(*this, TouchPictures{{wanted.picture.key, Media::Game}, down});
        button.children().front()->size(wanted.at.width, wanted.at.height);
        // The text must exist before wired() runs, since that writes the label into it.
        button.textField = &put(button, labelOf(wanted, spec.labels));
        return wired(button);
    }
    auto& button = make<Button>();
    button.look().mayEndOutside = true;
    button.size(wanted.at.width, wanted.at.height);
    return wired(button);
}

void BoardBar::applyStyle(Node& node, const BoardButton& wanted, Name style) {
    if (auto* button = dynamic_cast<Button*>(&node)) {
        button->addStyleName(std::string(style));
        button->validate();
        button->look().padding = {.bottom = 3};  // leaves room for the shadow in the button's picture
        button->look().label.font = global.FONT_NAME;
        button->look().label.wrap = false;
    }
    if (!wanted.label.empty()) writeOn(node, wanted, spec.labels, langTranslate(wanted.label));
}

void BoardBar::win(Money amount) {
    showFitted(*winText, spec.win.amount, shownMoney(amount));
    winText->colour(amount > 0 ? 0xffe45c : 0xffffff);
}
void BoardBar::total(Money amount) { showFitted(*totalText, spec.total.amount, shownMoney(amount)); }

void BoardBar::chip(Money value) {
    // The bar must have a chip button: at() throws without one.
    const Made& made = buttons.at(ButtonAct::chip);
    writeOn(*made.node, *made.spec, spec.labels, shownMoney(value));
}

void BoardBar::set(ButtonAct act, State state) {
    const auto found = buttons.find(act);
    if (found == buttons.end()) return;
    auto& [wanted, node, lit] = found->second;
    // The style is applied again only when `lit` changes. A new button counts as unlit, so a first
    // call with an unlit state leaves its style alone.
    if (!wanted->litStyle.empty() && std::exchange(lit, state.lit) != state.lit)
        applyStyle(*node, *wanted, lit ? wanted->litStyle : wanted->style);
    node->visible(state.shown);
    node->touchable(state.usable);
    node->harmless(state.lit);  // a tap only switches it off
    grey(*node, !state.lit && (state.idle || !state.usable));
}

Node* BoardBar::button(ButtonAct act) const {
    const auto found = buttons.find(act);
    return found == buttons.end() ? nullptr : found->second.node;
}

}  // namespace boards
