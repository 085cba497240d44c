/*
 * Runs the screen of one table of a betting game in which players stake chips on zones against a
 * banker. `read` copies the server's message into plain fields, `showEvent` redraws the table from
 * them, and taps go back as moves or requests, so no rule is settled here beyond early refusals.
 * The end of a match takes another path: `showResult` deals the hands and starts two timers, which
 * call `showClearing` and then `endClearing`. Until then the old record and balances stay visible,
 * although the fields already hold the new ones.
 */
#include "client/global.h"
#include "client/screens/multiplayer/ServerTable.h"
#include "client/widget/multiplayer/Countdown.h"
#include "client/widget/multiplayer/examples.h"
#include "client/widget/multiplayer/groupbull/Arena.h"
#include "client/widget/multiplayer/groupbull/Notices.h"
#include "engine/display/Stage.h"

namespace multiplayer::groupbull {

constexpr Spot othersChipsFrom{480, 150};

struct Record {
    std::array<std::vector<bool>, zones> recent;  // whether each zone has won, the newest result last
    std::array<int, zones> won{};                 // how often each zone has won at this table
    int matches = 0;
    void read(const Fields& fields) {
        fields("recent", recent);
        fields["today"]("won", won)("matches", matches);
    }
};

class groupbull_Game : public ServerTable {
public:
    // Members are initialised in the order in which they are declared at the end of the class,
    // whatever this list says. Nodes made later cover earlier ones, so that order is also the
    // stacking order: `clearing` has to come after `figures`, or its panel couldn't cover the
    // total.
    explicit groupbull_Game(const MultiplayerSpec& spec)
        : ServerTable(spec),
          furniture(scene.make<Node>()),
          bets(scene.make<groupbull_BetContainer>()),
          tray(scene.make<Node>()),
          figures(scene.make<Node>()),
          cards(scene.make<groupbull_CardContainer>()),
          clock(scene.make<Node>()),
          clearing(scene.make<Node>()),
          notices(scene.make<Notices>()),
          recordView(scene.make<Node>()),
          returnButton(scene.make<Node>()),
          depositPanel(scene.make<Node>()) {
        putFurniture();
        // These layers lie above the zones and the chips. They must let touches through, or a
        // figure or a card would swallow a tap that is meant for `bets` or `tray`.
        for (Node* layer : std::initializer_list<Node*>{&figures, &cards, &clearing}) layer->touchable(false);
        bets.bet.connect(scope(), [this](std::size_t zone) { tapZone(zone); });
    }

private:
    double putGuide(Node& panel, const Area& room) override { return putBulls(panel, room); }

    // Seconds after the start of `showResult`. The cards get the time that they need for their own
    // motion and 3 seconds more to be looked at; then the incomes stay for 2.8 seconds.
    static constexpr double clearingAt = groupbull_CardContainer::seconds + 3, clearingSeconds = 2.8;

    // ---- what the server sends

    Phase phase{};
    // In ascending places; the first 0 ends the list, so a table may offer fewer than `chips`
    // different chips.
    std::array<Money, chips> stakes{};
    // The least amount for holding the bank. At 0 the table has no bank to apply for, and
    // `showFigures` leaves out all that concerns it.
    Money leastBank = 0;
    int applicants = 0;
    std::optional<Call> mayApply;
    Record record, newRecord;  // `record` is shown; it gets the result of a match in `showClearing`

    // `banker` is a seat index, and 0 means that nobody holds the bank.
    int banker = 0, playedround = 0;
    Money balance = 0;               // of the bank
    After after{};                   // what happens to the bank after the match
    Offer bankOffer;                 // what the player may put into the bank
    std::array<bool, 2> bankHeld{};  // whether somebody held the bank before the event, and holds it now

    std::array<Zone, zones> betzones{};
    Money total = 0, maxstake = 0;
    std::optional<Money> remain;
    bool mayRebet = false;
    std::vector<Hand> hands;  // once they lie open: the zones' hands, then the bank's

    void read(const Fields& match, const Fields& legal, const Fields& event) override {
        match("status", phase)("stakes", stakes)("applyBankerCondition", leastBank);
        match("hands", hands)("record", newRecord);
        match["call"]("number", applicants)("type", mayApply);
        match["banker"]("seatindex", banker)("playedround", playedround)("balance", balance)("type", after);
        match["betstake"]("betzones", betzones)("total", total)("maxstake", maxstake)("remain", remain);
        match["betstake"]("rebet", mayRebet);
        legal("minbuy", bankOffer.least)("maxbuy", bankOffer.most);
        event("type", bankHeld);
        // Has to follow the reading of "status", which would overwrite it. The rest of the class
        // can then test `phase` alone, without asking whether a match is running.
        if (!table().running) phase = Phase::waiting;
    }

    // Between matches the seat index of the last banker may still be set, though he is about to
    // lose the bank. It then counts only if `after` says that he keeps it.
    bool hasBanker() const { return banker > 0 && (table().running || after == After::keeps); }
    bool isbanker() const { return hasBanker() && banker == mySeatIndex(); }
    // Compares the chip's worth with what may still be staked: if `maxstake` is 300, a chip of 100
    // passes and one of 500 doesn't.
    bool affords(std::size_t chip) const { return myTurn() && stakes[chip] <= maxstake; }
    // Gives 0 while no match is running, even if `betzones` still holds bets. The deposit is then
    // shown in full, and `hasStake` doesn't keep a player at the table for a match that is over.
    Money ownBets() const {
        Money sum = 0;
        for (const Zone& zone : betzones) sum += zone.own;
        return table().running ? sum : 0;
    }
    bool nobodyApplies() const { return leastBank > 0 && !hasBanker() && applicants == 0; }

    // The condition must agree with the first line of `showEvent`, which decides whether the
    // result is played at all. The extra 0.1 seconds put the end just behind the timer that calls
    // `endClearing`.
    double secondsToShow(const Event& event) const override {
        return event == news::over && !hands.empty() ? clearingAt + clearingSeconds + 0.1 : 0;
    }
    // The banker has a stake without any bet of his own, because the bank itself is at risk.
    bool hasStake() const override { return isbanker() || ownBets() > 0; }
    bool mayLeave() const override { return !hasStake(); }
    // Bets open again soon after a result, unless the player is away. Once they are closed, he needs no hand for a
    // while.
    bool playsAgainstTime() const override { return !playedFor() && (!table().running || phase != Phase::closed); }

    void putFurniture() {
        putCentred(furniture, "main/bg_top", {960, 124}, {480, 62});
        putCentred(furniture, "main/bg_bottom", {960, 100}, {480, 590});
        putCentred(furniture, "main/total_bet_bg", {380, 60}, {480, 160});
        decoration = &furniture.make<Node>();
        putCentred(*decoration, "main/duel", {480, 150}, {470, 445});
        putCentred(*decoration, "main/tips", {720, 24}, {480, 525});  // what each kind of hand pays
        putCentred(furniture, "main/banker", {104, 104}, bankAt);
        // The first bar is for the bank and the second for the player. The coin covers the left
        // end of its bar, so `showFigures` writes the amounts 10 to the right of these spots, at x
        // = 470 and 196.
        for (const Spot at : {Spot{460, 78}, {186, 608}}) {
            putCentred(furniture, "main/coin_bar", {150, 32}, at);
            putCentred(furniture, "main/coin", {32, 32}, {at.x - 66, at.y});
        }
        putCentred(furniture, "chip/bg_back", {524, 80}, {537.5, 598});
        putWords(furniture, langTranslate("totalbets"), {390, 147}, 170, 18, 0xffe08a);
        putButton(furniture, Hue::go, translate("apply"), {84, 10, 166, 56}, [this] { apply(); });
        putButton(furniture, Hue::calm, translate("record"), {800, 132, 150, 56}, [this] { showRecord(); });
        rebet = &putButton(furniture, Hue::calm, translate("rebet"), {808, 562, 146, 62}, [this] {
            sendBet({{"rebet", true}});
        });
        // Stays off until `updateChips` finds that the server allows it in the present turn.
        allow(*rebet, false);
    }

    // ---- events

    void ownEventArrived(const Event& event) override {
        if (!playedFor()) returnButton.clear();
        if (event != news::applied) return;
        notices.show("applySuccess");
        // Noted here at once, so that another tap on the apply button shows a refusal instead of
        // sending a second request.
        mayApply = Call::hasCalled;
    }

    void showEvent(const Event& event) override {
        // Leaves before `record`, the figures and the chips are touched, so that nothing gives the
        // result away while the cards are being dealt. `showClearing` catches up on the record and
        // the figures.
        if (event == news::over && !hands.empty()) return showResult();
        record = newRecord;
        // The last match's chips and cards must go before `bets.update` puts the new ones.
        if (event == news::placeBet) clearTable();
        if (event == news::banker) showChangeOfBanker();
        if (event == news::zoneBet) playSound(sfx::chips);
        // Relies on the order of the enumerators: from `betting` on, there are bets to show. Chips
        // of the player's own bet start at the chip he has selected, those of others at a common
        // spot.
        if (phase >= Phase::betting)
            bets.update(betzones, stakes, event.seat == mySeatIndex() ? chipAt(selected) : othersChipsFrom);
        showNotice(event);
        showFigures();
        updateChips();
        if (event == news::placeBet) stage()->treatAsNew(bets);
        showClock();
        showDepositPanel();
        // A button that is already there is left alone, so that an event doesn't replace it during
        // a tap.
        if (!playedFor())
            returnButton.clear();
        else if (returnButton.children().empty())
            putButton(returnButton, Hue::go, translate("imback"), {370, 424, 220, 62}, [this] { send(ask::ready); });
    }

    void showNotice(const Event& event) {
        if (event == news::placeBet || event == news::noMoreBets) {
            playSound(event == news::noMoreBets ? "groupbull_no_more_bet" : "groupbull_place_bet");
            return notices.flyNotice(event == news::noMoreBets ? "stop_bet_notice" : "start_bet_notice", false);
        }
        if (phase == Phase::depositing) return notices.flyNotice("wait_banker_buy_notice", true);
        // From here on, no match is in its course of betting, so the remaining notices are about
        // waiting for one.
        if (phase != Phase::waiting) return;
        if (event == news::bought && table().running) return notices.slideOut();
        if (event == news::welcome)
            notices.flyNotice(nobodyApplies() ? "wait_player_apply_notice" : "wait_match_start_notice", true);
    }

    // `bankHeld` tells the cases apart. {true, false}: the bank is free, and players are asked to
    // apply. {false, true}: somebody has taken it. {true, true}: it goes on, and from the second
    // round the toast tells the number, such as 3 for `playedround` 3.
    void showChangeOfBanker() {
        playSound("groupbull_start");
        clearTable();
        if (!bankHeld[1]) {
            notices.hideToast();
            notices.flyNotice("wait_player_apply_notice", true);
        } else if (!bankHeld[0]) {
            notices.toastNotice("player_banker_up", 2.5);
            playSound("groupbull_banker_switch");
        } else if (playedround > 1) {
            notices.toastNotice("banker_up_times", 2.5, playedround);
        }
    }

    // `withBank` is for `showClearing`, when the match is over: without it, the total would read 0
    // and a banker who is leaving would vanish before his income has been seen.
    void showFigures(bool withBank = false) {
        const auto putName = [this](int seatindex, Spot at) {
            const std::string& name = entryOf(table().seats, seatindex).name;
            // Counts characters rather than bytes, by skipping the continuation bytes of UTF-8.
            // Longer names get smaller letters: 1 character gives size 22, 3 give 20, and 5 or
            // more give 18.
            const auto letters = std::ranges::count_if(name, [](char byte) { return (byte & 0xc0) != 0x80; });
            putWords(figures, name, at, 150, int(std::clamp<std::ptrdiff_t>(23 - letters, 18, 22)));
        };
        figures.clear();
        putCentred(figures, isbanker() ? "main/banker" : "main/player", {96, 96}, {54, 588});
        putName(mySeatIndex(), {186, 572});
        putWords(figures, shownMoney(table().deposit - ownBets()), {196, 608}, 116, 20, 0xffe45c);
        putWords(figures, shownMoney(table().running || withBank ? total : 0), {390, 171}, 170, 22);
        if (leastBank == 0) return;
        putWords(figures, translate("applyCount") + std::to_string(applicants), {138, 75}, 250, 18);
        putWords(figures, translate("applyBankerCondition") + shownMoney(leastBank), {138, 97}, 250, 18);
        if (remain) putWords(figures, translate("leftBet") + shownMoney(remain), {570, 160}, 180, 19);
        if (!hasBanker() && !withBank) return;
        putName(banker, {460, 42});
        putWords(figures, shownMoney(balance), {470, 78}, 116, 20, 0xffe45c);
    }

    void showClock() {
        clock.clear();
        if (phase == Phase::depositing || phase == Phase::betting)
            clock.make<Countdown>(Spot{240, 158}, table().turn.until);
    }

    // ---- the bank

    void apply() {
        static const std::map<Call, const char*> refusals{{Call::watches, "insufficientNumberOfPlayer"},
                                                          {Call::isBanker, "bankerCanNotCall"},
                                                          {Call::tooPoor, "insufficientBalanceCanNotCall"},
                                                          {Call::tooMany, "callAmountBeyondLimit"},
                                                          {Call::hasCalled, "hadBeenCalledBanker"}};
        // If the server has said nothing, the player is treated as one who watches, and gets that
        // refusal. A value that isn't in the map sends the request.
        const auto refusal = refusals.find(mayApply.value_or(Call::watches));
        refusal == refusals.end() ? send(ask::bank) : notices.show(refusal->second);
    }

    // Called on each event that `showEvent` handles in full, and after an answer. The panel is
    // built once and then just updated, so that an event doesn't discard an amount that the player
    // is choosing.
    void showDepositPanel() {
        if (phase != Phase::depositing || !myTurn()) return depositPanel.clear();
        if (depositPanel.children().empty()) {
            closeRules();
            auto& panel = depositPanel.make<BuyIn>(spec.extent(), bankOffer, table().stake, table().deposit, "bank");
            const auto answer = [this](Money amount) {
                // The move goes out first, so that the call below can lock the panel while the
                // reply is awaited. Declining takes the same way with an amount of 0.
                sendMove({{"deposit", amount}});
                showDepositPanel();
            };
            panel.bought.connect(scope(), answer);
            panel.declined.connect(scope(), [answer] { answer(0); });
        }
        // The cast holds because a `BuyIn` is the only thing ever put into `depositPanel`.
        auto& panel = static_cast<BuyIn&>(*depositPanel.children().front());
        panel.setEnd(table().turn.until);
        panel.lock(awaitsReply());
    }

    // ---- bets

    // The chips' buttons stay, so that no event takes one from under a finger.
    void updateChips() {
        allow(*rebet, phase == Phase::betting && mayRebet && lastBetTurn != table().turn.id);
        // The stakes are unknown until the first message has come, so the chips are made here
        // rather than in the constructor. They are made once and keep the amounts they were made
        // with.
        if (chipViews.empty() && stakes[0] > 0) putChips();
        for (std::size_t chip = 0; chip < chipViews.size(); ++chip) {
            // The selected chip can't be tapped again, but it isn't greyed for that: only a chip
            // that can't be staked now gets the grey picture.
            const bool usable = phase == Phase::betting && affords(chip);
            chipViews[chip].unavailable->visible(!usable);
            chipViews[chip].button->enabled(usable && chip != selected);
        }
    }

    void putChips() {
        for (std::size_t chip = 0; chip < chips && stakes[chip] > 0; ++chip) {
            auto& view = tray.make<Node>();
            view.at(chipAt(chip).x, chipAt(chip).y - (chip == selected ? 10 : 0));
            putCentred(view, chipPicture(chip), chipSize, {});
            Node& unavailable = putCentred(view, "chip/chip_disabled", chipSize, {});
            putWords(view, shownMoney(stakes[chip]), {0, -2}, 54, 18);
            chipViews.push_back(
                {&view, &unavailable, &putTouchArea(view, {}, chipSize, [this, chip] { setChipIndex(chip); })});
        }
        // Put last, so that the front edge of the tray covers the chips standing in it.
        putCentred(tray, "chip/bg_front", {524, 22}, {537.5, 629});
    }

    // The first tween needs the old value of `selected`, which the second one overwrites. In the
    // other order, the old chip would stay raised. Both views exist, since this is called from a
    // chip's own button.
    void setChipIndex(std::size_t chip) {
        playSound("groupbull_button");
        scope().clock().tween(*chipViews[selected].view, 0.1, {{Property::y, chipAt(selected).y}});
        scope().clock().tween(*chipViews[selected = chip].view, 0.1, {{Property::y, chipAt(chip).y - 10}});
        updateChips();
    }

    void tapZone(std::size_t zone) {
        if (isbanker()) return;
        // `clearing` has a child from `showResult` until `endClearing`. This refuses bets while a
        // result is being shown, when `phase` may no longer be `closed`. The checks go from the
        // general to the particular, so that the notice names the actual obstacle.
        if (!clearing.children().empty() || phase == Phase::closed) return notices.show("stopBet");
        if (phase == Phase::depositing) return notices.show("waitBankerBuyIn");
        if (phase != Phase::betting || !myTurn()) return notices.show("pleaseWaitNotTheBetTime");
        if (!affords(selected)) return notices.show("betAmountBeyondLimit");
        sendBet({{"zone", zone}, {"amount", stakes[selected]}});
    }

    void sendBet(Json bet) {
        sendMove(std::move(bet));
        // Switches REBET off at once, without waiting for the reply. It applies to single bets as
        // well as to REBET itself, and lasts until the turn's id changes.
        lastBetTurn = table().turn.id;
        updateChips();
    }

    // Whoever bets again before the reply has come may exceed a limit that the table doesn't show yet.
    void refused(const std::string& error) override {
        if (phase != Phase::betting || !myTurn()) return ServerTable::refused(error);
        notices.show("betAmountBeyondLimit");
    }

    // ---- the result. The balances and the record stay as they were until `showClearing`.

    void showResult() {
        decoration->visible(false);
        cards.deal(hands, isbanker());
        // The node shows nothing, but it carries the timers, and its presence in `clearing` tells
        // `tapZone` that a result is under way.
        Clock& motion = clearing.make<Node>().scope().clock();
        motion.after(clearingAt, [this] { showClearing(); });
        motion.after(clearingAt + clearingSeconds, [this] { endClearing(); });
    }

    void showClearing() {
        // Must precede `showRecord`, which draws from `record`. A record that is open gets the new
        // result this way; a closed one stays closed.
        record = newRecord;
        if (!recordView.children().empty()) showRecord();
        put(clearing, tablePanel, {270, 112, 420, 82});  // covers the total, but no zone
        // Returns the income, so that the player's own can also choose the sound; at 0 there is
        // none. The two columns lie 102 to the left and right of the panel's middle at 480.
        const auto putIncome = [this](const char* key, int seatindex, double x) {
            const Money income = entryOf(table().incomes, seatindex);
            putWords(clearing, translate(key), {x, 134}, 190, 20, 0xffe08a);
            putWords(clearing, signedMoney(income), {x, 166}, 190, 32, colourOfIncome(income));
            return income;
        };
        putIncome("banker", banker, 378);
        if (const Money own = putIncome("you", mySeatIndex(), 582); own != 0) playSound(own > 0 ? sfx::won : sfx::lost);
        showFigures(true);
    }

    void clearTable() {
        bets.removeBets();
        cards.clear();
        decoration->visible(true);
    }

    void endClearing() {
        static const std::map<After, const char*> reasons{{After::matchesUsedUp, "round_over_banker_down"},
                                                          {After::bankUsedUp, "balance_over_banker_down"},
                                                          {After::nobodyBet, "no_bet_banker_down"}};
        // If the banker keeps the bank, no reason is found, and the cards and bets stay until the
        // next match clears them. Otherwise the figures are drawn again without him, and if nobody
        // has applied, the table is cleared as well.
        const auto reason = reasons.find(after);
        clearing.clear();
        if (reason == reasons.end()) return;
        notices.toastNotice(reason->second, 2);
        showFigures();
        if (!nobodyApplies()) return;
        notices.flyNotice("wait_player_apply_notice", true);
        clearTable();
    }

    // Shows the last results of each zone, the newest at the right, and then how often the zone has won at this table.
    void showRecord() {
        // Indexed by zone, so it needs an entry for each of them.
        constexpr const char* suits[] = {"♠", "♥", "♣", "♦"};
        recordView.clear();
        notices.visible(false);  // banners are wider than the record
        put(recordView, tablePanel, {160, 190, 640, 270});
        putWords(recordView, translate("record"), {480, 226}, 400, 26, 0xffe08a);
        // Frames the newest column, at the same x that the loop below reaches: with 10 results,
        // 210 + 42 * 10 = 630. The rows lie at 274, 320, 366 and 412, hence the middle at 343. It
        // takes the first zone's count for all, and without results there is no frame.
        if (const auto results = double(record.recent.front().size()))
            putCentred(recordView, "record/newest", {46, 190}, {210 + 42 * results, 343});
        for (std::size_t zone = 0; zone < zones; ++zone) {
            const double y = 274 + 46 * double(zone);
            putWords(recordView, suits[zone], {206, y}, 40, 30, zone % 2 ? 0xff6a6a : 0xffffff);
            for (double x = 210; const bool won : record.recent[zone])
                putCentred(recordView, won ? "record/won" : "record/lost", {38, 38}, {x += 42, y});
            putWords(recordView, std::to_string(record.won[zone]) + " / " + std::to_string(record.matches), {722, y},
                     110, 22);
        }
        // Covers the whole screen, so that a tap anywhere closes the record. Closing has to show
        // the notices again, which were hidden above.
        putTouchArea(recordView, centre(), spec.extent(), [this] {
            recordView.clear();
            notices.visible(true);
        });
    }

    Node& furniture;
    Node* decoration = nullptr;  // pictures that are hidden while hands lie on the table
    groupbull_BetContainer& bets;
    Node &tray, &figures;
    groupbull_CardContainer& cards;
    Node &clock, &clearing;
    Notices& notices;
    Node &recordView, &returnButton, &depositPanel;
    Button* rebet = nullptr;
    struct ChipView {
        Node *view, *unavailable;
        Button* button;
    };
    // Points into `tray`, which owns the nodes and is never cleared, so the pointers last as long
    // as the screen. Empty until `putChips` has run; the index is the same as in `stakes`.
    std::vector<ChipView> chipViews;
    std::size_t selected = 0;
    int lastBetTurn = 0;  // the last turn in which the player has bet; from then on, the server would refuse REBET
};

}  // namespace multiplayer::groupbull

namespace multiplayer {
// A constant at namespace scope is private to its file by default; `extern` makes it visible to
// the code that looks up the table's maker.
extern const TableMaker casino_groupbull_multiplayer = tableOf<groupbull::groupbull_Game>;
}  // namespace multiplayer
