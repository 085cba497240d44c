#include "tour/reading.h"

#include "client/global.h"
#include "client/widget/casino/Chips.h"
#include "client/widget/game_header.h"
#include "client/widget/jackpotAnimation.h"
#include "client/widget/Score.h"
#include "engine/text/Text.h"
#include "engine/ui/Button.h"
#include "media/checkout.h"
#include "media/packs/files.h"

#include <algorithm>
#include <stdexcept>
#include <utility>

const Node* labelled(const World& world, std::string_view words) {
    return world.find([&](Node& node) {
        const auto* text = dynamic_cast<const Text*>(&node);
        return text && text->text() == words && inSight(node, middleOf(node));
    });
}

std::string errorText(std::string_view code) {
    return Json::parse(contentOf(checkout::texts() / ("errmsg_" + global.lang + ".txt"))).at(std::string(code));
}

bool showsAmount(const World& world, Money amount) {
    const Money written = amountIn(shownMoney(amount));
    return amount == 0 || world.find([&](Node& node) {
        const auto* text = dynamic_cast<Text*>(&node);
        const auto* score = dynamic_cast<Score*>(&node);
        return (text && amountIn(text->text()) == written) || (score && amountIn(score->getStrValue()) == written);
    });
}

Money balanceInHeader(const World& world) {
    const auto* header = world.find<game_header>();
    if (!header) throw std::runtime_error("the header is gone");
    for (const auto& part : header->children())
        // The first text is the balance, the next the number of players.
        if (const auto* words = dynamic_cast<const Text*>(part.get())) {
            const Money amount = words->text().starts_with('-') ? -amountIn(words->text()) : amountIn(words->text());
            if (words->text() == world.written(amount)) return amount;
            throw std::runtime_error("the header writes the balance as " + words->text());
        }
    throw std::runtime_error("the header shows no balance");
}

Money worthOf(const Node& tray, const tables::Chips& chips) {
    const auto offered = tray.children();
    Money sum = 0, latest = 0;
    const auto count = [&](const auto& self, const Node& node) -> bool {
        if (const auto* image = dynamic_cast<const Image*>(&node)) {
            const auto same = std::ranges::find_if(offered, [&](const auto& part) {
                const auto* chip = dynamic_cast<const Button*>(part.get());
                return chip && chip->look().up.picture == image->texture();
            });
            if (same == offered.end()) return false;
            sum += latest = amountIn(dynamic_cast<const Button&>(**same).label());
        }
        if (const auto* value = dynamic_cast<const Text*>(&node); value && amountIn(value->text()) != latest)
            throw std::runtime_error("a chip of " + std::to_string(latest) + " bears " + value->text());
        return std::ranges::all_of(node.children(), [&](const auto& child) { return self(self, *child); });
    };
    return count(count, chips) ? sum : chips.amount();
}

void JackpotCheck::tick(const World& world) {
    const auto* board = world.find<jackpotAnimation>();
    const auto texts = board ? textsIn(*board) : std::vector<std::string>{};
    if (texts.empty()) return void(left = 0);  // the board blinks at the end
    const Money before = std::exchange(left, amountIn(texts.front()));
    const Money now = balanceInHeader(world), gained = now - std::exchange(owned, now);
    if (left < before && before - left != gained)
        throw std::runtime_error("a jackpot's board doesn't count down as the balance counts up");
}
