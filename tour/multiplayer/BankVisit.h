// The player of a game against a bank that moves on.
#pragma once

#include "client/global.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer {

class BankVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

protected:
    virtual std::string pictureOf(const Json& player) const = 0;  // beside his bet
    virtual Point placesBy(const Json& move) = 0;                 // where the last tap of that bet goes
    virtual void judgeShowdown() = 0;                             // near its end: all that decided is shown

    void move(const Json& move) override {
        // Others bet while his finger rests on the button.
        world.stage.press(placesBy(move));
        world.run(1.5);
        world.stage.release();
        world.run(0.1);
        visit.must(entryOf(table().at("match").at("players"), table().at("seatindex")).at("bettotal") == move.at("bet"),
                   "his bet isn't taken");
        const auto open = [this] { return table().at("match").at("open") == true; };
        visit.must(world.runUntil(open, 16), "the bets never close");
        world.run(0.3);
        judgeBets();
        world.run(4.5);
        judgeShowdown();
        if (!std::exchange(seen, true)) visit.shot("showdown");
    }

    void judge() override {
        visit.must(shows("banker", at(table().at("match").at("banker"))), "another is marked as the banker");
        judgeBets();
    }

    void judgeBets() const {
        for (const Json& player : table().at("match").at("players")) {
            if (player.at("bettotal") == 0) continue;
            const Where his = at(player.at("seatindex"));
            visit.must(
                world.sees(world.written(player.at("bettotal").get<Money>()), his) && shows(pictureOf(player), his),
                "the bet of seat " + player.at("seatindex").dump() + " isn't shown beside it");
        }
    }

private:
    void judgeSeats() override {
        TableVisit::judgeSeats();
        const Json& match = table().at("match");
        const bool holds =
            match.is_object() && match.at("banker") == table().at("seatindex") && match.at("open") != true;
        visit.must(!holds || world.sees(translate("you_bank")), "he isn't told that he holds the bank");
    }

    bool seen = false;
};

}  // namespace multiplayer
