/*
 * Shows a shoot-out in which two cards are the goal posts and the rank of a third decides where
 * the ball goes. `show` draws the whole state at each event, and the `shot` and `gate` events add
 * movement on top. Everything is therefore first put where it comes to rest, and only a fresh
 * event moves it back to its start and lets it travel. `putGate` leads the scene: it puts the
 * posts, calls `putBall`, and times the banner, the sound and the dragon by the ball's flight.
 */
#include "client/global.h"
#include "client/screens/multiplayer/PlainTable.h"
#include "client/widget/multiplayer/examples.h"
#include "rules/cards/Card.h"

namespace multiplayer {

class p2p_pokergoal_Game : public PlainTable {
public:
    explicit p2p_pokergoal_Game(const MultiplayerSpec& spec) : PlainTable(spec), dragon(beneath.make<Node>()) {
        // The picture is large and only decoration, so it must not take taps.
        dragon.touchable(false);
        barMiddle = {560, 592};
        returnAt = {675, 510};
        secondsBeforeSettlement = 0;
        ownIncomeAt = {480, 500};  // in front of the gate
    }

private:
    static constexpr double flight = 0.5, reboundY = 452;  // below the result's ribbon
    static constexpr Spot lowPost{372, 268}, highPost{588, 268}, potAt{480, 456}, resultAt{480, 392},
        penaltySpot{336, 508};

    struct Player {
        Names gate;  // the two cards that are the posts, once they are dealt
        std::string ball, result;
        // Empty means that there is no score to show, whereas an income of zero is shown.
        std::optional<Money> income;
        void read(const Fields& fields) { fields("gate", gate)("ball", ball)("result", result)("income", income); }
    };
    BySeat<Player> players;
    std::optional<Money> pot;
    int shooter = 0;
    static constexpr std::size_t mostBets = 4;
    std::vector<Money> bets;  // what the player may bet, in rising order

    void read(const Fields& match, const Fields& legal, const Fields&) override {
        match("players", players)("pot", pot)("shooter", shooter);
        legal("bets", bets);
        // `offer` has four places for bets. A fifth bet would make its sum for the second one come
        // to place 1 again, on top of the lowest. As the bets rise, the lowest four are kept.
        bets.resize(std::min(bets.size(), mostBets));
    }

    double putGuide(Node& panel, const Area& room) override {
        const std::vector<Example> shots{{"", cardPictures({"4C", "9D", "KS"})},
                                         {"", cardPictures({"2H", "4C", "KS"})},
                                         {"", cardPictures({"4C", "KS", "KD"})}};
        const double taken = putExamples(panel, room, shots, {.pitch = 56}), width = room.width / 3;
        // The results must come in the same order as the shots above, since each stands under its
        // example. In a room 900 wide the centres lie 150, 450 and 750 from the left.
        for (double x = room.x + width / 2; const std::string_view result : {goals::goal, goals::wide, goals::post})
            putCentred(panel, "result/" + std::string(result), {150, 35}, {std::exchange(x, x + width), room.y + 86});
        return taken;
    }

    double secondsToShow(const Event& event) const override {
        // A shot needs the longest time: the ball arrives after 0.5 seconds, and the score sets
        // off only after 1.0.
        return event == news::shot ? 2.4 : event == news::gate ? 0.5 : 0;
    }

    void show(const Event& event) override {
        // This is the mood unless `putGate` or `showSettlement` replaces it later.
        showDragon("asleep");
        if (!table().running || players.empty()) return;
        if (pot && *pot > 0) {  // the heap shrinks with the pot
            // A pot of three stakes gives 0.4 + 0.3 = 0.7, and from six stakes on the heap has its
            // full size. The stake counts as at least 1, so that nothing is divided by zero.
            const double size =
                std::clamp(0.4 + 0.1 * double(*pot) / double(std::max<Money>(1, table().stake)), 0.5, 1.);
            // Moving the centre down by what the heap has lost in half its height keeps its foot
            // in place: at 0.7 the centre is at 465 and the foot at 465 + 21 = 486, as at full
            // size.
            putCentred(middle, "pot", {96 * size, 60 * size}, {potAt.x, potAt.y + 30 * (1 - size)});
        }
        putPot(pot, {potAt.x, potAt.y + 40});
        for (const auto& [seatindex, player] : players) {
            putScore(player, seats.middleOf(seatindex), seatindex == shooter && event == news::shot);
            if (seatindex == shooter) putGate(player, event);
        }
    }

    void showSettlement() override {
        PlainTable::showSettlement();
        if (entryOf(table().incomes, mySeatIndex()) > 0) showDragon("goal");
    }

    // Shows the dragon at the gate. He wakes up at a goal, and yawns at any other shot.
    void showDragon(std::string_view how) {
        dragon.clear();
        putCentred(dragon, "dragon/" + std::string(how), {280, 270}, {670, 155});
    }

    void putScore(const Player& player, Spot seat, bool fresh) {
        // Above a seat near the upper edge there is no room: a seat at 64 gets its text at 114,
        // one at 300 at 250.
        const Spot at{seat.x, seat.y + (seat.y < 90 ? 50 : -50)};
        if (player.result == goals::pass) putTag(middle, translate("pass"), at, 0xc0c0c0);
        if (!player.income) return;
        Node& score = putTag(middle, signedMoney(*player.income), at, colourOfIncome(*player.income));
        if (fresh) flyIn(score, centre(), flight + 0.5);
    }

    void putGate(const Player& player, const Event& event) {
        for (std::size_t post = 0; post < player.gate.size(); ++post) {
            Node& card = putCards(middle, {player.gate[post]}, post == 0 ? lowPost : highPost, 0.86, 0);
            if (event == news::gate) flyIn(card, {480, 60}, 0.12 * double(post));
        }
        if (event == news::gate) playSound(sfx::deal);
        const bool shot = event == news::shot;
        // `putBall` reads both posts without asking, so it may only be called when there are two.
        if (!player.ball.empty() && player.gate.size() == 2)
            putBall(player, shot);
        else
            putCentred(middle, "ball", {60, 60}, penaltySpot);
        if (player.result.empty() || player.result == goals::pass) return;
        Node& banner = putCentred(middle, "result/" + player.result, {360, 84}, resultAt);
        const char* dragonsMood = player.result == goals::goal ? "goal" : "wide";
        // During a shot the dragon sleeps on until the ball arrives, so that he does not give the
        // result away.
        if (!shot) showDragon(dragonsMood);
        // At later events the banner simply stands there in full size. If a result comes along
        // with the gate, it waits 0.4 seconds for the posts.
        if (event != news::gate && !shot) return;
        const double delay = shot ? flight : 0.4;
        banner.scale(0);
        banner.scope().clock().tween(banner, 0.3, {{Property::scaleX, 1}, {Property::scaleY, 1}},
                                     {.delay = delay, .ease = backOut});
        if (!shot) return;
        // The result is copied, as `players` may have been read anew by the time this runs. The
        // mood points to a literal and needs no copy.
        banner.scope().clock().after(delay, [this, dragonsMood, result = player.result] {
            playSound(result);
            showDragon(dragonsMood);
            if (shooter == mySeatIndex())
                setMood(result == goals::goal ? tables::Onlooker::glad : tables::Onlooker::sorry);
        });
    }

    // The rank of the ball's card decides whether the ball lands between the posts, beside them, or on one of them.
    void putBall(const Player& player, bool fresh) {
        const auto rank = [](const std::string& name) { return rules::cardNamed(name).value_or(rules::Card{}).rank; };
        const int ball = rank(player.ball), low = rank(player.gate[0]), high = rank(player.gate[1]);
        // The order of the tests counts on the low post coming first in `gate`. With posts of rank
        // 4 and 9, a 2 goes to x = 236, a 4 to 402, a 6 to 480, a 9 to 558 and a 10 to 724.
        const Spot to = ball < low     ? Spot{236, 262}
                        : ball > high  ? Spot{724, 262}
                        : ball == low  ? Spot{lowPost.x + 30, 226}
                        : ball == high ? Spot{highPost.x - 30, 226}
                                       : Spot{480, 262};
        const bool hitsPost = ball == low || ball == high;  // the post sends the football back
        const bool wide = ball < low || ball > high;        // the ball is gone behind the goal line
        Image& football = putCentred(middle, "ball", {60, 60}, {to.x, hitsPost ? reboundY : 322.});
        football.scale(hitsPost ? 0.85 : 0.66);
        // A ball that went wide is seen only while it flies, and later drawings leave it out.
        football.visible(fresh || !wide);
        if (fresh) {
            football.at(penaltySpot.x, penaltySpot.y);
            football.scale(1);
            football.scope().clock().tween(football, flight,
                                           {{Property::x, to.x},
                                            {Property::y, 322},
                                            {Property::scaleX, 0.66},
                                            {Property::scaleY, 0.66},
                                            {Tilt::rotation, Angle::turns(2)}});
            if (wide) football.scope().clock().tween(football, 0.3, {{Property::alpha, 0}}, {.delay = flight});
            // Starts when the flight ends, since both movements change y and the size: the ball
            // drops from 322 to 452 and grows a little as it comes nearer.
            if (hitsPost)
                football.scope().clock().tween(
                    football, 0.3, {{Property::y, reboundY}, {Property::scaleX, 0.85}, {Property::scaleY, 0.85}},
                    {.delay = flight});
        }
        // Carries the card and its fire, so that both move and grow together.
        auto& flying = middle.make<Node>();
        flying.at(to.x, to.y);
        Node& fire = putCentred(flying, "fire", {110, 150}, {0, 100});
        fire.visible(fresh);
        putCards(flying, {player.ball}, {}, 0.86, 0);
        // The card was put after the football and would cover it.
        football.raise();
        if (!fresh) return;
        const Spot from = seats.middleOf(shooter);
        playSound("kick");
        flying.at(from.x, from.y);
        flying.scale(0.5);
        flying.scope().clock().tween(
            flying, flight, {{Property::x, to.x}, {Property::y, to.y}, {Property::scaleX, 1}, {Property::scaleY, 1}});
        fire.scope().clock().tween(fire, 0.4, {{Property::alpha, 0}}, {.delay = flight});
    }

    // If there are fewer bets than places, the places after the lowest bet stay empty: the last place is always for the
    // highest bet.
    void offer() override {
        std::vector<Choice> choices(1 + mostBets);
        choices[0] = {Hue::stop, translate("pass"), [this] { makeMove({{"bet", 0}}); }};
        for (std::size_t number = 0; const Money bet : bets) {
            // Counts from the right for all but the lowest bet. Two bets take the places 1 and 5 -
            // 2 + 1 = 4, three take 1, 3 and 4. A single bet takes place 1.
            const std::size_t place = number == 0 ? 1 : choices.size() - bets.size() + number;
            choices[place] = {Hue::go, shownMoney(bet), [this, bet] { makeMove({{"bet", bet}}); }};
            ++number;
        }
        putTag(middle, translate("place_bet"), {barMiddle.x, barMiddle.y - 54});
        putChoices(std::move(choices), 132);
    }

    Node& dragon;
};

extern const TableMaker p2p_pokergoal_multiplayer = tableOf<p2p_pokergoal_Game>;

}  // namespace multiplayer
