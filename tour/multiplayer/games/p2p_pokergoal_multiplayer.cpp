#include "client/global.h"
#include "rules/cards/Card.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer::p2p_pokergoal_multiplayer_tour {

class GoalVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

private:
    // Each deck deals a gate, made of two cards, and a ball to every seat, with the same result for all. No gate is so
    // wide that a robot would bet the whole pot.
    static constexpr const char* decks[] = {
        "3S JS 7S  3H JH 7H  3D JD 7D  3C JC 7C  4S QS 8S  4H QH 8H  4D QD 8D  4C QC 8C",
        "3S JS KS  3H JH KH  3D JD KD  3C JC KC  4S QS AS  4H QH AH  4D QD AD  4C QC AC",
        "3S JS 2S  3H JH 2H  3D JD 2D  3C JC 2C  4S QS AS  4H QH AH  4D QD AD  4C QC AC",
        "3S JS 3H  3D JD 3C  4S QS 4H  4D QD 4C  5S KS 5H  5D KD 5C  2S TS 2H  2D TD 2C",
        "3S 4S 9S  3H 4H 9H  3D 4D 9D  3C 4C 9C  6S 7S KS  6H 7H KH  6D 7D KD  6C 7C KC"};

    void playGame() override {
        TableVisit::playGame();
        for (const char* deck : decks) playHand(std::string("deck ") + deck);
        seeNoShot();
        must(seen == std::set<std::string>{"goal", "post", "wide"}, "not every shot is seen");
    }

    // Not judged in this game: a gate is dealt over a seat's plate, and would be taken for cards from that seat.
    void judgeNews(const News&, const Json&) const override {}

    void seeNoShot() {
        nextHand();
        must(world.runUntil([this] { return shows("result/none"); }, 10), "no picture shows that a gate is closed");
        world.run(0.8);
        visit.savePicture("no shot");
    }

    void move(const Json& move) override {
        press(move.at("bet") == 0 ? translate("pass") : world.written(move.at("bet")));
        const auto own = [this] { return entryOf(table().at("match").at("players"), table().at("seatindex")); };
        if (move.at("bet") == 0 || !world.runUntil([&] { return own().contains("ball"); }, 2)) return;
        world.run(1.5);
        const std::string result = own().at("result");
        must(shows("result/" + result) && world.hears(result) && shows(cardPicture(std::string(own().at("ball")))),
             "the player's shot isn't shown, or another result is called out");
        judgeBall(own());
        if (seen.insert(result).second) visit.savePicture(result);
    }

    // A ball is a card. One that is lower than both cards of the gate must fly past the left post, a higher one past
    // the right post.
    void judgeBall(const Json& player) const {
        const auto rank = [](const std::string& card) { return rules::cardNamed(card)->rank; };
        const auto x = [&](const std::string& card) { return middleOf(*find(cardPicture(card))).x; };
        const std::string ball = player.at("ball"), low = player.at("gate").at(0), high = player.at("gate").at(1);
        must((x(ball) < x(low)) == (rank(ball) < rank(low)) && (x(ball) > x(high)) == (rank(ball) > rank(high)),
             ball + " has flown past the wrong post");
    }

    void judge() override {
        const Json& match = table().at("match");
        must(world.sees(translate("pot") + " " + world.written(match.at("pot"))), "the pot isn't shown");
        const Names gate = cardsIn(entryOf(match.at("players"), table().at("seatindex")).at("gate"));
        const Node *low = find(gate.at(0)), *high = find(gate.at(1));
        must(low && high && middleOf(*low).x < middleOf(*high).x,
             "the player's gate isn't shown, or its posts are exchanged");
        for (const Json& player : match.at("players")) {
            must(world.sees(translate("pass"), at(player.at("seatindex"))) == (field(player, "result") == "pass"),
                 "a pass is missing or undue at seat " + player.at("seatindex").dump());
            if (!player.contains("income")) continue;
            const Money income = player.at("income");
            must(showsIncome(income, at(player.at("seatindex"))),
                 "the income of seat " + player.at("seatindex").dump() + " isn't shown there");
        }
    }

    std::set<std::string> seen;
};

void visit(Visit& visit) { GoalVisit(visit).play(); }

}  // namespace multiplayer::p2p_pokergoal_multiplayer_tour
