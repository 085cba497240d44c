/*
 * Shows a skin, a label and an icon, and turns touches into taps. Touching, hovering and selecting
 * set flags and ask for a layout where it matters; layOut() then derives skin, label colour and
 * scale from the flags. measure() and layOut() share labelIn() and joined(), so that the size
 * asked for and the places of the parts follow the same rules.
 */
#include "engine/ui/Button.h"

#include "engine/ui/Layout.h"
#include "engine/ui/Theme.h"

namespace {

bool beside(Button::Side side) { return side == Button::Side::left || side == Button::Side::right; }

Size sizeOf(const Node* node) { return node ? Size{node->width(), node->height()} : Size{}; }

}  // namespace

Button::Button(std::string label)
    : label_(std::move(label)), body(make<Node>()), skin(body.make<Image>()), text(body.make<Text>()) {
    body.touchable(false);  // so that a touch on any part counts as a touch of the button
}

Button::Look& Button::look() {
    labelSize.forget();
    askLayOut();
    return look_;
}

void Button::label(std::string label) {
    if (label == label_) return;
    label_ = std::move(label);
    labelSize.forget();
    askLayOut();
}

// An empty texture ends up as null, and so removes the icon.
void Button::icon(Texture picture) { icon(picture ? std::make_unique<Image>(std::move(picture)) : nullptr); }

void Button::icon(std::unique_ptr<Node> icon) {
    // The old icon goes even if nothing replaces it, so the button holds at most one.
    if (icon_) icon_->dispose();
    icon_ = icon ? &body.add(std::move(icon)) : nullptr;
    askLayOut();
}

void Button::selected(bool selected) {
    if (selected == selected_) return;
    selected_ = selected;
    askLayOut();
}

// Each later call overrides the earlier ones, but only with a skin that exists. A selected button
// that is disabled shows `selectedDisabled`, or else `disabled`, or else `selected`.
const Skin& Button::skinNow() const {
    const Skin* skin = &look_.up;
    const auto prefer = [&](bool now, const Skin& other) {
        if (now && other) skin = &other;
    };
    prefer(hovered_, look_.hover);
    prefer(pressed_, look_.down);
    prefer(selected_, look_.selected);
    prefer(!enabled(), look_.disabled);
    prefer(!enabled() && selected_, look_.selectedDisabled);
    return *skin;
}

// Unlike in skinNow(), pressed comes before selected here. A state without its own colour falls
// back to the normal one, not to that of another state.
Colour Button::labelColour() const {
    if (!enabled()) return look_.labelColourDisabled.value_or(look_.label.colour);
    if (pressed_) return look_.labelColourPressed.value_or(look_.label.colour);
    return selected_ ? look_.labelColourSelected.value_or(look_.label.colour) : look_.label.colour;
}

Size Button::labelIn(double width) const {
    // A width below 0 means that none was set, so there is nothing to wrap at.
    const bool wraps = look_.label.wrap && width >= 0;
    return wraps ? labelSize.within(width, label_, look_.label) : labelSize.of(label_, look_.label);
}

// The size of label and icon together, with the gap between them if there are both.
Size Button::joined(Size label, Size icon) const {
    const double gap = label == Size{} || icon == Size{} ? 0 : look_.gap;
    if (beside(look_.icon)) return {label.width + gap + icon.width, std::max(label.height, icon.height)};
    return {std::max(label.width, icon.width), label.height + gap + icon.height};
}

// The width that remains for the label in a button of this width.
double Button::labelRoom(double width) const {
    const double icon = icon_ && beside(look_.icon) ? icon_->width() + look_.gap : 0;
    // With a width of 200, 40 of padding, an icon of 30 and a gap of 10, the label gets 120. The
    // result mustn't fall below 0, which labelIn() would take for a width that isn't set.
    return std::max(0., width - look_.padding.across() - icon - look_.labelOffset);
}

Size Button::measure(Size given) const {
    const Size label = labelIn(given.width < 0 ? -1 : labelRoom(given.width));
    // The natural size is that of the `up` skin in every state, so a change of skin doesn't resize
    // the button.
    const Size needs = joined(label, sizeOf(icon_)), natural = look_.up.natural();
    return {std::max(natural.width, needs.width + look_.padding.across() + look_.labelOffset),
            std::max(natural.height, needs.height + look_.padding.down())};
}

void Button::layOut() {
    const Size size = box();
    // Pivot and position are both the middle, so the body grows and shrinks around it while the
    // box stays as it is.
    body.pivot(size.width / 2, size.height / 2);
    body.at(size.width / 2, size.height / 2);
    body.scale(pressed_ ? look_.pressedScale : hovered_ ? look_.hoveredScale : 1);
    applySkin(skin, skinNow(), {0, 0, size.width, size.height});

    const Size icon = sizeOf(icon_), label = labelIn(labelRoom(size.width));
    Size all = joined(label, icon);
    const Size room{size.width - look_.padding.across() - look_.labelOffset, size.height - look_.padding.down()};
    // Stretching the joined size to the whole room is enough to push the two parts apart, since
    // at() puts them at its opposite ends.
    if (look_.spread) (beside(look_.icon) ? all.width : all.height) = beside(look_.icon) ? room.width : room.height;
    const double left = look_.padding.left + look_.labelOffset + aligned(look_.alignAcross, room.width, all.width);
    const double top = look_.padding.top + aligned(look_.alignDown, room.height, all.height);

    // Places a part at the start or end of the joined area in one direction, and aligns it in the
    // other. If the area begins at 20 and is 100 wide, a last part of 60 begins at 20 + 100 - 60 =
    // 60.
    const auto at = [&](Size part, bool first) -> Point {
        const double right = left + all.width - part.width, bottom = top + all.height - part.height;
        if (beside(look_.icon)) return {first ? left : right, top + aligned(look_.alignDown, all.height, part.height)};
        return {left + aligned(look_.alignAcross, all.width, part.width), first ? top : bottom};
    };
    const bool iconFirst = look_.icon == Side::left || look_.icon == Side::top;
    if (icon_) icon_->at(at(icon, iconFirst).x, at(icon, iconFirst).y);
    TextStyle style = look_.label;
    style.colour = labelColour();
    text.style(style);
    text.text(label_);
    text.box(Text::Box::fixed, label);
    text.at(at(label, !iconFirst).x, at(label, !iconFirst).y);
}

void Button::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        // The button follows one finger at a time, and -1 means none. Other fingers are ignored
        // until this one is lifted or cancelled.
        if (touch.phase == Touch::began && finger < 0 && isOwn(touch)) finger = touch.id;
        if (touch.id != finger) continue;
        const bool ends = touch.phase == Touch::ended || touch.phase == Touch::cancelled;
        const bool counts = look_.mayEndOutside || contains(touch);
        // Sliding off releases the button and sliding back presses it again, unless touches may
        // end outside.
        press(!ends && counts);
        // The finger is given up before tap(), so that handlers find the button released and ready
        // for the next touch. A cancelled touch comes this far, but doesn't tap.
        if (ends) finger = -1;
        if (touch.phase == Touch::ended && counts) tap();
    }
}

void Button::press(bool pressed) {
    if (pressed == pressed_) return;
    pressed_ = pressed;
    askLayOut();
}

void Button::hovered(bool hovered) {
    hovered_ = hovered;
    // A button that doesn't show hovering is spared the layout.
    if (look_.hover || look_.hoveredScale != 1) askLayOut();
}

void Button::usePlainLook() {
    if (look_.up) return;
    look_.up = plainSkin(0x3d6ea8, 10);
    look_.hover = plainSkin(0x4a80bf, 10);
    look_.down = plainSkin(0x2c5080, 10);
    look_.disabled = plainSkin(0x4a4f57, 10);
    look_.selected = plainSkin(0xc9873a, 10);
    look_.labelColourDisabled = 0x8d939c;
    // Padding that was set before is kept, and the gap below is only ever raised.
    if (look_.padding == Padding{}) look_.padding = Padding::sides(metrics::smallGutter, metrics::gutter);
    look_.gap = std::max(look_.gap, metrics::smallGutter);
    look_.leastTouch = {metrics::grid, metrics::grid};
    leastSize({metrics::control, metrics::control});
}

void ToggleButton::selected(bool selected) {
    // Without this check, `changed` would also fire when the state stays the same.
    if (selected == this->selected()) return;
    Button::selected(selected);
    changed(selected);
}

void ToggleButton::tap() {
    // The state changes first: handlers of `changed` run before those of `tapped`, and the latter
    // already see the new state.
    selected(!selected());
    Button::tap();
}
