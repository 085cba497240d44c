#include "client/global.h"
#include "client/screens/multiplayer/ServerTable.h"
#include "client/widget/multiplayer/Countdown.h"
#include "engine/motion/Random.h"
#include "records/Bulls.h"

#include <map>

namespace multiplayer::groupbull {

constexpr std::size_t zones = 4, chips = 6;
constexpr Extent zoneSize{220, 204}, chipSize{76, 76};
constexpr Spot bankAt{320, 62}, stands{480, 150};

static Spot zoneAt(std::size_t zone) { return {132 + 232 * double(zone), 298}; }
static Spot chipAt(std::size_t chip) { return {330 + 83 * double(chip), 594}; }
static std::string chipPicture(std::size_t chip) { return "chip/" + std::to_string(chip + 1); }
static const Json& itemOf(const Json& list, std::size_t index) {
    static const Json none;
    return index < listOf(list).size() ? list[index] : none;
}

static Button& putTouchArea(Node& into, Spot middle, Extent size, Fn tapped) {
    auto& button = into.add(unthemed<Button>());
    button.size(size.width, size.height);
    button.at(middle.x - size.width / 2, middle.y - size.height / 2);
    button.tapped.connect(button.scope(), std::move(tapped));
    return button;
}

class groupbull_BetContainer : public Node {
public:
    groupbull_BetContainer() {
        for (std::size_t zone = 0; zone < zones; ++zone) {
            putCentred(*this, "zone/" + std::to_string(zone + 1), zoneSize, zoneAt(zone));
            putTouchArea(*this, zoneAt(zone), zoneSize, [this, zone] { bet(zone); });
        }
        for (Node** layer : {&heaps, &amounts}) (*layer = &make<Node>())->touchable(false);
    }

    Signal<std::size_t> bet;

    // What has been added flies in as chips.
    void update(const Json& betzones, const Json& stakes, Spot from) {
        constexpr std::size_t mostChips = 160;
        amounts->clear();
        for (std::size_t zone = 0; zone < zones; ++zone) {
            const auto [x, y] = zoneAt(zone);
            const Money total = numberOf(field(itemOf(betzones, zone), "total")),
                        own = numberOf(field(itemOf(betzones, zone), "own"));
            if (total > 0) putWords(*amounts, shownMoney(total), {x, y - 82}, 190, 20);
            if (own > 0) putTag(*amounts, shownMoney(own), {x, y + 80}, 0xffe45c);
            for (std::size_t chip = chips; chip-- > 0;)
                for (const Money stake = numberOf(itemOf(stakes, chip));
                     stake > 0 && laid[zone] + stake <= total && heaps->children().size() < mostChips;
                     laid[zone] += stake)
                    flyIn(putCentred(*heaps, chipPicture(chip), {42, 42},
                                     {x - 78 + randomBelow(157), y - 44 + randomBelow(86)}),
                          from);
        }
    }

    void empty() {
        heaps->clear();
        amounts->clear();
        laid = {};
    }

private:
    Node *heaps = nullptr, *amounts = nullptr;
    std::array<Money, zones> laid{};
};

class groupbull_CardContainer : public Node {
public:
    static constexpr double seconds = 3.6;

    // The bank's hand is the last, and is turned first.
    void deal(const Json& hands) {
        for (std::size_t place = 0; place <= zones; ++place) {
            const Spot at = place == zones ? Spot{664, 58} : Spot{zoneAt(place).x, 456};
            const double order = double((place + 1) % (zones + 1));
            dealCovered(*this, 5, at, 0.6, 30, bankAt, 0.18 * order, 1.4 + 0.5 * order,
                        [this, at, hand = itemOf(hands, place)] { turn(hand, at); });
        }
    }

private:
    void turn(const Json& hand, Spot at) {
        const Money factor = numberOf(field(hand, "factor"));
        putCards(*this, namesIn(field(hand, "cards")), at, 0.6, 30);
        putCentred(*this, bullRibbon(int(numberOf(field(hand, "bull")))), bullRibbonSize, {at.x, at.y + 36});
        if (factor != 0)
            putTag(*this, translate(factor > 0 ? "wins" : "loses") + " × " + std::to_string(std::abs(factor)),
                   {at.x, 298}, factor > 0 ? 0x7dff6a : 0xff8a7a);
    }
};

// Banners that cross the arena, the image toast, and the text toast.
class Notices : public Node {
public:
    Notices() : banners(make<Node>()), toast(make<Node>()), words(make<Node>()) { touchable(false); }

    void flyNotice(const std::string& type, bool stays) {
        if (type == "wait_player_apply_notice") playSound("groupbull_wait_player_apply");
        if (type == resting) return;
        slideOut();
        Node& banner = putCentred(banners, "main/" + type, size, {-size.width, 300});
        banner.scope().motion().tween(banner, 0.6, {{Property::x, 480}}, {.ease = linear});
        if (stays)
            resting = type;
        else
            slide(banner, 1.6);
    }

    void slideOut() {
        resting.clear();
        for (const auto& banner : banners.children()) slide(*banner, 0);
    }

    void toastNotice(const std::string& type, double stayTime, Money number = 0) {
        toast.clear();
        auto& one = toast.make<Node>();
        putCentred(one, "main/notice/" + type, {480, 52}, {});
        if (number > 0) putWords(one, std::to_string(number), {200, 0}, 60, 32, 0xffe45c);
        one.at(480, 456 + 12);
        one.alpha(0);
        one.scope().motion().tween(one, 0.2, {{Property::y, 456}, {Property::alpha, 1}});
        one.scope().motion().after(stayTime, [&one] { one.dispose(); });
    }
    void hideToast() { toast.clear(); }

    void show(std::string_view key) {
        words.clear();
        Node& tag = putTag(words, translate(key), {480, 410});
        tag.scope().motion().after(2, [&tag] { tag.dispose(); });
    }

private:
    static constexpr Extent size{620, 96};

    static void slide(Node& banner, double delay) {
        banner.scope().motion().tween(banner, 0.6, {{Property::x, 960 + size.width}},
                                      {.delay = delay, .ease = linear, .done = [&banner] { banner.dispose(); }});
    }

    Node &banners, &toast, &words;
    std::string resting;
};

class groupbull_Game : public ServerTable {
public:
    explicit groupbull_Game(const HostSpec& spec)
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
          away(scene.make<Node>()),
          depositPanel(scene.make<Node>()) {
        putFurniture();
        for (Node* layer : std::initializer_list<Node*>{&figures, &cards, &clearing}) layer->touchable(false);
        bets.bet.connect(scope(), [this](std::size_t zone) { tapZone(zone); });
    }

private:
    enum Status { waiting = 1, depositing, betting, closed };
    static constexpr Money keepsBank = 3;
    static constexpr double clearingAt = groupbull_CardContainer::seconds + 3, clearingSeconds = 2.8;

    const Json& match() const { return field(table(), "match"); }
    const Json& betstake() const { return field(match(), "betstake"); }
    bool running() const { return field(table(), "status") == "playing"; }
    Money status() const { return running() ? numberOf(field(match(), "status")) : Money{waiting}; }
    bool hasBanker() const {
        return match().contains("banker") && (running() || field(match(), "banker", "type") == keepsBank);
    }
    bool isbanker() const { return hasBanker() && field(match(), "banker", "seatindex") == mySeatIndex(); }
    Money stakeOf(std::size_t chip) const { return numberOf(itemOf(field(match(), "stakes"), chip)); }
    bool affords(std::size_t chip) const {
        return myTurn() && stakeOf(chip) <= numberOf(field(betstake(), "maxstake"));
    }
    Money ownBets() const {
        Money sum = 0;
        for (const Json& zone : listOf(field(betstake(), "betzones"))) sum += numberOf(field(zone, "own"));
        return running() ? sum : 0;
    }

    double holdOf(const std::string& event, const Json&) const override {
        return event == "broadcast_over" && match().contains("hands") ? clearingAt + clearingSeconds + 0.1 : 0;
    }
    bool mayLeave() const override { return !isbanker() && ownBets() == 0; }

    void putFurniture() {
        putCentred(furniture, "main/bg_top", {960, 124}, {480, 62});
        putCentred(furniture, "main/bg_bottom", {960, 100}, {480, 590});
        putCentred(furniture, "main/total_bet_bg", {380, 60}, {480, 160});
        putCentred(furniture, "main/tips", {720, 24}, {480, 525});
        putCentred(furniture, "main/banker", {104, 104}, bankAt);
        for (const Spot at : {Spot{460, 78}, {186, 608}}) {
            putCentred(furniture, "main/coin_bar", {150, 32}, at);
            putCentred(furniture, "main/coin", {32, 32}, {at.x - 66, at.y});
        }
        putCentred(furniture, "chip/bg_back", {524, 80}, {537.5, 598});
        putWords(furniture, langTranslate("totalbets"), {390, 148}, 170, 15, 0xffe08a);
        putButton(furniture, Hue::go, translate("apply"), {84, 10, 166, 56}, [this] { apply(); });
        putButton(furniture, Hue::calm, translate("record"), {800, 132, 150, 56}, [this] { showRecord(); });
        rebet = &putButton(furniture, Hue::go, translate("rebet"), {808, 562, 146, 62}, [this] {
            act({{"rebet", true}});
        });
        allow(*rebet, false);
    }

    // ---- events

    void heard(const std::string& event, const Json& data) override {
        const bool own = field(data, "seatindex") == mySeatIndex();
        if (event == "broadcast_over" && match().contains("hands")) return showResult();
        record = field(match(), "record");
        if (event == "placebet") bets.empty(), cards.clear();
        if (event == "banker") showChangeOfBanker(field(data, "type"));
        if (event == "bet") playSound(sfx::chips);
        if (event == "call" && own) notices.show("applySuccess");
        if (running() && status() >= betting)
            bets.update(field(betstake(), "betzones"), field(match(), "stakes"), own ? chipAt(selected) : stands);
        showNotice(event);
        showFigures();
        updateChips();
        showClock();
        showDepositPanel();
        away.clear();
        if (playedFor()) putButton(away, Hue::go, translate("imback"), {370, 424, 220, 62}, [this] { send("ready"); });
    }

    void showNotice(const std::string& event) {
        if (event == "placebet" || event == "broadcast_nomorebet") {
            playSound(event == "placebet" ? "groupbull_place_bet" : "groupbull_no_more_bet");
            return notices.flyNotice(event == "placebet" ? "start_bet_notice" : "stop_bet_notice", false);
        }
        if (status() == depositing) return notices.flyNotice("wait_banker_buy_notice", true);
        if (event == "broadcast_deposit" && running() && status() == waiting) return notices.slideOut();
        if (event == "game_init" && status() == waiting)
            notices.flyNotice(wanted() ? "wait_player_apply_notice" : "wait_match_start_notice", true);
    }
    bool wanted() const {
        return !match().is_null() && !hasBanker() && numberOf(field(match(), "call", "number")) == 0;
    }

    void showChangeOfBanker(const Json& type) {
        const Money before = numberOf(itemOf(type, 0)), now = numberOf(itemOf(type, 1)),
                    playedround = numberOf(field(match(), "banker", "playedround"));
        playSound("groupbull_start");
        bets.empty(), cards.clear();
        if (now == 0) {
            notices.hideToast();
            notices.flyNotice("wait_player_apply_notice", true);
        } else if (before != now) {
            notices.toastNotice("player_banker_up", 2.5);
            playSound("groupbull_banker_switch");
        } else if (playedround > 1) {
            notices.toastNotice("banker_up_times", 2.5, playedround);
        }
    }

    void showFigures(bool withBank = false) {
        const auto putName = [this](int seatindex, Spot at) {
            const std::string name = textOf(field(entryOf(field(table(), "seats"), seatindex), "name"));
            const auto letters = std::ranges::count_if(name, [](char byte) { return (byte & 0xc0) != 0x80; });
            putWords(figures, name, at, 150, int(std::clamp<std::ptrdiff_t>(23 - letters, 18, 22)));
        };
        figures.clear();
        putCentred(figures, isbanker() ? "main/banker" : "main/player", {96, 96}, {54, 588});
        putName(mySeatIndex(), {186, 572});
        putWords(figures, shownMoney(numberOf(field(table(), "deposit")) - ownBets()), {196, 608}, 116, 20, 0xffe45c);
        putWords(figures, shownMoney(running() || withBank ? numberOf(field(betstake(), "total")) : 0), {390, 171}, 170,
                 22);
        if (match().is_null()) return;
        putWords(figures, translate("applyCount") + std::to_string(numberOf(field(match(), "call", "number"))),
                 {138, 82}, 250, 16);
        putWords(figures,
                 translate("applyBankerCondition") + shownMoney(amountOf(field(match(), "applyBankerCondition"))),
                 {138, 104}, 250, 16);
        if (betstake().contains("remain"))
            putWords(figures, translate("leftBet") + shownMoney(amountOf(field(betstake(), "remain"))), {570, 160}, 180,
                     19);
        if (!hasBanker() && !withBank) return;
        putName(int(numberOf(field(match(), "banker", "seatindex"))), {460, 42});
        putWords(figures, shownMoney(amountOf(field(match(), "banker", "balance"))), {470, 78}, 116, 20, 0xffe45c);
    }

    void showClock() {
        if (std::exchange(clockedTurn, field(table(), "turn", "id")) == field(table(), "turn", "id")) return;
        clock.clear();
        if (status() == depositing || status() == betting)
            clock.make<Countdown>(Spot{240, 158}, numberOf(field(table(), "turn", "left")));
    }

    // ---- the bank

    void apply() {
        constexpr const char* refusals[] = {"insufficientNumberOfPlayer", "bankerCanNotCall",
                                            "insufficientBalanceCanNotCall", "callAmountBeyondLimit",
                                            "hadBeenCalledBanker"};
        const Money type = numberOf(field(match(), "call", "type"), -1);
        if (type == 4) send("call");
        if (type >= -1 && type < 4) notices.show(refusals[type + 1]);
    }

    void showDepositPanel() {
        if (status() != depositing || !myTurn()) return depositPanel.clear();
        if (!depositPanel.children().empty()) return;
        auto& panel = depositPanel.make<BuyIn>(spec.extent(),
                                               Json{{"buy", field(table(), "legal")},
                                                    {"stake", field(table(), "stake")},
                                                    {"pointa", field(table(), "deposit")}},
                                               "bank");
        panel.bought.connect(scope(), [this](Money amount) { act({{"deposit", amount}}); });
        panel.declined.connect(scope(), [this] { act({{"deposit", 0}}); });
        panel.make<Countdown>(Spot{700, 168}, numberOf(field(table(), "turn", "left")));
    }

    // ---- bets

    // The buttons stay, so that no event takes one from under a finger.
    void updateChips() {
        allow(*rebet, status() == betting && flagOf(field(betstake(), "rebet")));
        if (chipViews.empty() && stakeOf(0) > 0) putChips();
        for (std::size_t chip = 0; chip < chipViews.size(); ++chip) {
            const bool usable = status() == betting && affords(chip);
            chipViews[chip].unavailable->visible(!usable);
            chipViews[chip].button->enabled(usable && chip != selected);
        }
    }

    void putChips() {
        for (std::size_t chip = 0; chip < chips && stakeOf(chip) > 0; ++chip) {
            auto& view = tray.make<Node>();
            view.at(chipAt(chip).x, chipAt(chip).y - (chip == selected ? 10 : 0));
            putCentred(view, chipPicture(chip), chipSize, {});
            Node& unavailable = putCentred(view, "chip/chip_disabled", chipSize, {});
            putWords(view, shownMoney(stakeOf(chip)), {0, -2}, 54, 18);
            chipViews.push_back(
                {&view, &unavailable, &putTouchArea(view, {}, chipSize, [this, chip] { setChipIndex(chip); })});
        }
        putCentred(tray, "chip/bg_front", {524, 22}, {537.5, 629});
    }

    void setChipIndex(std::size_t chip) {
        playSound("groupbull_button");
        scope().motion().tween(*chipViews[selected].view, 0.1, {{Property::y, chipAt(selected).y}});
        scope().motion().tween(*chipViews[selected = chip].view, 0.1, {{Property::y, chipAt(chip).y - 10}});
        updateChips();
    }

    void tapZone(std::size_t zone) {
        if (isbanker()) return;
        if (!clearing.children().empty() || status() == closed) return notices.show("stopBet");
        if (status() == depositing) return notices.show("waitBankerBuyIn");
        if (status() != betting || !myTurn()) return notices.show("pleaseWaitNotTheBetTime");
        if (!affords(selected)) return notices.show("betAmountBeyondLimit");
        act({{"zone", zone}, {"amount", stakeOf(selected)}});
    }

    // ---- the result. Balances and record stay as they were until the clearing.

    void showResult() {
        cards.deal(field(match(), "hands"));
        Clock& motion = clearing.make<Node>().scope().motion();
        motion.after(clearingAt, [this] { showClearing(); });
        motion.after(clearingAt + clearingSeconds, [this] { endClearing(); });
    }

    void showClearing() {
        record = field(match(), "record");
        if (!recordView.children().empty()) showRecord();
        constexpr Extent size{440, 190};
        put(clearing, tablePanel, {480 - size.width / 2, 200, size.width, size.height});
        putWords(clearing, translate("spoils"), {480, 238}, 380, 28, 0xffe08a);
        const auto putIncome = [this](const char* key, Money seatindex, double y) {
            const Money income = numberOf(field(entryOf(field(table(), "incomes"), int(seatindex)), "income"));
            putWords(clearing, translate(key), {380, y}, 170, 26);
            putWords(clearing, signedMoney(income), {570, y}, 190, 32, colourOfIncome(income));
            return income;
        };
        putIncome("banker", numberOf(field(match(), "banker", "seatindex")), 290);
        if (const Money own = putIncome("you", mySeatIndex(), 340); own != 0) playSound(own > 0 ? sfx::won : sfx::lost);
        showFigures(true);
    }

    void endClearing() {
        constexpr const char* reasons[] = {"round_over_banker_down", "balance_over_banker_down", "no_bet_banker_down"};
        const Money type = numberOf(field(match(), "banker", "type"));
        clearing.clear();
        if (type < 4 || type > 6) return;
        notices.toastNotice(reasons[type - 4], 2);
        showFigures();
        if (!wanted()) return;
        notices.flyNotice("wait_player_apply_notice", true);
        bets.empty(), cards.clear();
    }

    // The newest result stands at the right; beside them how often the zone has won at this table.
    void showRecord() {
        constexpr const char* suits[] = {"♠", "♥", "♣", "♦"};
        recordView.clear();
        put(recordView, tablePanel, {160, 190, 640, 270});
        putWords(recordView, translate("record"), {480, 226}, 400, 26, 0xffe08a);
        for (std::size_t zone = 0; zone < zones; ++zone) {
            const double y = 274 + 46 * double(zone);
            putWords(recordView, suits[zone], {206, y}, 40, 30, zone % 2 ? 0xff6a6a : 0xffffff);
            for (double x = 210; const Json& won : listOf(itemOf(field(record, "recent"), zone)))
                putWords(recordView, flagOf(won) ? "●" : "×", {x += 42, y}, 40, 28,
                         colourOfIncome(flagOf(won) ? 1 : -1));
            putWords(recordView,
                     textOf(itemOf(field(record, "today", "won"), zone), "0") + " / " +
                         textOf(field(record, "today", "matches"), "0"),
                     {722, y}, 110, 22);
        }
        putTouchArea(recordView, centre(), spec.extent(), [this] { recordView.clear(); });
    }

    Node& furniture;
    groupbull_BetContainer& bets;
    Node &tray, &figures;
    groupbull_CardContainer& cards;
    Node &clock, &clearing;
    Notices& notices;
    Node &recordView, &away, &depositPanel;
    Button* rebet = nullptr;
    struct ChipView {
        Node *view, *unavailable;
        Button* button;
    };
    std::vector<ChipView> chipViews;
    std::size_t selected = 0;
    Json record, clockedTurn;
};

}  // namespace multiplayer::groupbull

namespace multiplayer {
extern const TableMaker casino_groupbull_multiplayer = tableOf<groupbull::groupbull_Game>;
}  // namespace multiplayer
