#include "rules/cards/doudizhu.h"
#include "tour/multiplayer/ClimbingVisit.h"

namespace multiplayer::casino_doudizhu_multiplayer_tour {

class DoudizhuVisit : public ClimbingVisit {
public:
    using ClimbingVisit::ClimbingVisit;

private:
    void beReady() override {
        if (world.sees(translate("continue"))) visit.shot("board");
        if (!tryToPress(translate("continue")) && !tryToPress(translate("ready"))) TableVisit::beReady();
    }

    std::size_t hints(const Hand& hand) const override {
        return rules::doudizhu::suggestions(hand.cards(), namesIn(table().at("legal").at("playcards"))).size();
    }

    void move(const Json& move) override {
        if (move.contains("point")) return press(translate("call_" + move.at("point").dump()));
        const auto cards = namesIn(move.at("cards"));
        if (cards.empty()) return passByButtonOrClock();
        lay(cards);
        if (cards.size() < 5) return;
        world.run(0.4);
        visit.shot("run");
    }

    void passByButtonOrClock() {
        if (!shows("no_large_card_msg") || std::exchange(clockPassed, true)) return press(translate("pass"));
        visit.shot("nothing larger");
        const Json turn = table().at("turn").at("id");
        visit.must(world.runUntil([&] { return field(table(), "turn", "id") != turn; }, 5),
                   "the clock doesn't pass for him");
    }

    void judge() override {
        const Json& match = table().at("match");
        std::vector<std::string> seen = namesIn(field(match, "lordcards"));
        for (const Json& player : match.at("players"))
            for (const char* list : {"cards", "operate"})
                std::ranges::copy(namesIn(field(player, list)), std::back_inserter(seen));
        for (const std::string& card : seen) visit.must(shows(cardPicture(card)), card + " isn't shown");
        if (!match.contains("lordseat")) return visit.must(!shows("landlord"), "there is a landlord before the bids");
        for (const Json& player : match.at("players")) {
            const Json& seat = player.at("seatindex");
            visit.must(shows(seat == match.at("lordseat") ? "landlord" : "farmer", at(seat)),
                       "seat " + seat.dump() + " isn't shown as the landlord or farmer that it is");
        }
        visit.must(world.sees(translate("multiple") + " " + match.at("point").dump() + " × " + match.at("boom").dump()),
                   "the multiple is wrong");
    }

    bool clockPassed = false;
};

void visit(Visit& visit) { DoudizhuVisit(visit).play(); }

}  // namespace multiplayer::casino_doudizhu_multiplayer_tour
