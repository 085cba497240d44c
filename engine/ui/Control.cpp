/*
 * Handles the styling, the box and the touch area that controls share. validate() styles a control
 * once, lets it create further parts, and then lays it out; later changes of names or theming
 * reset the look and style it afresh. Sizes are kept in the control's own units, before scaling.
 */
#include "engine/ui/Control.h"

#include "engine/ui/Theme.h"

#include <cmath>

void Control::addStyleName(std::string name) {
    // A name that is added again moves to the end, so its style is applied last.
    std::erase(names, name);
    names.push_back(std::move(name));
    renewLook();
}

void Control::themed(bool themed) {
    if (std::exchange(themed_, themed) != themed) renewLook();
}

// Resets the look before applying styles, so that nothing of the old style remains.
void Control::renewLook() {
    // Before the first styling there is nothing to renew: validate() will use the names gathered
    // until then.
    if (!styled) return;
    // A plain look may have set a least size, which resetLook() doesn't cover.
    least = {};
    resetLook();
    applyStyles();
}

void Control::applyStyles() {
    if (themed_ && !Theme::apply(*this, kind())) usePlainLook();
}

void Control::validate() {
    // The flag is set before styling, so a nested call can't style or compose again.
    if (!std::exchange(styled, true)) {
        applyStyles();
        compose();
    }
    layOut();
}

void Control::restyle() {
    if (styled) applyStyles();
    validate();
}

void Control::build() { validate(); }

void Control::enabled(bool enabled) {
    if (enabled == enabled_) return;
    enabled_ = enabled;
    touchable(enabled);
    askLayOut();
}

Size Control::box() const {
    if (set.width >= 0 && set.height >= 0) return set;
    const Size needs = measure(set);
    const auto side = [](double wanted, double needed, double atLeast) {
        // A side that was set wins even over the least size.
        return wanted >= 0 ? wanted : std::max(atLeast, needed);
    };
    return {side(set.width, needs.width, least.width), side(set.height, needs.height, least.height)};
}

double Control::width() const { return box().width * std::abs(scaleX()); }
double Control::height() const { return box().height * std::abs(scaleY()); }

void Control::width(double width) {
    // At scale 2, a width of 100 is kept as 50. A scale of 0 would divide by zero, so it gives 0.
    set.width = scaleX() == 0 ? 0 : width / std::abs(scaleX());
    askLayOut();
}

void Control::height(double height) {
    set.height = scaleY() == 0 ? 0 : height / std::abs(scaleY());
    askLayOut();
}

void Control::autoSize() {
    set = {-1, -1};
    askLayOut();
}

void Control::leastSize(Size size) {
    least = size;
    askLayOut();
}

Rect Control::contents() const {
    const Size size = box();
    return {0, 0, size.width, size.height};
}

Rect Control::touchArea() const {
    const Size size = box(), touch = leastTouch();
    const double width = std::max(size.width, touch.width), height = std::max(size.height, touch.height);
    // The larger area is centred on the box: 60 over a width of 40 begins at -10.
    return {(size.width - width) / 2, (size.height - height) / 2, width, height};
}

bool Control::isOwn(const Touch& touch) const {
    // Climbs from the touched node to the nearest control. An inner control stops the search, and
    // so keeps its touches to itself.
    const Node* node = &touch.target;
    while (node && node != this && !dynamic_cast<const Control*>(node)) node = node->parent();
    return node == this;
}

bool Control::contains(const Touch& touch) const { return touchArea().contains(toOwn(touch.at)); }
