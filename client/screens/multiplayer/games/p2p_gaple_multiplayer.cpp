#include "client/screens/multiplayer/PlainTable.h"
#include "client/widget/multiplayer/examples.h"
#include "engine/motion/Random.h"
#include "records/Dominoes.h"
#include "rules/domino/gaple.h"

#include <cmath>

namespace multiplayer {

// Computes where the tiles of the chain lie. The first tile lies in the middle of the mat. From there one arm of the
// chain winds upwards and the other downwards, in rows.
class ChainLayout {
public:
    using Chain = rules::domino::Chain;

    // The tiles get smaller when an arm has more than ten of them. So three rows are enough for nearly all games.
    explicit ChainLayout(std::ptrdiff_t longerArm = 0)
        : halfTile(longerArm > 13   ? 35
                   : longerArm > 10 ? 40
                                    : 46),
          toTheEdge(longerArm > 10 ? 4 : 3),
          arms{{{middle.x - halfTile / 2, middle.y}, 0}, {{middle.x + halfTile / 2, middle.y}, 0}} {}

    const double halfTile;  // half the length of a tile

    struct Place {
        Spot at;
        Angle turn;
    };

    Spot nextAt(Chain::End end) const { return along(end, 1.5); }

    std::optional<Place> add(rules::domino::Tile tile, Chain::End end) {
        const int touches = chain.open(end);
        if (!chain.add(tile, end)) return std::nullopt;
        if (touches < 0) return Place{middle, Angle::degrees(-90)};
        const Spot direction = directionOf(end);
        const double outwards = tile.low == touches ? 1 : -1;
        const Place place{nextAt(end), Angle::radians(std::atan2(-direction.x * outwards, direction.y * outwards))};
        arms[end] = {along(end, 2), arms[end].tiles + 1};
        return place;
    }

private:
    static constexpr Spot middle{480, 316};
    const int toTheEdge;  // how many tiles lie on either side of the first tile, in its row

    Spot directionOf(Chain::End end) const {
        const int row = 2 * toTheEdge + 1;  // including the tile that leads to the next row
        const int beyond = arms[end].tiles - toTheEdge;
        const double side = end == Chain::right ? 1 : -1;
        if (beyond >= 0 && beyond % row == 0) return {0, side};
        return {beyond > 0 && beyond / row % 2 == 0 ? -side : side, 0};
    }
    Spot along(Chain::End end, double halves) const {
        return {arms[end].tip.x + directionOf(end).x * halves * halfTile,
                arms[end].tip.y + directionOf(end).y * halves * halfTile};
    }

    Chain chain;
    struct {
        Spot tip;  // the middle of the outer half of the arm's last tile
        int tiles;
    } arms[2];
};

class gaple_Game : public PlainTable {
public:
    explicit gaple_Game(const MultiplayerSpec& spec)
        : PlainTable(spec), coins(kept.make<Node>()), incomesDialog(scene.make<Node>()) {
        barMiddle = {830, 580};
        infoAt = {250, 39};
        secondsBeforeBuy = secondsBeforeSettlement = 0;
    }

private:
    using Chain = ChainLayout::Chain;
    static constexpr double settleSeconds = 3;
    // One for each seat, the player's own first. No tile of the chain lies at `passesAt` and `tagsAt`.
    static constexpr Spot passesAt[] = {{130, 497}, {890, 345}, {480, 132}, {70, 345}};
    static constexpr Spot tagsAt[] = {{130, 528}, {810, 198}, {480, 132}, {150, 198}};
    static constexpr Spot heldAt[] = {{480, 570}, {910, 222}, {668, 64}, {50, 222}};

    struct Move {
        std::string card, type;
        void read(const Fields& fields) { fields("card", card)("type", type); }
        Chain::End end() const { return type == "left" ? Chain::left : Chain::right; }
    };
    BySeat<Names> hands;             // only the tiles that this client's player may see
    BySeat<int> counts;              // how many tiles each seat holds
    std::vector<Move> chain, moves;  // `chain`: the tiles on the mat; `moves`: the tiles that the player may add
    int banker = 0;
    gaple::Next next{};

    void read(const Fields& match, const Fields& legal, const Fields& event) override {
        match("players", "cards", hands)("players", "cardsnum", counts)("chain", chain)("bankerseat", banker);
        legal("operate", moves);
        event["game"]("status", next);
    }

    double secondsToShow(const Event& event) const override {
        if (event == news::next) return next != gaple::Next::plays ? 0.5 : event.seat == mySeatIndex() ? 0.8 : 0.1;
        if (event == news::status || event == news::left) return 0.1;
        return event == news::deal ? 1.5 : event == news::play ? 0.5 : event == news::over ? settleSeconds : 0;
    }

    bool mayLeave() const override { return !table().playing && !settling; }
    void build() override { playMusic(spec.music); }  // shows no message while the client connects

    // ---- what lies on the mat

    void show(const Event& event) override {
        settling = event == news::over;
        ownTiles.clear();
        if (event == news::play && event.seat == mySeatIndex()) chosen.clear();
        if (table().running) incomesDialog.clear();
        incomesDialog.visible(!mustBuy());  // the dialog for buying in comes first
        if (!table().running && !settling) return showReadiness();
        showChain(event);
        for (const auto& [seatindex, count] : counts) showHand(seatindex, count, event == news::deal);
        raiseChosen();
        if (event == news::deal) playSound("deal_card");
        if (event == news::play) playSound(sfx::play);
        if (event == news::next && next == gaple::Next::passes) showPass(event.seat);
    }

    void showChain(const Event& event) {
        const auto atRight = std::ranges::count(chain, Chain::right, &Move::end);
        layout.emplace(std::max(atRight - 1, std::ssize(chain) - atRight));
        const Extent size{layout->halfTile + 2, 2 * layout->halfTile + 2};
        Node* last = nullptr;
        for (const Move& move : chain) {
            const auto tile = rules::domino::tileNamed(move.card);
            const auto place = tile ? layout->add(*tile, move.end()) : std::nullopt;
            if (!place) continue;
            last = &putCentred(middle, nameOf(*tile), size, place->at);
            last->rotation(place->turn);
        }
        if (last && event == news::play) flyIn(*last, heldAt[seats.placeOf(event.seat)]);
    }

    void showHand(int seatindex, int count, bool dealt) {
        const std::size_t place = seats.placeOf(seatindex);
        const double scale = place == 0 ? 1 : 0.44;
        const double pitch = place == 0 ? cardback.width + 8 : cardback.width * scale * (place == 2 ? 1 : 0.4);
        Names names = entryOf(hands, seatindex);
        names.resize(std::size_t(std::clamp(count, 0, 7)), std::string(cardback.key));
        for (std::size_t i = 0; i < names.size(); ++i) {
            const Spot at{heldAt[place].x + pitch * (double(i) - (double(names.size()) - 1) / 2), heldAt[place].y};
            Image& tile = putCentred(middle, names[i], {cardback.width * scale, cardback.height * scale}, at);
            if (place == 0) ownTiles[names[i]] = &tile;
            if (dealt) flyIn(tile, centre(), 0.12 * double(i) + 0.03 * double(place));
        }
        if (seatindex != banker) return;
        const Spot seat = seats.middleOf(seatindex);
        putCentred(bar, "dealer", {36, 36}, place == 2 ? Spot{seat.x - 106, seat.y} : Spot{seat.x + 72, seat.y - 42});
    }

    void showPass(int seatindex) {
        playSound("gaple_pass_1");
        Node& mark = putCentred(kept, "pass", {96, 96}, passesAt[seats.placeOf(seatindex)]);
        mark.scope().clock().after(0.5, [&mark] { mark.dispose(); });
    }

    // ---- the player's turn. If a tile fits both ends of the chain, the player is asked to choose an end.

    void play(const Move& one) {
        chosen = one.card;
        makeMove({{"card", one.card}, {"type", one.type}});
        raiseChosen();
    }

    // Shows that the tap counts, since the tile joins the chain only when all events before have been shown.
    void raiseChosen() {
        if (const auto tile = ownTiles.find(chosen); tile != ownTiles.end()) tile->second->y(heldAt[0].y - 36);
    }

    // The tiles' buttons stay for the whole turn, so that no event takes one from under a finger.
    void offer() override {
        putChoices({});
        chosen.clear();
        const bool fresh = choiceBar.children().empty();
        for (const auto& [name, tile] : ownTiles) {
            std::vector<Move> fitting;
            std::ranges::copy_if(moves, std::back_inserter(fitting), [&](const Move& one) { return one.card == name; });
            tile->tone({.brightness = fitting.empty() ? -0.2f : 0.f});
            if (fitting.empty()) continue;
            tile->y(heldAt[0].y - 12);
            if (!fresh) continue;
            putTouchArea(choiceBar, {tile->x(), heldAt[0].y}, {cardback.width + 8., cardback.height + 24.},
                         [this, fitting] { fitting.size() == 1 ? play(fitting[0]) : askForEnd(fitting); });
        }
    }

    void askForEnd(const std::vector<Move>& fitting) {
        if (Node* before = endButtons.get()) before->dispose();
        endButtons = NodeLink(&choiceBar.make<Node>());
        for (const Move& one : fitting) {
            const Spot at = layout->nextAt(one.end());
            putButton(*endButtons.get(), Hue::go, one.end() == Chain::left ? "◀" : "▶", {at.x - 38, at.y - 28, 76, 58},
                      [this, one] { play(one); });
        }
    }

    // ---- between rounds

    void showWaiting() override {}

    // The pictures show that tiles join where their pips are equal.
    double putGuide(Node& panel, const Area& room) override {
        constexpr double length = 92;
        for (double x = room.x + room.width / 2 - length; const char* tile : {"3_6", "3_5", "1_5"}) {
            const bool turned = tile[0] == '1' || tile[2] == '6';
            putCentred(panel, tile, {length / 2, length - 4}, {std::exchange(x, x + length), room.y + length / 4})
                .rotation(Angle::degrees(turned ? 90 : -90));
        }
        return length / 2 + 12;
    }

    void showReadiness() {
        putFan(middle, {"1_1", "2_2", "3_3", "4_4", "6_6"}, {62, 115}, centre());
        for (const auto& [seatindex, seat] : table().seats) {
            if (seat.status == Presence::ready)
                putTag(middle, translate("ready"), tagsAt[seats.placeOf(seatindex)], 0x9aff7a, 18);
            else if (seatindex == mySeatIndex() && seat.status == Presence::idle && !mustBuy())
                putChoices({{Hue::go, translate("ready"), [this] { beReady(); }}});
        }
    }

    void beReady() {
        incomesDialog.clear();
        send(ask::ready);
    }

    void showSettlement() override {
        ownIncomeAt =
            ownTiles.empty() ? Spot{480, 572} : Spot{810, 562};  // below the chain, beside what the player still holds
        PlainTable::showSettlement();
        playSound("win_snd");
        scope().clock().after(settleSeconds - 0.1, [this] {
            if (mustQuit()) return;
            clearSettlement();
            present({});
            putIncomes(incomesDialog, "ready", [this] { beReady(); });
        });
    }

    void showPayment() override {
        std::optional<std::size_t> winner;
        for (const auto& [seatindex, income] : table().incomes)
            if (income > 0) {
                winner = std::max(winner.value_or(0), seats.placeOf(seatindex));
                if (seatindex != mySeatIndex())
                    putTag(bar, translate("winner"), tagsAt[seats.placeOf(seatindex)], 0xffe08a, 18);
            }
        for (const auto& [seatindex, income] : table().incomes)
            if (winner && income < 0) flyCoins(seats.middleOf(seatindex), spec.places[*winner]);
    }

    void flyCoins(Spot from, Spot to) {
        constexpr double bend = 60;
        Point via{std::trunc((from.x + to.x) / 2), std::trunc((from.y + to.y) / 2)};
        if ((from.x < 480) == (to.x < 480) && from.x != 480 && to.x != 480)
            via.x += from.x < 480 ? bend : -bend;
        else
            via.y += from.y < 320 && to.y < 320 ? bend : -bend;
        const Point crest{(from.x + to.x) / 4 + via.x / 2, (from.y + to.y) / 4 + via.y / 2};
        for (int number = 0; number < 15; ++number)
            coins.scope().clock().after(0.05 * number, [=, this] {
                Node& coin = restingCoin();
                coin.at(from.x, from.y);
                coin.rotation(Angle::turns(randomUnit()));
                coin.alpha(1);
                coin.visible(true);
                coin.scope().clock().tweenThrough(coin, 1, {crest, {to.x, to.y}});
                coin.scope().clock().tween(coin, 0.1, {{Property::alpha, 0}},
                                           {.delay = 1, .done = [&coin] { coin.visible(false); }});
            });
    }

    // Returns a coin that has arrived and can fly again, or a new one.
    Node& restingCoin() {
        for (const auto& coin : coins.children())
            if (!coin->visible()) return *coin;
        return putCentred(coins, "coin", {32, 32}, {});
    }

    Node &coins, &incomesDialog;
    std::optional<ChainLayout> layout;  // empty until the chain has been shown
    std::map<std::string, Image*> ownTiles;
    std::string chosen;  // the tile that the player has laid in this turn
    NodeLink endButtons;
    bool settling = false;
};

extern const TableMaker p2p_gaple_multiplayer = tableOf<gaple_Game>;

}  // namespace multiplayer
