#include "client/global.h"
#include "engine/ui/Alert.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer::casino_groupbull_multiplayer_tour {

class GroupBullVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

private:
    const Json& match() const { return field(table(), "match"); }
    void tapZone(double zone) { tapAt({132 + 232 * zone, 298}); }
    void await(const std::function<bool()>& done, const char* otherwise) {
        visit.must(world.runUntil(done, 900), otherwise);
    }

    void move(const Json& move) override {
        if (move.contains("done")) {
            await([this] { return !table().contains("legal"); }, "the bets never close");
            tapZone(0);
            return visit.must(world.sees(translate("stopBet")), "a late bet isn't refused");
        }
        const Json& stakes = match().at("stakes");
        tapAt({330 + 83 * double(std::find(stakes.begin(), stakes.end(), move.at("amount")) - stakes.begin()), 590});
        tapZone(move.at("zone"));
    }

    void judge() override {
        Money own = 0;
        for (const Json& zone : match().at("betstake").at("betzones")) {
            own += zone.at("own").get<Money>();
            visit.must(zone.at("total") == 0 || world.sees(shownMoney(zone.at("total").get<Money>())),
                       "a zone's bets aren't shown");
        }
        visit.must(world.sees(shownMoney(world.deposits() - own)), "his balance isn't his deposit less his bets");
    }

    // Only a banker can miss his time. Before that he bets again, holds the bank, and reads the record.
    void timeOut() override {
        await([this] { return table().contains("legal"); }, "he can't bet again");
        press(translate("rebet"));
        visit.must(!world.sees(shownMoney(world.deposits())), "rebet places nothing");

        await([this] { return match().contains("hands"); }, "the bets are never settled");
        applyForBank();  // he needn't wait until the result has been shown
        visit.shot("deposit");
        press(translate("sitdown"));
        await([this] { return match().contains("hands"); }, "his match never ends");
        world.run(5);
        visit.shot("hands");
        for (const Json& hand : match().at("hands"))
            for (const std::string& card : namesIn(hand.at("cards")))
                visit.must(shows(cardPicture(card)), card + " isn't shown");
        if (match().at("banker").at("type") == 3) {
            world.tapPicture(backButton.key);
            world.run(0.2);
            visit.must(!world.find<Alert>(), "the banker can leave");
        }
        await([this] { return field(match(), "banker", "seatindex") != table().at("seatindex"); },
              "he keeps the bank for ever");
        press(translate("record"));
        visit.shot("record");
        tapAt({480, 500});

        applyForBank();
        visit.must(world.runUntil([this] { return !world.find<BuyIn>(); }, 16), "a missed deposit keeps its panel");
        visit.shot("time-out");
        await([this] { return table().at("status") != "playing"; }, "a match without him never ends");
    }

    void applyForBank() {
        press(translate("apply"));
        visit.must(world.sees(translate("applySuccess")), "he can't apply");
        press(translate("apply"));
        visit.must(world.sees(translate("hadBeenCalledBanker")), "he can apply twice");
        await([this] { return world.find<BuyIn>() != nullptr; }, "the bank is never his");
    }
};

void visit(Visit& visit) { GroupBullVisit(visit).play(); }

}  // namespace multiplayer::casino_groupbull_multiplayer_tour
