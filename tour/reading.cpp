#include "tour/reading.h"

#include "client/widget/game_header.h"
#include "engine/text/Text.h"

#include <stdexcept>

const Node* labelled(const World& world, std::string_view words) {
    return world.find([&](Node& node) {
        const auto* text = dynamic_cast<const Text*>(&node);
        return text && text->text() == words && inSight(node, middleOf(node));
    });
}

Money balanceInHeader(const World& world) {
    const auto* header = world.find<game_header>();
    if (!header) throw std::runtime_error("the header is gone");
    for (const auto& part : header->children())
        if (const auto* words = dynamic_cast<const Text*>(part.get())) {  // the number of players comes after it
            const Money amount = words->text().starts_with('-') ? -amountIn(words->text()) : amountIn(words->text());
            if (words->text() == world.written(amount)) return amount;
            throw std::runtime_error("the header tells a balance of " + words->text());
        }
    throw std::runtime_error("the header tells no balance");
}
