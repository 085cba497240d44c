/*
 * Keeps one card node per name, in the same order, and toggles the cards that a finger crosses.
 * show() builds the nodes, and place() puts them where leftOf() and `raised` say. While a finger
 * is down, touched() shades the cards that crossedBy() finds, and when it lifts, it toggles them.
 */
#include "client/widget/multiplayer/Hand.h"

#include "engine/display/fingertip.h"

#include <algorithm>

namespace multiplayer {

void Hand::show(std::vector<std::string> wanted) {
    if (wanted == names) return;
    std::map<std::string, double> before;
    // leftOf() depends on the number of names, so the old places are noted before `names` changes.
    for (std::size_t i = 0; i < names.size(); ++i) before[names[i]] = leftOf(i);
    names = std::move(wanted);
    fingers.clear();
    std::erase_if(raised, [this](const std::string& name) { return std::ranges::count(names, name) == 0; });
    clear();
    for (const std::string& name : names)
        put(*this, Picture{cardPicture(name), Media::Game},
            {0, 0, cardBack.width * layout.scale, cardBack.height * layout.scale})
            .touchable(true);
    place();
    if (!before.empty()) settleFrom(before);
}

// Moves the cards to their places. Those that were in the row before close up or make room, and new ones drop into the
// gaps.
void Hand::settleFrom(const std::map<std::string, double>& lefts) {
    for (std::size_t i = 0; i < names.size(); ++i) {
        Node& card = *children()[i];
        const auto known = lefts.find(names[i]);
        if (known != lefts.end()) {
            // The goal is read from the card, which place() has just put there, before the card
            // jumps back to its old place. New cards wait 0.45 s, until this glide of 0.4 s is
            // over.
            card.scope().clock().tween(card, 0.4, {{Property::x, card.x()}});
            card.x(known->second);
        } else {
            card.scope().clock().tween(card, 0.2, {{Property::y, card.y()}}, {.delay = 0.45});
            card.y(card.y() - 106);
        }
    }
}

void Hand::deal(Spot from) {
    place();
    for (double delay = 0; const auto& card : children()) flyIn(*card, from, delay += 0.06);
}

std::vector<std::string> Hand::selected() const {
    std::vector<std::string> chosen;
    std::ranges::copy_if(names, std::back_inserter(chosen),
                         [this](const std::string& name) { return raised.contains(name); });
    return chosen;
}

void Hand::select(const std::vector<std::string>& chosen) {
    raised = {chosen.begin(), chosen.end()};
    place();
}

// ---- places

double Hand::leftOf(std::size_t card) const {
    // The cards move closer together when the row would be too wide. With a width of 600 and cards
    // 100 wide, 3 cards keep a pitch of 50, but 13 get 500 / 12, about 41.7. The minimum of one
    // gap avoids a division by 0 for a single card.
    const double width = cardBack.width * layout.scale, gaps = std::max(1., double(names.size()) - 1);
    const double pitch = std::min(layout.pitch, (layout.width - width) / gaps);
    return layout.top.x - (pitch * double(names.size() - 1) + width) / 2 + pitch * double(card);
}

std::size_t Hand::cardAt(double x) const {
    std::size_t card = 0;
    while (card + 1 < names.size() && x >= leftOf(card + 1)) ++card;
    return card;
}

Point Hand::spotOf(const std::string& name) const {
    const auto card = std::size_t(std::ranges::find(names, name) - names.begin());
    return toStage({leftOf(card) + 10, layout.top.y + cardBack.height * layout.scale / 3});
}

void Hand::place(const std::vector<std::size_t>& shaded) {
    for (std::size_t i = 0; i < names.size(); ++i) {
        Node& card = *children()[i];
        // A glide that is still under way would carry the card off again.
        card.scope().clock().purgeTweens(card);
        card.alpha(1);
        card.at(leftOf(i), layout.top.y - (raised.contains(names[i]) ? layout.rise : 0));
        card.tone({.brightness = std::ranges::count(shaded, i) > 0 ? -0.25f : 0.f});
    }
}

// ---- fingers

std::vector<std::size_t> Hand::crossedBy(const Touch& touch) const {
    const Point from = toOwn(touch.begin), to = toOwn(placeMeant(touch));
    // `bottom` is the foot of a raised card. A touch wholly above `top` can reach only raised
    // cards, and one wholly below `bottom` only cards that are down.
    const double top = layout.top.y, bottom = top + cardBack.height * layout.scale - layout.rise;
    const bool above = std::max(from.y, to.y) < top;
    const bool below = std::min(from.y, to.y) > bottom;
    std::vector<std::size_t> crossed;
    const auto acts = [&](std::size_t card) { return raised.contains(names[card]) ? !below : !above; };
    // Each card covers a part of those before it. But if only one of two neighbours is raised, the top of the raised
    // one and the foot of the other can be touched, too.
    const auto touchedAt = [&](double x) {
        const std::size_t nearest = cardAt(x);
        // Goes back from the uppermost card at x to one that acts. If 3H is raised and the finger
        // is above the row, 60 from the left edge of 3H, then 4H is nearest but down, so 3H is
        // taken.
        for (std::size_t card = nearest + 1; card-- > 0 && x < leftOf(card) + cardBack.width * layout.scale;)
            if (acts(card)) return card;
        return nearest;
    };
    const auto [first, last] = std::minmax({touchedAt(from.x), touchedAt(to.x)});
    for (std::size_t card = first; card <= last; ++card)
        if (acts(card)) crossed.push_back(card);
    return crossed;
}

void Hand::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        if (touch.phase == Touch::began && !names.empty()) fingers.insert(touch.id);
        if (!fingers.contains(touch.id)) continue;
        if (touch.phase == Touch::began || touch.phase == Touch::moved) {
            place(crossedBy(touch));
            continue;
        }
        fingers.erase(touch.id);
        // crossedBy() runs once, before the first toggle, so the changes to `raised` don't affect
        // which cards follow. A cancelled touch toggles none.
        if (touch.phase == Touch::ended)
            for (const std::size_t card : crossedBy(touch))
                if (!raised.erase(names[card])) raised.insert(names[card]);
        place();
        changed();
    }
}

}  // namespace multiplayer
