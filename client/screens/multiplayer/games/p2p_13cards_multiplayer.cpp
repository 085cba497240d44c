/*
 * Lets a player arrange thirteen cards in rows, sends the arrangement, and at the end compares the
 * rows of all players. While the game runs, the racks hold the player's own cards, and each change
 * of their order renews the names of the rows and decides whether the cards may be laid. The
 * others appear as covered cards until the game is over. Then the rows open one after another on a
 * fixed timetable, and the settlement waits for it to finish.
 */
#include "client/screens/multiplayer/PlainTable.h"
#include "client/widget/multiplayer/examples.h"
#include "client/widget/multiplayer/Racks.h"
#include "rules/cards/thirteen.h"

#include <algorithm>

namespace multiplayer {

namespace thirteen = rules::thirteen;

class p2p_13cards_Game : public PlainTable {
public:
    explicit p2p_13cards_Game(const MultiplayerSpec& spec) : PlainTable(spec), racks(kept.make<Racks>()) {
        barMiddle = {480, 562};
        returnAt = {389, 562};     // where HINT comes next
        ownIncomeAt = {480, 588};  // below all rows
        // With three rows this is 0.4 + 3 * 1.5 = 4.9 seconds, the time that putRows needs to open
        // them all.
        secondsBeforeSettlement = firstRow + thirteen::rows * rowSeconds;
        racks.changed.connect(scope(), [this] { nameRows(); });
    }

private:
    void putOnEmptyTable(Node& into) override { putFanOfCards(into, centre()); }
    double putGuide(Node& panel, const Area& room) override { return putPokerHands(panel, room); }

    static constexpr double firstRow = 0.4, rowSeconds = 1.5;
    // For each seat, the player's own first: where the open rows lie at the end, and where the covered cards lie
    // before.
    static constexpr Spot rowsAt[] = {{280, 408}, {566, 408}, {566, 213}, {280, 213}};
    static constexpr Spot backsAt[] = {{}, {858, 466}, {858, 258}, {102, 258}};

    struct Player {
        rules::Cards cards;  // all thirteen, or none
        bool laid = false;

        void read(const Fields& fields) {
            Names names;
            fields("cards", names)("laid", laid);
            // Any other number of names doesn't count as a hand. The size is checked again after
            // the conversion, so code that finds cards here can split them into rows without
            // counting them.
            if (names.size() == 13) cards = cardsOf(names);
            if (cards.size() < 13) cards.clear();
        }
    };
    BySeat<Player> players;

    void read(const Fields& match, const Fields&, const Fields&) override { match("players", players); }
    const Player& ownPlayer() const { return entryOf(players, mySeatIndex()); }

    static Names namesOf(std::span<const rules::Card> cards) {
        Names names;
        for (const rules::Card card : cards) names.push_back(nameOf(card));
        return names;
    }

    double secondsToShow(const Event& event) const override {
        return event == news::over ? secondsBeforeSettlement : 0;
    }

    void show(const Event& event) override {
        // Forgets the button of the last offer before the rows are named, so that nameRows touches
        // no button until offer has made a new one.
        layButton = NodeLink();
        showRacks(event == news::cards);
        for (const auto& [seatindex, player] : players)
            table().running ? putBacks(player.laid, seats.placeOf(seatindex))
                            : putRows(player.cards, seats.placeOf(seatindex), event == news::over);
        if (event == news::cards) playSound(sfx::deal);
        if (event == news::laid) playSound(sfx::play);
    }

    // ---- laying the cards

    // Until the player lays his cards, they keep the order in which he has put them.
    void showRacks(bool dealt) {
        // This is a copy, so sorting it below leaves the player's entry as the server sent it.
        auto [cards, laid] = ownPlayer();
        racks.visible(table().running && !cards.empty());
        racks.touchable(myTurn());
        // The same cards in another order are the player's own arrangement and stay as they are.
        // Other cards mean a new hand, which is sorted first. Laid cards come in the order of
        // their rows, so they are shown unsorted.
        if (laid || !std::ranges::is_permutation(namesOf(cards), racks.cards())) {
            if (!laid) std::ranges::sort(cards, {}, rules::poker::bitOf);
            racks.show(namesOf(cards));
        }
        nameRows();
        if (!dealt) return;
        racks.deal(centre());
        // Keeps the button LAY locked while the cards fly. The names are renewed afterwards,
        // because that is where the button is unlocked.
        dealing = true;
        scope().clock().after(Racks::dealSeconds, [this] {
            dealing = false;
            nameRows();
        });
    }

    void nameRows() {
        const rules::Cards cards = cardsOf(racks.cards());
        if (cards.empty()) return;
        for (int row = 0; row < thirteen::rows; ++row) {
            // A row must not be stronger than the one after it. A pair in the first row above a
            // mere high card in the second gives the first label the warning colour. The last row
            // has nothing to be compared with.
            const bool beatsNext =
                row + 1 < thirteen::rows && thirteen::strengthIn(cards, row) > thirteen::strengthIn(cards, row + 1);
            racks.setLabel(row, nameOfHand(thirteen::rowOf(cards, row)), beatsNext ? 0xffaea0 : 0xffe08a);
        }
        if (Node* lay = layButton.get()) allow(*lay, thirteen::inOrder(cards) && !dealing);
    }

    void offer() override {
        // The index picks the second choice, so LAY has to stay second in this list.
        layButton = NodeLink(putChoices({{Hue::calm, translate("hint"), [this] { suggest(); }},
                                         {Hue::go, translate("lay"), [this] { layRows(); }}})[1]);
        nameRows();
    }

    void layRows() {
        // The button and the racks are cut off before the move is sent, so that the order can't
        // change any more and nameRows can't unlock the button again.
        layButton = NodeLink();
        racks.touchable(false);
        makeMove({{"cards", racks.cards()}});
    }

    void suggest() {
        if (const rules::Cards cards = cardsOf(racks.cards()); !cards.empty())
            racks.show(namesOf(thirteen::arranged(cards)));
        nameRows();
    }

    void putBacks(bool laid, std::size_t place) {
        // The player's own cards are on the racks, and his entry in backsAt is only a filler, so
        // this must return before that entry is used.
        if (place == 0) {
            if (laid && !playedFor()) putTag(middle, translate("others"), barMiddle);
            return;
        }
        // The three rows lie 24 apart around the seat's spot: for y = 466 they are at 442, 466 and
        // 490. The names are empty, as for covered cards.
        for (int row = 0; row < thirteen::rows; ++row)
            putCards(middle, Names(row == 0 ? 3 : 5), {backsAt[place].x, backsAt[place].y + 24 * (row - 1)}, 0.24, 16)
                .tone({.brightness = laid ? 0 : -0.15f});
        if (laid) putTag(middle, translate("ready"), backsAt[place], 0x9affc8);
    }

    // ---- comparing the rows

    // Opens one row after another, and shows beside each what it has won or lost against all other players.
    void putRows(const rules::Cards& cards, std::size_t place, bool opening) {
        if (cards.empty()) return;
        for (int row = 0; row < thirteen::rows; ++row) {
            const Spot at{rowsAt[place].x, rowsAt[place].y + 55 * (row - 1)};
            const auto laid = thirteen::rowOf(cards, row);
            Node& open = putCards(middle, namesOf(laid), at, 0.44, 26);
            for (const auto& card : open.children()) card->halo({0x1c0c38, 1});
            const double beside = at.x + 141;
            Node& name = putWords(middle, nameOfHand(laid), {beside, at.y - 22}, 120, 18, 0xffe08a);
            Node& seal = putSeal(sumOf(cards, row), {beside, at.y + 8});
            if (!opening) continue;
            // The rows open at 0.4, 1.9 and 3.4 seconds, each followed by its seal 0.6 later. All
            // seats use the same times, so the same row opens everywhere at once.
            const double delay = firstRow + row * rowSeconds;
            flyIn(open, {at.x, at.y - 12}, delay);
            flyIn(name, {at.x, name.y()}, delay);
            flyIn(seal, centre(), delay + 0.6);
            // Only the player's own place plays the sound, or each row would sound once for every
            // seat.
            if (place == 0) open.scope().clock().after(delay, [] { playSound(sfx::play); });
        }
        putAllRowsTag(cards, {rowsAt[place].x, rowsAt[place].y + 92}, opening);
    }

    // Marks a player who has won or lost all rows against this client's player.
    void putAllRowsTag(const rules::Cards& cards, Spot at, bool opening) {
        const rules::Cards& own = ownPlayer().cards;
        const int score = own.empty() ? 0 : thirteen::score(own, cards);
        // With three rows, a score of 3 either way gets no tag, but 4 does. Without own cards the
        // score is 0, so there is no tag either.
        if (std::abs(score) <= thirteen::rows) return;
        Node& tag = putTag(middle, translate("allrows"), at, colourOfIncome(score));
        // The tag sets off at 4.5 seconds, when the last seal is on its way and 0.4 before the
        // settlement.
        if (opening) flyIn(tag, centre(), firstRow + thirteen::rows * rowSeconds - 0.4);
    }

    int sumOf(const rules::Cards& cards, int row) const {
        int sum = 0;
        // The loop also meets the player himself, so a hand compared with itself has to count as
        // zero. Players without cards are left out, since they have no rows.
        for (const auto& [seatindex, other] : players)
            if (!other.cards.empty()) sum += thirteen::compared(cards, other.cards, row);
        return sum;
    }

    Node& putSeal(int sum, Spot at) {
        auto& seal = middle.make<Node>();
        seal.at(at.x, at.y);
        seal.touchable(false);
        putCentred(seal, sum > 0 ? "seal/won" : sum < 0 ? "seal/lost" : "seal/even", {38, 38}, {});
        // Only the plus has to be added, as a negative number brings its own sign. Picture and
        // words are children of the seal, so they fly in together.
        putWords(seal, (sum > 0 ? "+" : "") + std::to_string(sum), {}, 38, 21);
        return seal;
    }

    Racks& racks;
    NodeLink layButton;    // the button LAY, while it is offered
    bool dealing = false;  // cards still fly, so nobody can mean their order yet
};

// A const at namespace scope is otherwise private to its source file; extern lets other files
// refer to this table.
extern const TableMaker p2p_13cards_multiplayer = tableOf<p2p_13cards_Game>;

}  // namespace multiplayer
