/*
 * Bets on the four zones against a banker, then holds the bank, and compares the screen with the
 * server's match at each stage. Moves place chips and try a bet that comes too late, while the
 * judging methods check amounts, names, banners, sounds and hands. timeOut() is one long sequence
 * whose steps depend on each other, from betting again to letting an offer of the bank lapse. Its
 * waits follow the server through keys of the table: legal while bets are open, hands once they
 * are settled. Places are fixed coordinates, so they must change together with the layout.
 */
#include "client/global.h"
#include "engine/ui/Alert.h"
#include "records/Bulls.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer::casino_groupbull_multiplayer_tour {

class GroupBullVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

private:
    const Json& match() const { return field(table(), "match"); }
    // Hits the middle of the area that zoneOf() gives by default: for zone 2, x is 132 + 464 =
    // 596, and the area runs from 486 to 706.
    void tapZone(double zone) { tapAt({132 + 232 * zone, 298}); }
    // The limit is long because the waits span whole phases of a match, which the server ends and
    // not the player.
    void await(const std::function<bool()>& done, const char* otherwise) { must(world.runUntil(done, 900), otherwise); }

    void move(const Json& move) override {
        if (move.contains("done")) {
            // The late bet proves something only after legal has gone from the table; a tap before
            // that would be an ordinary bet.
            await([this] { return !table().contains("legal"); }, "the bets never close");
            tapZone(0);
            must(world.sees(translate("stopBet")), "a late bet isn't refused");
            return must(world.runUntil([this] { return shows("main/stop_bet_notice"); }, 2),
                        "the close isn't announced");
        }
        const Json& stakes = match().at("stakes");
        // The chip is found by its index among the stakes, 83 apart as in judgeFigures(): the
        // third one is at 330 + 2 * 83 = 496. It must be chosen before the zone is tapped, since
        // the zone takes the chosen chip.
        tapAt({330 + 83 * double(std::find(stakes.begin(), stakes.end(), move.at("amount")) - stakes.begin()), 590});
        tapZone(move.at("zone"));
    }

    static Where zoneOf(std::size_t zone, double top = 196, double height = 204) {
        return within({22 + 232 * double(zone), top, 220, height});
    }

    // An amount of zero needn't be shown. The player's own bets are summed over the zones, because
    // the balance on the screen must already be less by them: a deposit of 1000 with bets of 50
    // and 20 must show as 930.
    void judge() override {
        Money own = 0;
        for (std::size_t zone = 0; const Json& bets : match().at("betstake").at("betzones")) {
            for (const char* whose : {"total", "own"})
                must(bets.at(whose) == 0 || world.sees(world.written(bets.at(whose).get<Money>()), zoneOf(zone)),
                     std::string(whose) + " bets aren't shown in zone " + std::to_string(zone + 1));
            own += bets.at("own").get<Money>();
            ++zone;
        }
        must(world.sees(world.written(world.deposits() - own), within({110, 560, 150, 70})),
             "the player's balance isn't his deposit less his bets");
        judgeNames();
        judgeFigures();
    }

    // The player's name must stand at the bottom, and the banker's at the top.
    void judgeNames() const {
        const auto nameOf = [&](const Json& seat) { return textOf(entryOf(table().at("seats"), seat).at("name")); };
        const Json& banker = match().at("banker");
        must(world.sees(nameOf(table().at("seatindex")), within({110, 540, 150, 60})) &&
                 shows("main/player", within({6, 540, 96, 96})),
             "the player bears another's name, or looks like the banker");
        must(world.sees(nameOf(banker.at("seatindex")), within({380, 20, 180, 40})) &&
                 world.sees(world.written(banker.at("balance").get<Money>()), within({400, 60, 140, 40})),
             "another player is named as the banker, or with another balance");
    }

    // The record must have a line for each suit, with its latest results, the newest at the right, and with the number
    // of its wins.
    void judgeRecord() const {
        const Json &record = match().at("record"), &today = record.at("today");
        for (std::size_t zone = 0; const char* suit : {"♠", "♥", "♣", "♦"}) {
            const double y = 274 + 46 * double(zone);
            double x = 210;
            must(world.sees(suit, within({x - 19, y - 15, 30, 30})), std::string(suit) + " has another line");
            for (const Json& won : record.at("recent").at(zone)) {
                x += 42;
                // A win may come as true or as 1; any other value must be shown as lost.
                must(shows(won == true || won == 1 ? "record/won" : "record/lost", within({x - 15, y - 15, 30, 30})),
                     "the record shows another result");
            }
            must(world.sees(today.at("won").at(zone).dump() + " / " + today.at("matches").dump(),
                            within({660, y - 15, 130, 30})),
                 "the wins of zone " + std::to_string(zone + 1) + " are miscounted");
            ++zone;
        }
    }

    // The table must show the amounts of the bank and of the bets, and the value of each chip.
    void judgeFigures() const {
        const auto mustSee = [&](const std::string& words, const Rect& place) {
            must(world.sees(words, within(place)), "\"" + words + "\" isn't shown");
        };
        const auto money = [&](const Json& amount) { return world.written(amount.get<Money>()); };
        mustSee(translate("applyCount") + match().at("call").at("number").dump(), {0, 60, 300, 34});
        mustSee(translate("applyBankerCondition") + money(match().at("applyBankerCondition")), {0, 90, 300, 30});
        mustSee(translate("leftBet") + money(match().at("betstake").at("remain")), {470, 140, 200, 40});
        mustSee(money(match().at("betstake").at("total")), {300, 150, 180, 40});
        for (double x = 330; const Json& stake : match().at("stakes")) {
            const Rect chip{x - 30, 560, 60, 60};
            mustSee(money(stake), chip);
            // Compared both ways, so a chip must look disabled when its stake is above maxstake
            // and must not when it is equal or less.
            must(shows("chip/chip_disabled", within(chip)) == (stake > match().at("betstake").at("maxstake")),
                 "the chip of " + money(stake) + " looks as if it couldn't be bet and can, or the other way round");
            x += 83;
        }
    }

    void judgeSeats() override {}  // only the player and the banker are shown

    // judgeHands() uses this to turn the factors round, since what a zone wins is the banker's
    // loss.
    bool holdsBank() const { return match().at("banker").at("seatindex") == table().at("seatindex"); }

    // An empty string means that no sound is expected; judgeNews() then skips its check of the
    // sound.
    std::string soundOf(const News& one, const Json&) const override {
        return one.event == news::placeBet     ? "groupbull_place_bet"
               : one.event == news::noMoreBets ? "groupbull_no_more_bet"
               : one.event == news::zoneBet    ? std::string(sfx::chips)
                                               : "";
    }

    // Banners and short messages must say what has happened.
    void judgeNews(const News& one, const Json& last) const override {
        const std::string sound = soundOf(one, last);
        must(sound.empty() || hasBegun(sound), "the " + one.event + " doesn't sound as " + sound);
        for (const auto& [event, banner] : {std::pair{news::placeBet, "start"}, {news::noMoreBets, "stop"}})
            must(one.event != event || find("main/" + std::string(banner) + "_bet_notice"),
                 "the " + one.event + " isn't announced");
        const Json &held = field(one.data, "type"), &rounds = match().at("banker").at("playedround");
        // Must come before held is indexed, because the pair is read only for news of the bank.
        if (one.event != news::banker) return;
        // A type of [0, 1] asks for the first banner. A type that begins with 1 asks for the
        // second, but only from the second round on; in the first round neither may be shown.
        const bool comes = held.at(0) == 0 && held.at(1) == 1, stays = held.at(0) == 1 && rounds > 1;
        must((find("main/notice/player_banker_up") != nullptr) == comes &&
                 (find("main/notice/banker_up_times") != nullptr) == stays,
             "another change of the bank is announced");
        must(!stays || world.find(
                           [&](Node& node) {
                               // Nodes of other classes give null here and are passed over. The
                               // text must be the bare number of rounds.
                               const auto* text = dynamic_cast<Text*>(&node);
                               return text && text->text() == rounds.dump();
                           },
                           near(*find("main/notice/banker_up_times"), {240, 30})),
             "the banner names another number of rounds for the banker");
    }

    // If the player holds the bank, both places show the income of the same seat. The amount is
    // waited for, and the word beside it is looked for only once the amount is there.
    void judgeIncomes() override {
        for (const auto& [word, seat, x] : {std::tuple{"banker", match().at("banker").at("seatindex"), 280.},
                                            {"you", table().at("seatindex"), 484.}}) {
            const Money income = numberOf(field(entryOf(table().at("incomes"), seat), "income"));
            const Where place = within({x, 112, 196, 82});
            must(world.runUntil([&] { return showsIncome(income, place); }, 10) && world.sees(translate(word), place),
                 "the income of " + std::string(word) + " isn't shown to be " + world.written(income));
        }
    }

    // The hands of the zones must be shown, and above them the banker's hand.
    void judgeHands() const {
        // Places 0 to 3 are the zones, and place 4 is the banker's hand, which has its own area
        // and no suit.
        for (std::size_t place = 0; const Json& hand : match().at("hands")) {
            const Where there = place < 4 ? zoneOf(place, 400, 130) : within({550, 0, 230, 120});
            mustLie(cardsIn(hand.at("cards")), there, "of hand " + std::to_string(place + 1));
            must(shows(bullRibbon(hand.at("bull")), there), "a hand is misnamed");
            const int factor = hand.at("factor");
            const std::string times = " × " + std::to_string(std::abs(factor));
            must(place == 4 || shows("zone/" + std::to_string(place + 1), zoneOf(place)), "a zone has another suit");
            // A positive factor means that the zone wins. For a player who holds the bank both
            // word and sign are reversed: a factor of -3 is "you_win" with × 3, coloured as a gain
            // of 3. A factor of 0 requires no verdict.
            const char* verdict = holdsBank() ? factor < 0 ? "you_win" : "you_lose" : factor > 0 ? "wins" : "loses";
            must(
                factor == 0 || showsColoured(translate(verdict) + times, holdsBank() ? -factor : factor, zoneOf(place)),
                "zone " + std::to_string(place + 1) + " is shown to pay something else");
            ++place;
        }
    }

    // Only a banker can let the time for a move pass. Before the player does so, the player bets again, becomes the
    // banker, and reads the record of past results.
    void timeOut() override {
        await([this] { return table().contains("legal"); }, "the player can't bet again");
        Button* rebet = buttonOf(translate("rebet"));
        // The second tap follows at once, before the world runs on, to show that a hasty double
        // tap does no harm.
        for (int taps = 0; taps < 2; ++taps) must(rebet && world.stage.tap(*rebet), "the player can't rebet");
        world.run(0.1);
        // The balance must no longer equal the whole deposit; how much was bet again isn't checked
        // here.
        must(!world.sees(world.written(world.deposits())), "rebet places nothing");
        must(!world.find<Alert>(), "a second tap on REBET brings a message");

        await([this] { return match().contains("hands"); }, "the bets are never settled");
        applyForBank();  // the player can apply while the result is still shown
        visit.savePicture("deposit");
        world.run(0.4);  // until the question takes touches
        press(translate("sitdown"));
        await([this] { return match().contains("hands"); }, "the player's match never ends");
        world.run(5);
        visit.savePicture("hands");
        judgeHands();
        // The attempt to leave is made only for this type of banker. An Alert after the tap on the
        // back button counts as leave being offered.
        if (match().at("banker").at("type") == 3) {
            world.tapPicture(backButton.key);
            world.run(0.2);
            must(!world.find<Alert>(), "the banker can leave");
        }
        // Nothing is pressed here: the bank must pass on by itself before the record is opened.
        await([this] { return field(match(), "banker", "seatindex") != table().at("seatindex"); },
              "the player keeps the bank for ever");
        press(translate("record"));
        judgeRecord();
        visit.savePicture("record");
        tapAt({480, 500});
        world.run(0.4);  // until the controls beneath the record take touches again

        // This time the panel is left alone and must close by itself. After that the player makes
        // no more moves, and the match must still end.
        applyForBank();
        must(world.runUntil([this] { return !world.find<BuyIn>(); }, 16), "a missed deposit keeps its panel");
        visit.savePicture("time-out");
        await([this] { return table().at("status") != "playing"; }, "a match without the player never ends");
    }

    // Returns with the BuyIn panel open, and the caller decides what becomes of it: timeOut()
    // first sits down and later lets it lapse. The second press must find the first application
    // still pending.
    void applyForBank() {
        press(translate("apply"));
        must(world.sees(translate("applySuccess")), "the player can't apply for the bank");
        press(translate("apply"));
        must(world.sees(translate("hadBeenCalledBanker")), "the player can apply for the bank twice");
        await([this] { return world.find<BuyIn>() != nullptr; }, "the player never gets the bank");
    }
};

void visit(Visit& visit) { GroupBullVisit(visit).play(); }

}  // namespace multiplayer::casino_groupbull_multiplayer_tour
