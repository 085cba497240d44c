/*
 * Plays Dou Dizhu through the client's screen and checks that pictures, words and sounds agree
 * with the server's table. A move arrives as JSON and is carried out by pressing buttons or laying
 * cards; the judging methods then compare what is shown with the table's match entry. The expected
 * picture of a play is derived from the names of its cards by the card rules. Bids come first, and
 * several checks apply only once the match has a lordseat.
 */
#include "rules/cards/doudizhu.h"
#include "tour/multiplayer/ClimbingVisit.h"

namespace multiplayer::casino_doudizhu_multiplayer_tour {

class DoudizhuVisit : public ClimbingVisit {
public:
    using ClimbingVisit::ClimbingVisit;

private:
    // The picture is taken first, while the button is still there. "ready" is tried only if
    // "continue" can't be pressed, and the base class takes over if neither can.
    void beReady() override {
        if (world.sees(translate("continue"))) visit.savePicture("board");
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
        mustSeeKind(cards);
        // Read after the cards are laid, so it is the number the player has left. With 1 left,
        // doudizhu_alarm_1 must be heard; with 0, or with 3 and more, nothing is required.
        const Json& left = entryOf(table().at("match").at("players"), table().at("seatindex")).at("cardsnum");
        const std::string alarm = "doudizhu_alarm_" + left.dump();
        must((left != 1 && left != 2) || world.runUntil([&] { return world.hears(alarm); }, 1),
             "the number of the player's last cards isn't called out");
        if (cards.size() < 5) return;
        world.run(0.4);
        visit.savePicture("run");
    }

    void passByButtonOrClock() {
        // The order of the operands matters: || skips the exchange unless the message is on the
        // screen. So the first turn with the message is left to the clock, and later ones are
        // passed by the button.
        if (!shows("no_large_card_msg") || std::exchange(clockPassed, true)) {
            press(translate("pass"));
            const auto isPass = [](const std::string& sound) { return sound.starts_with("doudizhu_pass_"); };
            return must(std::ranges::any_of(world.heard, isPass), "the player's pass isn't called out");
        }
        visit.savePicture("nothing larger");
        // This is a copy because it is compared with a later state of the table.
        const Json turn = table().at("turn").at("id");
        must(world.runUntil([&] { return field(table(), "turn", "id") != turn; }, 5),
             "the clock doesn't pass for the player");
    }

    // The landlord's cards take longer to come to rest than cards that are laid.
    void judgeOthersMove() override {
        const Json& match = table().at("match");
        const auto hasLaid = [](const Json& player) { return player.contains("operate"); };
        // Nothing is judged between the choice of the landlord and the first laid cards. During
        // the bids there is no lordseat, and judge() runs as usual.
        if (!match.contains("lordseat") || std::ranges::any_of(match.at("players"), hasLaid)) judge();
    }

    void judge() override {
        const Json& match = table().at("match");
        const bool lordKnown = match.contains("lordseat");
        must(lordKnown || !(shows("landlord") || shows("landlady")), "there is a landlord before the bids");
        for (const Json& player : match.at("players")) judgePlayer(player, match);
        if (!lordKnown) return;
        for (const std::string& card : cardsIn(match.at("lordcards")))
            must(shows(card, within({440, 0, 160, 100})), card + " isn't shown as the landlord's");
        // The factors are shown, not their product: a point of 3 and a boom of 2 give "3 × 2".
        must(world.sees(translate("multiple") + " " + match.at("point").dump() + " × " + match.at("boom").dump()),
             "the multiple is wrong");
    }

    void judgePlayer(const Json& player, const Json& match) const {
        const Json &seat = player.at("seatindex"), &laid = field(player, "operate"), &call = field(player, "callpoint");
        const bool own = seat == table().at("seatindex");
        const Where his = before(seat);
        const std::string whose = "of seat " + seat.dump();
        if (match.contains("lordseat")) {
            const bool isLord = seat == match.at("lordseat"), woman = wearsWomansFace(seat);
            // The seat at the player's right.
            const bool next = (seat.get<int>() - table().at("seatindex").get<int>() + 3) % 3 == 1;
            // Adding 3 above keeps the remainder from being negative. For the player at seat 2,
            // seat 0 gives (0 - 2 + 3) % 3 = 1, the next player, and seat 1 gives 2.
            const char* figure = isLord ? (woman ? "landlady" : "landlord")
                                 : next ? (woman ? "neighbourswife" : "neighbour")
                                        : (woman ? "farmerswife" : "farmer");
            must(shows(figure, at(seat)), "seat " + seat.dump() + " isn't shown as the " + figure + " that it is");
        }
        mustLie(cardsIn(field(player, "cards")), own ? in(*world.find<Hand>()) : his, whose);
        must(own || !match.contains("lordseat") || world.sees(player.at("cardsnum").dump(), his),
             "the number of cards " + whose + " is wrong");
        mustLie(cardsIn(laid), his, whose);
        const Json& acting = listOf(field(table(), "turn", "seats"));
        // Compared both ways: the clock must stand at a seat listed in turn.seats and must be
        // absent from one that isn't. The player's own seat is exempt.
        must(own || shows(alarmClock.key, his) == (std::ranges::count(acting, seat) > 0),
             "the alarm clock stands at another seat than " + seat.dump());
        // An empty list is a pass; a player without a list hasn't moved, and nothing is required
        // of him.
        must(!laid.is_array() || !laid.empty() || shows("passCard", his), "the pass " + whose + " isn't shown there");
        must(call.is_null() || showsCall(call, seat), "the call " + whose + " isn't shown there");
    }

    bool showsCall(const Json& call, const Json& seat) const {
        return shows(call == 0 ? "passCall" : call.dump() + "point", before(seat));
    }

    bool wearsWomansFace(const Json& seat) const {
        for (int woman = 2; woman <= faces; woman += 2)
            if (shows(numbered(face.key, woman), at(seat))) return true;
        return false;
    }

    // The name of the picture that is shown for a run or a bomb.
    static std::string kindOf(const std::vector<std::string>& cards) {
        const auto play = rules::doudizhu::classify(cards);
        // Indexed by play->same - 1, so a run of pairs, with same 2, takes the second name. Rocket
        // and bomb are tested before the length.
        const char* runs[] = {"顺子", "连对", "飞机", "航天飞机"};
        return play->isRocket() ? "火箭" : play->isBomb() ? "炸弹" : play->length > 1 ? runs[play->same - 1] : "";
    }

    // The pictures of runs and bombs begin at the cards, except for those that cross the whole table.
    void judgeNews(const News& one, const Json& last) const override {
        TableVisit::judgeNews(one, last);
        must(one.event != news::call || showsCall(field(one.data, "point"), one.seat),
             "the call of seat " + one.seat.dump() + " is never seen");
        // The player's own plays are judged by mustSeeKind(), called from move().
        if (one.event != news::play || one.seat == table().at("seatindex")) return;
        const std::string kind = kindOf(laidBy(one));
        for (const char* each : {"炸弹", "顺子", "连对"})
            must(kind != each || shows(each, before(one.seat)), kind + " is shown at another seat");
    }

    // Reads the table that came with the news, as the current one may have moved on.
    static std::vector<std::string> laidBy(const News& one) {
        return namesIn(entryOf(one.table().at("match").at("players"), one.seat).at("operate"));
    }

    // Wants the fitting picture and none of the other five. An ordinary play has an empty kind,
    // which equals none of the names, so no picture may be shown.
    void mustSeeKind(const std::vector<std::string>& cards) const {
        const std::string kind = kindOf(cards);
        for (const char* each : {"火箭", "炸弹", "顺子", "连对", "飞机", "航天飞机"})
            must(shows(each) == (each == kind),
                 std::string(each) + " is shown for " + cards[0] + " and isn't one, or the other way round");
    }

    // Bids are announced aloud, and so are a single card, a pair and three of a kind when they are laid.
    std::string soundOf(const News& one, const Json&) const override {
        if (one.event == news::call) return "doudizhu_point_" + field(one.data, "point").dump();
        if (one.event != news::play) return "";
        const auto cards = laidBy(one);
        const auto sameValue = [&](const std::string& card) { return card[0] == cards[0][0] && card[1] != 'J'; };
        if (cards.size() > 3 || !std::ranges::all_of(cards, sameValue)) return "";
        const char* kinds[] = {"single_", "double_", "three_"};
        // Two cards that begin with 4 give "doudizhu_double_2": 4 is at index 1, and 1 is added. A
        // 2 is the highest, with 13.
        return std::string("doudizhu_") + kinds[cards.size() - 1] +
               std::to_string(std::string_view("3456789TJQKA2").find(cards[0].front()) + 1);
    }

    // Set at the first turn that is left to the clock and not reset, so a visit waits for it at
    // most once.
    bool clockPassed = false;
};

void visit(Visit& visit) { DoudizhuVisit(visit).play(); }

}  // namespace multiplayer::casino_doudizhu_multiplayer_tour
