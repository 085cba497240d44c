/*
 * Draws a card game against a bank on the table that BankTable runs. The server's news fills the
 * hands and their bull values by seat, and the reveal walks through these seats, beginning with
 * the bank. Each hand is either dealt covered and opened on a timetable or, if it was revealed
 * earlier, put down open at once. Both ways end in the same drawing routine, so the final picture
 * is the same.
 */
#include "client/screens/multiplayer/BankTable.h"
#include "client/widget/multiplayer/examples.h"
#include "records/Bulls.h"

#include <algorithm>

namespace multiplayer {

class thebull_Game : public BankTable {
public:
    // `betsAt` is static, so it can be handed to the base before this object's own members exist.
    explicit thebull_Game(const MultiplayerSpec& spec) : BankTable(spec, betsAt, 6) {
        barMiddle = {480, 548};  // where the player's hand will lie
        returnAt = {480, 418};
        ownIncomeAt = {804, 568};
    }

private:
    // One for each seat, the player's own first.
    static constexpr Spot betsAt[] = {{104, 540}, {864, 372}, {864, 156}, {636, 40}, {96, 156}, {96, 372}};
    static constexpr Spot handsAt[] = {{480, 540}, {680, 390}, {680, 208}, {480, 130}, {280, 208}, {280, 390}};

    BySeat<Names> hands;
    BySeat<int> bulls;

    void read(const Fields& match, const Fields& legal, const Fields& event) override {
        BankTable::read(match, legal, event);
        match("players", "cards", hands)("players", "bull", bulls);
    }

    std::string pictureOfBet(int seatindex) const override {
        // The picture is named after the multiple of the stake: a bet of 300 at a stake of 100
        // gives "bet/3".
        return "bet/" + std::to_string(entryOf(bettors, seatindex).bet / table().stake);
    }

    double putGuide(Node& panel, const Area& room) override { return putBulls(panel, room); }

    void offer() override {
        putAmounts(0, [this](Money amount) { makeMove({{"bet", amount}}); });
    }

    // The bank's hand is turned first, and then the players' hands, one after another.
    void showRevealed(bool justRevealed) override {
        std::vector<int> order;
        for (const auto& [seatindex, hand] : hands) order.push_back(seatindex);
        // With seats 0, 1, 2, 3 and the bank at 2, the order becomes 2, 3, 0, 1. If the bank has
        // no hand, the order stays as it is.
        std::ranges::rotate(order, std::ranges::find(order, banker));
        for (double number = 0; const int seatindex : order) {
            if (!justRevealed) {
                putHand(seatindex);
                continue;
            }
            // The hands open after 1.2, 1.85, 2.5 seconds and so on. `number` goes up in the call
            // below, after this line has used it.
            const double openedAfter = 1.2 + 0.65 * number;
            const auto [at, scale, pitch] = layoutOf(seatindex);
            dealCovered(middle, 5, at, scale, pitch, centre(), 0.12 * number++, openedAfter,
                        [this, seatindex] { putHand(seatindex); });
            moveChips(seatindex, openedAfter + 0.4);
        }
    }

    struct HandLayout {
        Spot at;
        double scale, pitch;
    };
    HandLayout layoutOf(int seatindex) const {
        const std::size_t place = seats.placeOf(seatindex);
        return {handsAt[place], place == 0 ? 0.9 : 0.64, place == 0 ? 54. : 26.};
    }

    // The two cards that decide the bull stand out of the row. A hand that has lost is dark.
    void putHand(int seatindex) {
        const auto [at, scale, pitch] = layoutOf(seatindex);
        const int bull = entryOf(bulls, seatindex);
        Node& cards = putCards(middle, entryOf(hands, seatindex), at, scale, pitch);
        // Cards 3 and 4 are raised by 14 times the scale, which is 12.6 for the player's own hand.
        for (std::size_t card = 3; bull > 0 && card < cards.children().size(); ++card)
            cards.children()[card]->y(cards.children()[card]->y() - 14 * scale);
        if (entryOf(bettors, seatindex).factor < 0) cards.tone({.brightness = -0.16f});
        putCentred(middle, bullRibbon(bull), bullRibbonSize, {at.x, at.y + 76 * scale});  // low enough to cover no pips
    }
};

extern const TableMaker p2p_thebull_multiplayer = tableOf<thebull_Game>;

}  // namespace multiplayer
