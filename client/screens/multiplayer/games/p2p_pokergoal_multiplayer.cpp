#include "client/global.h"
#include "client/screens/multiplayer/PlainTable.h"
#include "rules/cards/Card.h"

namespace multiplayer {

class p2p_pokergoal_Game : public PlainTable {
public:
    explicit p2p_pokergoal_Game(const HostSpec& spec) : PlainTable(spec) {
        barMiddle = {560, 592};
        secondsBeforeBoard = 0;
    }

private:
    static constexpr double flight = 0.5;
    static constexpr Spot lowPost{372, 268}, highPost{588, 268}, potAt{480, 456}, resultAt{480, 392};

    double holdOf(const std::string& event, const Json&) const override {
        return event == "shot" ? 2.4 : event == "gate" ? 0.5 : 0;
    }

    void show(const std::string& event, const Json&) override {
        if (field(table(), "status") != "playing" || match().is_null()) return;
        putCentred(middle, "pot", {96, 60}, potAt);
        putPot({potAt.x, potAt.y + 40});
        for (const Json& player : listOf(field(match(), "players"))) {
            const bool shooter = field(player, "seatindex") == field(match(), "shooter");
            putScore(player, shooter && event == "shot");
            if (shooter) putGate(player, event);
        }
    }

    void putScore(const Json& player, bool fresh) {
        const Spot seat = seats.middleOf(int(numberOf(field(player, "seatindex"))));
        const Spot at{seat.x, seat.y + (seat.y < 90 ? 50 : -50)};
        if (field(player, "result") == "pass") putTag(middle, translate("pass"), at, 0xc0c0c0);
        if (!player.contains("income")) return;
        const Money income = numberOf(field(player, "income"));
        Node& score = putTag(middle, signedMoney(income), at, colourOfIncome(income));
        if (fresh) flyIn(score, centre(), flight + 0.5);
    }

    void putGate(const Json& player, const std::string& event) {
        const auto posts = namesIn(field(player, "gate"));
        for (std::size_t post = 0; post < posts.size(); ++post) {
            Node& card = putCards(middle, {posts[post]}, post == 0 ? lowPost : highPost, 1.1, 0);
            if (event == "gate") flyIn(card, {480, 60}, 0.12 * double(post));
        }
        if (event == "gate") playSound(sfx::deal);
        const bool shot = event == "shot";
        if (player.contains("ball")) putBall(player, shot);
        const std::string result = textOf(field(player, "result"));
        if (result.empty() || result == "pass") return;
        Node& banner = putCentred(middle, "result/" + result, {360, 84}, resultAt);
        if (event != "gate" && !shot) return;
        const double delay = shot ? flight : 0.4;
        banner.scale(0);
        banner.scope().motion().tween(banner, 0.3, {{Property::scaleX, 1}, {Property::scaleY, 1}},
                                      {.delay = delay, .ease = backOut});
        if (shot) banner.scope().motion().after(delay, [result] { playSound(result); });
    }

    // By its rank it lands between the posts, beside the nearer one, or on it.
    void putBall(const Json& player, bool fresh) {
        const auto rank = [](const Json& name) { return rules::cardNamed(textOf(name)).value_or(rules::Card{}).rank; };
        const Json& posts = field(player, "gate");
        const int ball = rank(field(player, "ball")), low = rank(posts.at(0)), high = rank(posts.at(1));
        const Spot to = ball < low     ? Spot{236, 262}
                        : ball > high  ? Spot{724, 262}
                        : ball == low  ? Spot{lowPost.x + 30, 226}
                        : ball == high ? Spot{highPost.x - 30, 226}
                                       : Spot{480, 262};
        auto& flying = middle.make<Node>();
        flying.at(to.x, to.y);
        Node& fire = putCentred(flying, "fire", {110, 150}, {0, 100});
        fire.visible(fresh);
        putCards(flying, {textOf(field(player, "ball"))}, {}, 0.86, 0);
        if (!fresh) return;
        const Spot from = seats.middleOf(int(numberOf(field(player, "seatindex"))));
        playSound("kick");
        flying.at(from.x, from.y);
        flying.scale(0.5);
        flying.scope().motion().tween(
            flying, flight, {{Property::x, to.x}, {Property::y, to.y}, {Property::scaleX, 1}, {Property::scaleY, 1}});
        fire.scope().motion().tween(fire, 0.4, {{Property::alpha, 0}}, {.delay = flight});
    }

    void offer(const Json& legal) override {
        std::vector<Choice> bets{{Hue::stop, translate("pass"), [this] { move({{"bet", 0}}); }}};
        for (const Json& bet : listOf(field(legal, "bets")))
            bets.push_back({Hue::go, shownMoney(numberOf(bet)), [this, bet] { move({{"bet", bet}}); }});
        putTag(middle, translate("place_bet"), {barMiddle.x, barMiddle.y - 54});
        putChoices(std::move(bets), 132);
    }
};

extern const TableMaker p2p_pokergoal_multiplayer = tableOf<p2p_pokergoal_Game>;

}  // namespace multiplayer
