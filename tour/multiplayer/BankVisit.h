// A base class for visits to games in which one player holds the bank, and the bank moves from seat to seat.
#pragma once

#include "client/global.h"
#include "engine/text/Text.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer {

class BankVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

protected:
    virtual std::string pictureOf(const Json& player) const = 0;  // the picture beside a player's bet
    // Makes the player's bet except for the last tap, and returns the place of that tap.
    virtual Point placesBy(const Json& move) = 0;
    // Called near the end of a hand, when everything that has decided it is shown.
    virtual void judgeShowdown() = 0;

    void move(const Json& move) override {
        // Others bet while the player's finger rests on the button.
        world.stage.press(placesBy(move));
        world.run(1.5);
        world.stage.release();
        world.run(0.1);
        must(entryOf(table().at("match").at("players"), table().at("seatindex")).at("bettotal") == move.at("bet"),
             "the player's bet isn't taken");
        const auto open = [this] { return table().at("match").at("open") == true; };
        must(world.runUntil(open, 16), "the bets never close");
        world.run(0.3);
        judgeBets();
        std::map<const Node*, Json> taken;  // by the text of each bet: the seat at which the text vanishes
        const auto usual = std::exchange(world.afterTick, [&] { followBets(taken); });
        world.run(4.5);
        world.afterTick = usual;
        judgeWhereBetsGo(taken);
        judgeShowdown();
        if (!std::exchange(seen, true)) visit.savePicture("showdown");
    }

    void judge() override {
        must(shows("banker", at(table().at("match").at("banker"))), "another player is marked as the banker");
        judgeBets();
    }

    void judgeBets() const {
        for (const Json& player : table().at("match").at("players")) {
            if (player.at("bettotal") == 0) continue;
            const Where his = at(player.at("seatindex"));
            must(world.sees(world.written(player.at("bettotal").get<Money>()), his) && shows(pictureOf(player), his),
                 "the bet of seat " + player.at("seatindex").dump() + " isn't shown beside it");
        }
    }

private:
    void followBets(std::map<const Node*, Json>& taken) const {
        const Json& match = table().at("match");
        for (const Json& player : match.at("players"))
            world.find([&](Node& node) {
                const auto* text = dynamic_cast<const Text*>(&node);
                if (!text || text->text() != world.written(player.at("bettotal").get<Money>())) return false;
                if (!barelySeen(node)) return false;
                for (const Json& seat : table().at("seats"))
                    if (at(seat.at("seatindex"))(node)) taken[text] = seat.at("seatindex");
                return false;
            });
    }

    // A winner must get the bet back, and the same amount from the banker. The bets of the losers go to the banker.
    void judgeWhereBetsGo(const std::map<const Node*, Json>& taken) const {
        const Json& match = table().at("match");
        std::map<Json, std::ptrdiff_t> wanted;
        for (const Json& player : match.at("players"))
            if (player.at("bettotal") != 0)
                wanted[player.at("factor") > 0 ? player.at("seatindex") : match.at("banker")] +=
                    player.at("factor") > 0 ? 2 : 1;
        for (const auto& [seat, bets] : wanted)
            must(std::ranges::count(taken, seat, &std::pair<const Node* const, Json>::second) == bets,
                 "other bets go to seat " + seat.dump() + " than it has won");
    }

    void judgeSeats() override {
        TableVisit::judgeSeats();
        const Json& match = table().at("match");
        const bool holds =
            match.is_object() && match.at("banker") == table().at("seatindex") && match.at("open") != true;
        must(match.is_null() || world.sees(translate("you_bank")) == holds,
             "the sign that the player holds the bank is missing or undue");
    }

    std::string soundOf(const News& one, const Json&) const override {
        return std::string(one.event == news::bet || one.event == news::showdown ? sfx::chips : "");
    }

    bool seen = false;
};

}  // namespace multiplayer
