// A base class for visits to games in which the players bet against each other.
#pragma once

#include "client/global.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer {

class BettingVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

protected:
    // Each player's bet in this round must stand in front of that player's seat, unless the value of the player's open
    // hand covers it. When the hand has ended, all bets lie in the pot.
    void judgeBets() const {
        const bool ended = table().at("status") != "playing";
        for (const Json& player : table().at("match").at("players")) {
            const Json& seat = player.at("seatindex");
            const Money bet = numberOf(player.at("bet"));
            if (!field(player, "cards").empty() && seat != table().at("seatindex")) continue;
            must(!ended || bet == 0 || !world.sees(world.written(bet), before(seat)),
                 "the last bet of seat " + seat.dump() + " still lies before it");
            const std::string words = player.at("folded") == true  ? translate("fold")
                                      : player.at("allin") == true ? translate("allin")
                                      : bet > 0 && !ended          ? world.written(bet)
                                                                   : "";
            must(words.empty() || world.sees(words, before(seat)),
                 "\"" + words + "\" of seat " + seat.dump() + " isn't shown before it");
        }
    }

    void move(const Json& move) override {
        const Json legal = table().at("legal");
        const Money call = legal.at("call"), to = numberOf(field(move, "to"));
        must(world.sees(translate("pot") + " " + world.written(numberOf(table().at("match").at("pot")))),
             "the pot isn't shown");
        press(move.at("action") == "fold" ? translate("fold")
              : move.at("action") == "call"
                  ? (call == 0 ? translate("check") : translate("call") + " " + world.written(call))
              : to == legal.at("maxraise") ? translate("allin")
                                           : nameOfRaise(to));
    }

    std::string nameOfRaise(Money to) const {
        const auto hasBet = [](const Json& player) { return numberOf(player.at("bet")) > 0; };
        const bool raises = std::ranges::any_of(table().at("match").at("players"), hasBet);
        return translate(raises ? "raise" : "bet") + " " + world.written(to);
    }
};

}  // namespace multiplayer
