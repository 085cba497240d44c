#include "client/global.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer::p2p_pokergoal_multiplayer_tour {

class GoalVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

private:
    void move(const Json& move) override {
        press(move.at("bet") == 0 ? translate("pass") : shownMoney(move.at("bet")));
        const auto own = [this] { return entryOf(table().at("match").at("players"), table().at("seatindex")); };
        if (move.at("bet") == 0 || !world.runUntil([&] { return own().contains("ball"); }, 2)) return;
        world.run(1.5);
        const std::string result = own().at("result");
        visit.must(shows("result/" + result) && shows(cardPicture(std::string(own().at("ball")))),
                   "his shot isn't shown");
        if (seen.insert(result).second) visit.shot(result);
    }

    void judge() override {
        const Json& match = table().at("match");
        visit.must(world.sees(translate("pot") + " " + shownMoney(match.at("pot"))), "the pot isn't shown");
        for (const std::string& card : namesIn(entryOf(match.at("players"), table().at("seatindex")).at("gate")))
            visit.must(shows(cardPicture(card)), card + " isn't shown");
    }

    std::set<std::string> seen;
};

void visit(Visit& visit) { GoalVisit(visit).play(); }

}  // namespace multiplayer::p2p_pokergoal_multiplayer_tour
