#include "operator/multiplayer/GameServer.h"
#include "tour/multiplayer/BettingVisit.h"

namespace multiplayer::casino_texas_multiplayer_tour {

class TexasVisit : public BettingVisit {
public:
    using BettingVisit::BettingVisit;

private:
    // After a look at what else he could raise to, which stays as he chose it when somebody joins.
    void move(const Json& move) override {
        const Json legal = table().at("legal");
        const Money more = legal.at("minraise").get<Money>() + table().at("stake").get<Money>();
        if (more < legal.at("maxraise")) {
            press("+");
            if (!std::exchange(joined, true)) seatAnother();
            visit.must(world.sees(translate("raise") + " " + shownMoney(more)), "a raise can't be chosen");
            press("−");
        }
        BettingVisit::move(move);
    }

    void judge() override {
        const Json& match = table().at("match");
        const std::string board = judgeCards(match);
        for (const Json& player : match.at("players")) {
            const std::string own = judgeCards(player);
            if (own.empty() || player.at("folded") == true) continue;
            visit.must(world.sees(nameOfHand(*rules::cardsNamed(own + board))), own + "isn't told with its rank");
        }
    }

    void judgeEnd() override { judge(); }
    void judgeResult() override { mustSeeAllCards(); }

    void seatAnother() {
        const std::size_t seats = table().at("seats").size();
        const std::string session = world.server.openSession("linh");
        world.server.withGameServer([&](standin::multiplayer::GameServer& games, auto now) {
            const std::string ticket = games.ticketFor(
                {{"linh", "Linh", "player linh"}, session, visit.screen, table().at("tableid"), table().at("stake")},
                now);
            games.received(games.opened(now), Json{{"event", "join"}, {"data", {{"ticket", ticket}}}}.dump() + "\n",
                           now);
        });
        world.run(0.2);
        visit.must(table().at("seats").size() > seats, "he doesn't see another join");
    }

    std::string judgeCards(const Json& holder) {
        std::string names;
        for (const std::string& card : namesIn(field(holder, "cards"))) {
            visit.must(shows(cardPicture(card)), card + " isn't shown");
            names += card + " ";
        }
        return names;
    }

    bool joined = false;
};

void visit(Visit& visit) { TexasVisit(visit).play(); }

}  // namespace multiplayer::casino_texas_multiplayer_tour
